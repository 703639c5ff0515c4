import { File } from 'expo-file-system';

export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

/**
 * A file of the device as a part of a form. An `XMLHttpRequest` leaves it to the system to read the address;
 * `fetch` asks the part for its bytes, which the system must not be handed.
 */
export const formFile = async (file: LocalFile): Promise<Blob> =>
  Object.defineProperty({ ...file }, 'bytes', { value: () => new File(file.uri).bytes() }) as unknown as Blob;
