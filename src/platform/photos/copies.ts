import { Directory, File, Paths } from 'expo-file-system';

/** Where the libraries put the copies that they make. */
const folders = ['ImageManipulator', 'ImagePicker'];

/** What can't be deleted now goes at the next start. */
function remove(entry: File | Directory) {
  try {
    if (entry.exists) entry.delete();
  } catch {}
}

/** Deletes a copy that was sent, or isn't wanted any more. What lies in the phone's library stays. */
export function dropCopy(uri: string) {
  if (folders.some((folder) => uri.includes(`/cache/${folder}/`))) remove(new File(uri));
}

/** For the start of the app: nobody needs what an earlier run has left. */
export function dropAllCopies() {
  for (const folder of folders) remove(new Directory(Paths.cache, folder));
}
