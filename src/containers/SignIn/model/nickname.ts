import { graphqlApi } from '@/api/graphql';
import { logError } from '@/api/logging/errors';
import { ActionTypes } from '@/store/actionTypes';
import { dispatchStore } from '@/store/rootStore';
import { isMe, setNickname } from '@/store/session';
import { t } from '@/store/texts';
import { getProhibitionWord, isValidNickName } from '@/store/validators';

/** What is wrong with a nickname; nothing when it may be sent. */
export function getNicknameErrorMessage(text: string): string {
  if (getProhibitionWord(text)) return t('nick/prohibitionWord');
  return isValidNickName(text) ? '' : t('nick/error');
}

/** A free nickname to begin with, or an empty text. */
export async function suggestNickname(): Promise<string> {
  const suggested = await graphqlApi.genNickname('');
  if (!suggested) logError('genNickname', 'no suggestion');
  return suggested ?? '';
}

/** Makes the nickname the person's, unless somebody has it. The server keeps it in small letters. */
export async function claimNickname(nickname: string): Promise<'done' | 'taken' | 'offline'> {
  const isMine = await graphqlApi.updateNickname(nickname.toLowerCase());
  if (isMine === undefined) {
    logError('updateNickname', 'no answer');
    return 'offline';
  }
  // After a lost answer it is taken by the person themselves.
  if (!isMine && !isMe((await graphqlApi.findUserByNicknames(nickname.toLowerCase()))?.userId))
    return 'taken';
  dispatchStore({ type: ActionTypes.LOAD_AUTH, data: { nickname } });
  setNickname(nickname);
  return 'done';
}
