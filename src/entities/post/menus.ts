/*
 * Carries out what a person can do to a post from its menu, and builds the entries of that menu.
 * commandPost sends a command, waits for the answer, and after a deletion or a refusal tells the
 * lists through postsChanged. The item builders return plain objects and do nothing until clicked;
 * ending a vote and deleting first ask in an alert, and the handler passed in runs only when the
 * person confirms. Reporting another person's post opens a separate screen and refreshes the lists
 * once that is finished.
 */
import { graphqlApi } from '@/api/graphql';
import { submitQuestion } from '@/api/rest';
import type { MenuItem } from '@/components/SimpleListModal';
import { showAlert } from '@/platform/alert';
import { toastRefusal } from '@/shared/toasts';
import navigation from '@/store/navigation';
import { outdate } from '@/store/queryCache';
import { t } from '@/store/texts';
import { images } from '@/theme/images';
import { postsChanged } from './changes';
import { postKey } from './keys';
import { FEEDS_TYPE, type Post } from './record';

/** A post stays in its list, menu and all, until the answer comes. */
const unanswered = new Set<string>();

/** Whether the server did it. A refusal is told to the person, and a deleted post leaves all lists. */
export async function commandPost(...command: Parameters<typeof graphqlApi.commandFeeds>) {
  // The key is the whole command, so commandPost(7, 'delete') holds "7,delete" while a different
  // deed on post 7 can still be sent. A repeat of a pending command gets false at once, without a
  // toast.
  const key = command.join();
  if (unanswered.has(key)) return false;
  unanswered.add(key);
  const [id, deed] = command;
  const isDone =
    (await graphqlApi.commandFeeds(...command)) ||
    // Perhaps only the answer is missing: a post that was deleted is null.
    (deed === 'delete' && (await graphqlApi.detailFeeds(id)) === null);
  unanswered.delete(key);
  // Only a deletion is announced here. After any other deed that succeeded nothing is refreshed.
  if (isDone && deed === 'delete') postsChanged({ id, isGone: true });
  if (isDone) return true;
  // The text is looked up by the deed, so a new deed needs its own entry under feed/failed.
  toastRefusal(t(`feed/failed/${deed}`));
  // After a refusal the shown state may be old, so both the post's page and its rows are read
  // again.
  void outdate(postKey(id));
  postsChanged({ id });
  return false;
}

/**
 * Nothing is awaited or returned: the caller goes on at once and does not learn whether the report
 * arrived.
 */
export function reportFeed(userId: number, name: string, email: string, feedId: number) {
  const text = `Reported FeedId: ${feedId}`;
  submitQuestion(userId, name, email, 'L', text, text, '', '').catch(() => undefined);
}

export const isEditable = ({ categ }: Post) => categ === FEEDS_TYPE.TEXT || categ === FEEDS_TYPE.IMAGE;

export const askToEndVote = (onPress: () => void) =>
  showAlert('', t('feed/voteEndDesc'), [
    { text: t('feed/completeVote'), onPress },
    { text: t('cancel'), style: 'cancel' },
  ]);

export const endVoteItem = (endVote: () => void): MenuItem => ({
  label: t('modalList/endVote'),
  icon: images.icon_mini_vote,
  onClick: () => askToEndVote(endVote),
});

export const modifyItem = (onClick: () => void): MenuItem => ({
  label: t('modalList/modify'),
  icon: images.icon_edit_button,
  onClick,
});

export const deleteItem = (title: string, message: string, onPress: () => void): MenuItem => ({
  label: t('commDelete'),
  icon: images.icon_mini_delete,
  onClick: () =>
    showAlert(title, message, [
      { text: t('delete'), style: 'destructive', onPress },
      { text: t('cancel'), style: 'cancel' },
    ]),
});

/** The menu of somebody else's post. */
export function reportItems({ id, userId }: Post): MenuItem[] {
  const title = `Reported feedId: ${id}`;
  const entry = (key: string, params: NonNullable<ReactNavigation.RootParamList['CommonReport']>) => ({
    label: t(key),
    icon: '' as const,
    // The callback stands after the spread, so it wins over one in the params.
    onClick: () => navigation.navigate('CommonReport', { ...params, onFinishReport: () => postsChanged() }),
  });
  // Both reports name the post in their title, but id1 is the post for type L and its author for
  // type U.
  return [
    entry('reported/feed', { item: { type: 'L', title, id1: id } }),
    entry('reported/user', { item: { type: 'U', title, id1: userId }, isUserReport: true }),
  ];
}
