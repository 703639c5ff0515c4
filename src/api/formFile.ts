export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** A file of the device as a part of a form. React Native reads it when it sends the form. */
export const formFile = async (file: LocalFile): Promise<Blob> => file as unknown as Blob;
