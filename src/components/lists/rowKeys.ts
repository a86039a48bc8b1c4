/** Keys rows by page and position, because a server may repeat a row on a later page. */
export const withRowKeys = <Row>(rows: Row[], page: number) =>
  rows.map((row, index) => ({ row, key: `${page}.${index}` }));

export type KeyedRow<Row> = ReturnType<typeof withRowKeys<Row>>[number];

/** Recognises a repeated row whatever it contains. */
export const contentOf = ({ row }: KeyedRow<unknown>) => JSON.stringify(row);
