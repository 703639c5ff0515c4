import { settings } from '../../src/config/settings';
import { uploadFolders, VIDEO_INPUTS } from '../../src/store/urls/folders';

const foldersOf = new Map<string, readonly string[]>([
  [settings.IMAGE_BUCKET, Object.values(uploadFolders)],
  [settings.VIDEO_BUCKET, [VIDEO_INPUTS]],
  [settings.VIDEO_PRODUCTION_BUCKET, [VIDEO_INPUTS]],
]);

/** An empty part, one of dots, or anything that some reader of the name would take for a slash or a dot. */
const MISLEADING = /(^|\/)\.*(\/|$)|[\\%]/;

/**
 * Whether somebody with the app's key pair may put a file here. Everybody who unpacks the app has the pair, so it
 * reaches nothing that the service keeps by itself, and brings no page whose scripts would run on the service's site.
 */
export const mayStore = (bucket: string, key: string, type: string) =>
  Boolean(foldersOf.get(bucket)?.some((folder) => key.startsWith(`${folder}/`))) &&
  !MISLEADING.test(key) &&
  /^(image\/jpe?g|video(\/mp4)?)$/.test(type);
