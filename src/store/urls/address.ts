import { settings } from '@/config/settings';
import { encode } from '../utils/encode';
import { folders } from './folders';

type Segment = string | number;

/** Joins path segments. Names come from servers and people, so none of them may lead out of its folder. */
export const toPath = (...segments: Segment[]) =>
  segments
    .flatMap((segment) => String(segment).split('/'))
    .filter((part) => part && part !== '.' && part !== '..')
    .map(encode)
    .join('/');

/** Servers keep some names as addresses have them: encoded, or with a version behind. */
function decoded(path: string) {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

function addressOn(site: string, file: string) {
  const [query = ''] = /\?[\w.~-]+=[\w.~%&=-]*$/.exec(file) ?? [];
  return `${site}/${toPath(decoded(file.slice(0, file.length - query.length)))}${query}`;
}

export const contentUrl = (...segments: Segment[]) => addressOn(settings.CONTENT_URL, segments.join('/'));

const withoutScheme = (address: string) => address.replace(/^(https?:)?\/\//i, '');

/** An address on a site, spelt as the app spells it; nothing for one elsewhere. */
function spelt(site: string, address: string) {
  const [start, whole] = [`${withoutScheme(site)}/`, withoutScheme(address)];
  if (!whole.toLowerCase().startsWith(start.toLowerCase())) return undefined;
  return addressOn(site, whole.slice(start.length));
}

/** Where the video site keeps its thumbnails: the same ones on both. */
const THUMBNAILS = /^(https?:)?\/\/(img\.youtube|i\.ytimg)\.com\/vi(?=\/)/i;

/**
 * The picture of ours that an address means which somebody else wrote; nothing for any other. Another place would learn
 * who looks at it, and could change the picture at any time.
 */
export const ownPicture = (address: string): string | undefined =>
  spelt(settings.CONTENT_URL, address) ??
  spelt(settings.YOUTUBE_IMAGE_URL, address.replace(THUMBNAILS, settings.YOUTUBE_IMAGE_URL));

/** A picture of a fixed screen. */
export const imageUrl = (topic: string, file: string) => contentUrl(folders.images, topic, file);
