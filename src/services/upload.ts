/*
 * Uploads a picture in two steps: it asks the backend for a signature, then posts the file as a
 * form to the host named in it. The public address is that host plus the key chosen here. Nothing
 * is kept between uploads, so each one fetches its own signature.
 */
import { API_HOST } from '@/base/config';
import { loginToken } from '@/base/session';
import { guid } from '@/platform/guid';
import { formFile, type Picture } from '@/platform/picture';
import { request, RequestFailure, send } from './request';

/** A signed permission to upload one file. */
export interface OssSignature {
  /** Empty when nothing may be uploaded now. */
  accessid: string;
  policy: string;
  signature: string;
  dir: string;
  host: string;
  callback?: string;
}

/** The one answer without an envelope. */
export const getOssUpload = () => request<OssSignature>(`${API_HOST}/ossUpload/getSign`, { method: 'GET' });

/**
 * `IMG_1.jpeg` gives `.jpeg`; a name without an ending but with the type `image/png` gives `.png`;
 * with neither, the key has no ending.
 */
const extension = ({ path, name = path, mime }: Picture) =>
  /\.\w+$/.exec(name)?.[0] ?? (mime ? `.${mime.split('/')[1]}` : '');

export async function postOSSPhoto(
  image: Picture,
  { accessid, policy, signature, host }: OssSignature,
  key: string,
) {
  const form = new FormData();
  form.append('OSSAccessKeyId', accessid);
  form.append('policy', policy);
  form.append('Signature', signature);
  form.append('key', key);
  form.append('success_action_status', '200');
  const name = image.name ?? image.path.slice(image.path.lastIndexOf('/') + 1);
  // The file must be the last field, as the storage ignores what follows it.
  form.append('file', await formFile(image, name), name);
  // No content type is set, because fetch must add the multipart boundary itself.
  await send(host, { method: 'POST', headers: { token: loginToken() }, body: form }, async () => {});
}

/** Uploads a picture and returns its public URL. */
export async function uploadImage(image: Picture) {
  const signature = await getOssUpload();
  if (!signature.accessid) throw new RequestFailure('暂时不能上传图片');
  const key = signature.dir + guid() + extension(image);
  await postOSSPhoto(image, signature, key);
  return `${signature.host}/${key}`;
}
