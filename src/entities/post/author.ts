import { getProfileImgUri } from '@/store/urls/content';
import { isWhiteListUser } from '../person/whiteList';
import { isVote, type FeedRecord, type Post } from './record';

/** A partner account shows under its own name and picture. */
export function authorOf(userId: number, { feeder, partner }: Pick<FeedRecord, 'feeder' | 'partner'>) {
  const isPartner = Boolean(partner?.memNm || partner?.memImg);
  return {
    name: (isPartner ? partner?.memNm : feeder?.nick) ?? '',
    uri: isPartner ? (partner?.memImg ?? '') : getProfileImgUri(userId),
    hasBadge: isPartner || isWhiteListUser(userId),
  };
}

/** Questions stand on sand, votes on blue. */
export const panelOf = (feed: Post) => ({ backgroundColor: isVote(feed) ? '#d3dfed' : '#f2e1ba' });
