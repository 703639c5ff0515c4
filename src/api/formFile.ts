import { File } from 'expo-file-system';

export interface LocalFile {
  uri: string;
  name: string;
  type: string;
}

const bytesAt = async (uri: string) =>
  uri.startsWith('http') ? new Uint8Array(await (await fetch(uri)).arrayBuffer()) : new File(uri).bytes();

/**
 * A file of the device as a part of a form. An `XMLHttpRequest` leaves it to the system to read the address;
 * `fetch` asks the part for its bytes, which the system must not be handed.
 */
export const formFile = async (file: LocalFile): Promise<Blob> =>
  Object.defineProperty({ ...file }, 'bytes', { value: () => bytesAt(file.uri) }) as unknown as Blob;
