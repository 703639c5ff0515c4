export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/** A file of the device as a part of a form: the system reads what lies at its address. */
export const formFile = async (file: LocalFile): Promise<Blob> => file as unknown as Blob;
