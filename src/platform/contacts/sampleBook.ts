/*
 * Builds a fixed address book from short tuples, with the members ahead of the others. It is made
 * once, when the module loads, so whoever imports it shares the same objects.
 */
import type { Contact } from './contract';

type Entry = [familyName: string, givenName: string, ...numbers: string[]];

/** Their numbers are those of sample people. */
const members: Entry[] = [
  ['윤', '다인', '010-0000-1002'],
  ['서', '하늘', '010-0000-1003'],
  ['강', '다솜', '01000001009'],
  ['권', '아린', '010-0000-1011'],
  ['김', '해온', '010-0000-1014'],
  ['남', '서온', '01000001017'],
  ['마', '은솔', '010-0000-1020'],
  ['박', '단아', '010-0000-1023'],
];

/**
 * These cover the odd shapes: no family name, two numbers, a country code, and an entry with no
 * number.
 */
const others: Entry[] = [
  ['', '엄마', '010-0000-9001'],
  ['', '우리 언니', '010-0000-9002', '02-0000-9002'],
  ['강', '누리', '010-0000-9003'],
  ['나', '예솔', '01000009004'],
  ['류', '하람', '010-0000-9005'],
  ['배', '시온', '+82 10-0000-9006'],
  ['송', '아린', '010-0000-9007'],
  ['오', '다솜', '010-0000-9008'],
  ['장', '여울', '010-0000-9009'],
  ['표', '은새', '010-0000-9010'],
  ['', '동네 미용실', '02-0000-9011'],
  ['하', '도담'],
];

/**
 * The rest pattern gathers what follows the two names: '우리 언니' gets two numbers, '도담' an empty
 * list.
 */
export const sampleBook: Contact[] = [...members, ...others].map(([familyName, givenName, ...numbers]) => ({
  familyName,
  givenName,
  phoneNumbers: numbers.map((number) => ({ number })),
}));
