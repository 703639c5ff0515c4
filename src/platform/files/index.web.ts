/*
 * Keeps texts in the browser's private file system for this origin. Every call finds its file
 * through `fileOf`, which turns a missing name into undefined and passes other errors on. An
 * append measures the file before it writes, so it needs the queue to hold other calls back in
 * between.
 */
import type { Files } from './contract';
import { inTurn } from './inTurn';

const folder = () => navigator.storage.getDirectory();

async function fileOf(name: string, options?: FileSystemGetFileOptions) {
  try {
    return await (await folder()).getFileHandle(name, options);
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotFoundError') return undefined;
    throw error;
  }
}

async function put(name: string, text: string, keepExistingData: boolean) {
  const file = await fileOf(name, { create: true });
  if (!file) return;
  // A writer starts at position 0 even when it keeps the old data. With 5 bytes in the file, an
  // append has to write at 5, or it would overwrite the beginning.
  const size = keepExistingData ? (await file.getFile()).size : 0;
  const writer = await file.createWritable({ keepExistingData });
  await writer.write({ type: 'write', position: size, data: text });
  await writer.close();
}

export const files: Files = inTurn({
  read: async (name) => (await (await fileOf(name))?.getFile())?.text() ?? null,
  write: (name, text) => put(name, text, false),
  append: (name, text) => put(name, text, true),
  async remove(name) {
    if (await fileOf(name)) await (await folder()).removeEntry(name);
  },
});
