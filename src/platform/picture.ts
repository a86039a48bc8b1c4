import { File } from 'expo-file-system';

/** A picture that the user has taken or chosen. */
export interface Picture {
  /** Its URI on this device. */
  path: string;
  /** Missing when the device doesn't report it. */
  name?: string;
  mime?: string;
}

/** The file part of an upload form. Expo's `fetch` reads it through `bytes` and rejects `{ uri }` parts. */
export const formFile = async ({ path }: Picture, name: string) =>
  ({ name, type: 'multipart/form-data', bytes: () => new File(path).bytes() }) as unknown as Blob;
