type Merged<Parts> = (Parts extends unknown ? (part: Parts) => void : never) extends (all: infer All) => void
  ? All
  : never;

/** Like spreading the parts into one object, but a key given twice is an error and not a silent override. */
export function merge<Parts extends object[]>(...parts: Parts) {
  const all: Record<string, unknown> = {};
  for (const [key, value] of parts.flatMap((part) => Object.entries(part))) {
    if (key in all) throw new Error(`"${key}" is defined twice`);
    all[key] = value;
  }
  return all as Merged<Parts[number]>;
}
