import { type Body, type Value, get, post } from './call';

export const postNoteAdd = (body: Body<'goodsId' | 'goodsType' | 'noteContent' | 'noteTitle'>) =>
  post('/api/goods/note/add', body);
export const getNoteDel = (ids: Value) => get('/api/goods/note/dels', { ids });
export const getNoteDetail = (id: Value) => get('/api/goods/note/detail', { id });
export const getNoteMyListPage = (limit: Value, page: Value, goodsId: Value, goodsType: Value) =>
  get('/api/goods/note/myListPage', { limit, page, goodsId, goodsType });
export const postNoteToInfor = (
  body: Body<
    | 'categoryId'
    | 'categoryName'
    | 'id'
    | 'courseId'
    | 'templateType'
    | 'relatedCourses'
    | 'relatedCombo'
    | 'relatedInfor'
    | 'labelName'
    | 'isOriginal'
  >,
) => post('/api/goods/note/noteToInfor', body);
export const postUpdateNote = (body: Body<'goodsId' | 'goodsType' | 'id' | 'noteContent' | 'noteTitle'>) =>
  post('/api/goods/note/update', body);
