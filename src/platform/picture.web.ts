/*
 * Fetches the picture's URI and wraps the content in a real `File` under the given name.
 */
import type * as phone from './picture';

export const formFile: typeof phone.formFile = async ({ path }, name) =>
  new File([await (await fetch(path)).blob()], name, { type: 'multipart/form-data' });
