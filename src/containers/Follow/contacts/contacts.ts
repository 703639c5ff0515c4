import { graphqlApi, needed } from '@/api/graphql';
import type { Contact } from '@/platform/contacts';
import { uniqueBy } from '@/store/utils/lists';
import { autoHyphenPhone, forceEnterNumber, withoutCountryCode } from '@/store/utils/text';

export interface QivContact {
  tel: string;
  nick: string;
}

export type UsingFriend = NonNullable<Awaited<ReturnType<typeof graphqlApi.findPhoneUsers>>>[number];

/** The one form in which numbers are compared. */
export const convertPhoneNum = (text = ' ') => autoHyphenPhone(withoutCountryCode(text));

/** Only the first number of a contact counts. */
export const convertToQivContacts = (contacts: readonly Contact[]): QivContact[] =>
  contacts.map(({ familyName, givenName, phoneNumbers }) => ({
    tel: convertPhoneNum(phoneNumbers[0]?.number),
    nick: familyName + givenName,
  }));

/** Rejects when the server doesn't say. */
export const getUsingFriends = async (contacts: readonly Contact[]): Promise<UsingFriend[]> =>
  contacts.length === 0
    ? []
    : needed(graphqlApi.findPhoneUsers(convertToQivContacts(contacts).map(({ tel }) => tel)));

function without(members: readonly QivContact[], rows: QivContact[]) {
  const numbers = new Set(members.map(({ tel }) => tel));
  return rows.filter(({ tel }) => !numbers.has(tel));
}

export const getUnUsingFriends = (usingFriends: readonly QivContact[], contacts: readonly Contact[]) =>
  without(usingFriends, convertToQivContacts(contacts)).sort((a, b) => a.nick.localeCompare(b.nick));

export const oncePerNumber = <Row extends QivContact>(rows: readonly Row[]) =>
  uniqueBy(rows, ({ tel }) => tel);

/** Those who are no members and whose name, or number, holds the text. */
export function searchContacts(
  contacts: readonly Contact[],
  usingFriends: readonly QivContact[],
  text: string,
) {
  const digits = /^[\d-]+$/.test(text) && forceEnterNumber(text);
  const matches = ({ nick, tel }: QivContact) =>
    nick.toLowerCase().includes(text.toLowerCase()) || (!!digits && forceEnterNumber(tel).includes(digits));
  return without(usingFriends, oncePerNumber(convertToQivContacts(contacts).filter(matches)));
}

/** A named mobile number that isn't one's own. */
export const isReachable = ({ nick, tel }: QivContact, ownNumber: string | undefined) =>
  nick.trim() !== '' && tel.startsWith('01') && tel.length >= 12 && tel !== convertPhoneNum(ownNumber);
