/** A server may send the same row again with a later page, so a row is known by the place where it came. */
export const placed = <Row>(rows: Row[], page: number) =>
  rows.map((row, place) => ({ row, key: `${page}.${place}` }));

export type Placed<Row> = ReturnType<typeof placed<Row>>[number];
