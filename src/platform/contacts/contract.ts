/** An entry of the phone's address book. A name that is missing is empty. */
export interface Contact {
  familyName: string;
  givenName: string;
  /** As the person typed them. */
  phoneNumbers: { number: string }[];
}

/** The whole address book, without photos. Rejects without the permission READ_CONTACTS. */
export type ReadContacts = () => Promise<Contact[]>;
