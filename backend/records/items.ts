/** The kinds of content, as comments, collections, shares and messages name them. */
export const ITEM_TYPE = { course: '1', package: '2', article: '3', video: '4' };

export interface ItemRef {
  /** One of `ITEM_TYPE`. */
  type: string;
  id: string;
}

/** Complaints and shares between friends name a comment with the code that a Watch video has elsewhere. */
export const COMMENT_OBJECT = '4';
