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

export const contentUrl = (...segments: Segment[]) => `${settings.CONTENT_URL}/${toPath(...segments)}`;

/** A picture of a fixed screen. */
export const imageUrl = (topic: string, file: string) => contentUrl(folders.images, topic, file);
