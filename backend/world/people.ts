import type { Random } from './random';
import type { Follow, Person } from './types';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const PASSWORD = 'sample-1234';

/** Whom to sign in as: each account shows one state that the app must deal with. */
const accounts: (Pick<Person, 'email' | 'nickname' | 'name'> & Partial<Person> & { age: number })[] = [
  {
    email: 'member@example.com',
    nickname: '복숭아결',
    name: '한소율',
    intro: '건성 10년 차, 촉촉한 것만 믿어요',
    tag: '수부지,웜톤,데일리메이크업',
    skinType: 13,
    personalColor: '4121',
    contactsLinked: 'Y',
    age: 800 * DAY,
  },
  { email: 'friend@example.com', nickname: '초코라떼한잔', name: '윤다인', skinType: 36, age: 400 * DAY },
  { email: 'fresh@example.com', nickname: '오늘가입했어요', name: '서하늘', age: HOUR },
  { email: 'newcomer@example.com', nickname: '', name: '', age: 10 * 60_000 },
  { email: 'sleeper@example.com', nickname: '겨울잠곰', name: '문가온', useYn: 'N', age: 900 * DAY },
  { email: 'blocked@example.com', nickname: '멈춤버튼', name: '구본재', useYn: 'B', age: 300 * DAY },
  {
    email: 'refused@example.com',
    nickname: '문앞에서',
    name: '도이든',
    refusedAtTokenCheck: true,
    age: 90 * DAY,
  },
];

export function seedPeople(_random: Random, start: number): { people: Person[]; follows: Follow[] } {
  const people = accounts.map(({ age, ...account }, index): Person => ({
    id: 1001 + index,
    password: PASSWORD,
    profileName: '',
    intro: '',
    tag: '',
    phone: '',
    postNo: '',
    address1: '',
    address2: '',
    gender: 'F',
    birthYear: 1998,
    signType: 'password',
    userType: 'U',
    useYn: 'Y',
    contactsLinked: 'N',
    registeredAt: start - age,
    ...account,
  }));
  return {
    people,
    follows: [{ id: '1002_1001', followerId: 1002, followeeId: 1001, at: start - 200 * DAY }],
  };
}
