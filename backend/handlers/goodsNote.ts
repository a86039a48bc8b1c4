/*
 * Lets a user list, read, write, delete and publish course notes. The caller from `user()` goes
 * into each domain call, which ties the work to that user's notes.
 */
import type * as services from '@/services/goodsNote';
import type { Handlers } from '../core/call';
import {
  addNote,
  deleteNotes,
  noteDetail,
  notesOf,
  publishNote,
  requireNote,
  updateNote,
} from '../domain/notes';

/**
 * An empty `goodsId` keeps the notes of all courses. Adding and updating answer with the note's id
 * only. `ids` is one comma-separated string: "4,9" deletes by the ids "4" and "9".
 */
export const goodsNote: Handlers<typeof services> = {
  'GET /api/goods/note/myListPage': ({ records, user, text, page }) =>
    page(
      notesOf(records, user())
        .filter(({ courseId }) => !text('goodsId') || courseId === text('goodsId'))
        .map(({ id, noteTitle, createTime }) => ({ id, noteTitle, createTime })),
    ),

  'GET /api/goods/note/detail': (call) =>
    noteDetail(call, requireNote(call.records, call.user(), call.text('id'))),

  'POST /api/goods/note/add': (call) => addNote(call, call.user(), call.body).id,

  'POST /api/goods/note/update': (call) => updateNote(call, call.user(), call.text('id'), call.body).id,

  'GET /api/goods/note/dels': ({ records, user, text }) =>
    deleteNotes(records, user(), text('ids').split(',')),

  'POST /api/goods/note/noteToInfor': (call) => publishNote(call, call.user(), call.body),
};
