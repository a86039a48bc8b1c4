import { newWork } from '@/components/publications/kinds';
import type { ArticleRecord } from '@/services/articles';
import { postAddArticle } from '@/services/information';
import { sendOnce } from '@/shell/sendOnce';

/** Stores new articles or drafts, all or none. `title` is that of the last one. */
export const addArticles = (title: string, ...records: ArticleRecord[]) =>
  sendOnce(postAddArticle, { publishArticleList: records }, newWork('article', title));
