/*
 * Logs a like of a comment, with its writer's id and name.
 */
import { logEvent } from '@/api/logging/analytics';
import type { OnClickLike } from './types';

export const logLike: OnClickLike = (other_id, other_name) =>
  logEvent('click_recommend_usercontents', { type: 'bclass_comment', other_id, other_name });
