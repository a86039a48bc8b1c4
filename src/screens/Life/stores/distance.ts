/** A distance in metres as "250m" or "1.50km". */
export function setMorKm(distance?: number | string | null) {
  const metres = Number(distance);
  if (!metres) return '0m';
  return metres >= 1000 ? `${(metres / 1000).toFixed(2)}km` : `${distance}m`;
}
