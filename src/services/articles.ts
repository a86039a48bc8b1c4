import type { Code } from '@/base/codes';
import type { RelatedIds } from './publication';

/** An article as it is sent. A missing field is not the same as an empty one: a repost sends no text. */
export interface ArticleRecord extends Omit<RelatedIds, 'templateType'> {
  /** The draft that is published, or the recommended article that is reposted; empty for a new article. */
  informationId: Code;
  title?: string;
  content?: string;
  /** 0 saves a draft, 1 submits it for review. */
  auditStatus: number;
  /** Joined by ",". */
  labelName?: string;
  templateType?: number;
  /** No, one or three covers. */
  platformPicUrlList?: string[];
  isOriginal: number;
  weiBoPicUrl: string;
  weiBoChoose: number;
  userIP?: string;
  /** 1 also publishes it in the author's official account. */
  wxPublicChoose: number;
  categoryName?: string;
  categoryId?: Code;
  /** 1 asks for a rewrite of this text as a new draft. */
  isAiUpdate?: number;
  /** 1 asks for a quiz about it. */
  isAiCreateQuestionTitles?: number;
}

/** An article that the platform offers for reposting. */
export interface RecommendedArticle {
  id: Code;
  title: string;
  content: string;
  labelName: string;
  categoryId: Code;
  categoryName: string;
  picUrlList: string[] | null;
  createTime: string;
}

export interface WatchCategory {
  id: Code;
  categoryName: string;
}

export type ArticleCounts = Record<
  'commentCount' | 'collectCount' | 'shareCount' | 'answerCount',
  Code | null
>;

/** Somebody who has collected or shared an article, or answered its questions. */
export interface Reader {
  headUrl?: string | null;
  userName?: string | null;
  createTime: string;
  /** Answers only. */
  score?: Code | null;
}
