import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { RelatedIds } from './publication';
import type { Page } from './request';

/** A note as it is sent. */
export interface NoteRecord {
  /** The course that it belongs to; empty for none. */
  goodsId: Code;
  /** 1 course. */
  goodsType: Code;
  noteContent: string;
  noteTitle: string;
}

export interface NoteRow {
  id: Code;
  noteTitle: string | null;
  createTime: string;
}

export interface NoteDetail {
  id: Code;
  noteTitle: string | null;
  noteContent: string | null;
  goodsId: Code | null;
  goodsName: string | null;
  goodsPicUrl: string | null;
  /** The address of a QR code's picture. */
  qrcode: string | null;
}

/** Publishes a note as a Watch post. */
export interface NotePostRecord {
  categoryId: Code;
  categoryName: string;
  id: Code;
}

/** Publishes a note as an article about a course. */
export interface NoteArticleRecord extends RelatedIds {
  courseId: Code;
  id: Code;
  labelName: string;
  isOriginal: number;
}

/** Answers with the new note's id. */
export const postNoteAdd = (body: NoteRecord) => post('/api/goods/note/add', body).returns<Code>();
export const getNoteDel = (ids: Value) => get('/api/goods/note/dels', { ids });
export const getNoteDetail = (id: Value) => get('/api/goods/note/detail', { id }).returns<NoteDetail>();
export const getNoteMyListPage = (limit: number, page: number, goodsId: Value, goodsType: Value) =>
  get('/api/goods/note/myListPage', { limit, page, goodsId, goodsType }).returns<
    Page<NoteRow> & { total?: Code }
  >();
export const postNoteToInfor = (body: NotePostRecord | NoteArticleRecord) =>
  post('/api/goods/note/noteToInfor', body);
/** `id` may also be that of a post made from a note; the answer is the note's own id. */
export const postUpdateNote = (body: NoteRecord & { id: Code }) =>
  post('/api/goods/note/update', body).returns<Code | null>();
