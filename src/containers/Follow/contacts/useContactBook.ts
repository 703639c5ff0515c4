/*
 * Reads the contacts and parts them by what the server knows, so that all three results stem from
 * one reading of the phone. A failure is logged and thrown on, which lets the loading hook see it.
 */
import { logError } from '@/api/logging/errors';
import { readContacts } from '@/platform/contacts';
import { useLoad } from '@/store/hooks/useLoad';
import { getUnUsingFriends, getUsingFriends, oncePerNumber } from './contacts';

async function getFilteredContacts() {
  try {
    const contacts = await readContacts();
    const everyUsingFriends = await getUsingFriends(contacts);
    return {
      contacts,
      everyUsingFriends,
      toInvite: oncePerNumber(getUnUsingFriends(everyUsingFriends, contacts)),
    };
  } catch (error) {
    logError('FriendList / getFilteredContacts()', error);
    throw error;
  }
}

/** The phone's contacts, parted into members and people to invite. */
export const useContactBook = () => useLoad(getFilteredContacts);
