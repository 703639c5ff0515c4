import { steerable } from '@/config/overrides';
import { statusOf } from '../browser/permissions';
import { steering } from '../browser/steering';
import type { ReadContacts } from './contract';
import { sampleBook } from './sampleBook';

export type { Contact } from './contract';

export const readContacts: ReadContacts = async () => {
  if (statusOf('READ_CONTACTS') !== 'granted') throw new Error('The contacts may not be read');
  // An empty book that was set counts too, since `??` passes over only null and undefined.
  return steering.contacts ?? (steerable ? sampleBook() : []);
};
