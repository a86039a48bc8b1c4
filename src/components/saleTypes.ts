/** The `activTypeId` of each kind of sale. */
export const SALE_TYPE = { group: 4, flash: 5, reduction: 7, bargain: 8 };
