import { folders } from '../../src/store/urls/folders';
import { contentAddress } from '../addresses';
import { world } from './index';
import type { Creator } from './videos';

/** A channel shows the face of the member who runs it. */
export const creatorPicture = ({ userId }: Creator) => contentAddress(folders.profile, `${userId}.jpg`);

/** The channel that stands in place of a member's own name and picture, if they run one. */
export function partnerOf(userId: number) {
  const [creator] = world.creators.where('userId', userId);
  return creator && { memId: creator.id, memNm: creator.name, memImg: creatorPicture(creator) };
}
