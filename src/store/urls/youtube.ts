import { settings } from '@/config/settings';

/** The video that an address means; what is no address is taken for an id. */
const videoId = (video: string) =>
  /(?:[?&]v=|youtu\.be\/|\/(?:embed|shorts|live|v)\/)([\w-]+)/.exec(video)?.[1] ?? video;

/** The sizes are the video site's own. */
const thumbnail = (video: string, size: string) =>
  `${settings.YOUTUBE_IMAGE_URL}/${encodeURIComponent(videoId(video))}/${size}.jpg`;

export const getYoutubeThumbnailUrl = (video: string) => thumbnail(video, 'hqdefault');
/** The frame alone, without the bars that the standard one has above and below. */
export const getYoutubeThumbnailVideoOnly = (video: string) => thumbnail(video, 'mqdefault');
export const getYoutubeThumbnailDefaultUrl = (video: string) => thumbnail(video, 'default');
