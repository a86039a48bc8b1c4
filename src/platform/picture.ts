/** A picture that the user has taken or chosen. */
export interface Picture {
  /** Where it lies on this device. */
  path: string;
  /** Missing where the device doesn't tell. */
  name?: string;
  mime?: string;
}

/** The picture as the file of an upload form. */
export const formFile = async ({ path }: Picture, name: string) =>
  ({ uri: path, name, type: 'multipart/form-data' }) as unknown as Blob;
