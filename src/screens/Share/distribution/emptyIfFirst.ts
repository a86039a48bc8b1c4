/** A `catch` handler for lists that show their empty view when page 1 fails. Later pages keep their retry. */
export const emptyIfFirst =
  <Empty>(page: number, empty: Empty) =>
  (error: unknown) => {
    if (page > 1) throw error;
    return empty;
  };
