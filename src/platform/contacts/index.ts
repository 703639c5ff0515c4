/*
 * Asks the native address book for names and numbers only and maps each entry to the app's own
 * shape.
 */
import { Fields, getContactsAsync } from 'expo-contacts/legacy';
import type { ReadContacts } from './contract';

export type { Contact } from './contract';

export const readContacts: ReadContacts = async () => {
  const { data } = await getContactsAsync({
    fields: [Fields.FirstName, Fields.LastName, Fields.PhoneNumbers],
  });
  // An entry without numbers keeps an empty list, and a number without text is dropped without
  // losing its contact.
  return data.map(({ lastName, firstName, phoneNumbers }) => ({
    familyName: lastName ?? '',
    givenName: firstName ?? '',
    phoneNumbers: (phoneNumbers ?? []).flatMap(({ number }) => (number ? [{ number }] : [])),
  }));
};
