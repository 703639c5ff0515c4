/*
 * Keeps texts by name in the app's document folder. The queue around the object runs its calls one
 * at a time, so no other call comes between a check of `exists` and the step that relies on it.
 */
import { File, Paths } from 'expo-file-system';
import type { Files } from './contract';
import { inTurn } from './inTurn';

const fileOf = (name: string) => new File(Paths.document, name);

export const files: Files = inTurn({
  async read(name) {
    const file = fileOf(name);
    return file.exists ? file.text() : null;
  },
  async write(name, text) {
    fileOf(name).write(text);
  },
  async append(name, text) {
    const file = fileOf(name);
    // With no file there yet the flag is false, and the first append is a plain write.
    file.write(text, { append: file.exists });
  },
  async remove(name) {
    const file = fileOf(name);
    if (file.exists) file.delete();
  },
});
