import { questAction } from './quests';

/** Both ways to report what a person did: towards missions and towards the quest. */
export { actionTypes, clientAction } from './context';

type QuestAction =
  | 'video_comment'
  | 'feeds_comment'
  | 'share_profile'
  | 'appstore_review'
  | 'like_personal_color_rank'
  | 'market_alarm'
  | 'profile_image'
  | 'feed_tag'
  | 'goods_review'
  | 'goods_image_review'
  | 'goods_video_review'
  | 'input_tag'
  | 'search'
  | 'video_timejump'
  | 'click_creator_pouch'
  | 'review_like'
  | 'feeds_like'
  | 'personal_color_match'
  | 'yourqiv'
  | 'feeds_hashtag'
  | 'share_personal_color'
  | 'myqiv_new_folder';

/** Nobody waits for it, so a failure ends here: the next action of the kind reports again. */
export const stickerAction = (name: QuestAction, param?: string | number) =>
  questAction(name, param).catch(() => undefined);
