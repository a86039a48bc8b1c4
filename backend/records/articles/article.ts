/** An article's source in the seed data. */
export interface Article {
  id: string;
  title: string;
  /** A leaf of the information categories. */
  category: string;
  /** The author's user id. */
  by: string;
  labels: string;
  text: string;
}
