/*
 * Builds the icon data of an author: an ordinary person's picture is found by their id, while a
 * creator's address is handed in.
 */
import type { RemoteImage } from '@/components/Pictures';
import { getProfileImgUri } from '@/store/urls/content';

/** An author as plates and cards show them. */
export interface UserIcon {
  id: number;
  isCreator: boolean;
  image: RemoteImage;
  name: string;
  tag?: string[];
}

export const createNormalUserIcon = (
  id: number,
  name: string,
  _flag?: boolean,
  tag?: string[],
): UserIcon => ({
  id,
  isCreator: false,
  image: { uri: getProfileImgUri(id), cache: 'web' },
  name,
  tag,
});

/**
 * `uri` comes before `name`, and both are strings, so the compiler won't notice a swap.
 */
export const createCreatorUserIcon = (id: number, uri: string, name: string, tag?: string[]): UserIcon => ({
  id,
  isCreator: true,
  image: { uri },
  name,
  tag,
});
