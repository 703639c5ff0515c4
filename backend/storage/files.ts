import { settings } from '../../src/config/settings';
import { folders, VIDEO_INPUTS } from '../../src/store/urls/folders';
import { world } from '../world';

/** What somebody uploaded. */
export interface StoredFile {
  bytes: Uint8Array;
  type: string;
}

export async function keepFile(bucket: string, key: string, file: Blob) {
  world.files.set(`${bucket}/${key}`, { bytes: new Uint8Array(await file.arrayBuffer()), type: file.type });
}

/** The uploaded file that the content network shows at this path. Videos are "converted" as they are. */
export function findFile(path: string): StoredFile | undefined {
  const converted = path.replace(`${folders.reviewVideos}/`, `${VIDEO_INPUTS}/`);
  return (
    world.files.get(`${settings.IMAGE_BUCKET}/${path}`) ??
    world.files.get(`${settings.VIDEO_BUCKET}/${converted}`) ??
    world.files.get(`${settings.VIDEO_PRODUCTION_BUCKET}/${converted}`)
  );
}
