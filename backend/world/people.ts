import { DAY, HOUR } from '../time';
import { personalColors } from './codes/traits';
import { seedCrowd } from './crowd';
import { addresses, intros, members } from './nicknames';
import { createRandom, type Random } from './random';

export type Person = {
  id: number;
  email: string;
  /** Where mail about orders goes, if not to the account's address. */
  contactEmail?: string;
  nickname: string;
  /** The full name, for deliveries and inquiries. */
  name: string;
  profileName: string;
  intro: string;
  tag: string;
  phone: string;
  postNo: string;
  address1: string;
  address2: string;
  gender: 'F' | 'M';
  birthYear: number;
  /** 0 to 63, a row of code 10132; unset while nothing was kept. */
  skinType?: number;
  /** `cdId` of a row of code 10069. */
  personalColor?: string;
  /** What a person says of themselves: `cdId` of rows of the codes 10068 and 10070. */
  skinTag?: string;
  eyeShape?: string;
  isProfileSaved?: boolean;
  /** Unset for sample people who brought one along. */
  hasPicture?: boolean;
  hasLeft?: boolean;
  /** The sign-in provider's id: "password", "custom" (Kakao), "google.com" … */
  signType: string;
  userType: string;
  /** "Y" active, "N" asleep, "B" blocked. */
  useYn: 'Y' | 'N' | 'B';
  /** "Y" once the phone's contacts were linked. */
  contactsLinked: 'Y' | 'N';
  registeredAt: number;
  /** Consents in the order service, marketing, follows, events, contents; unset before the terms. */
  agreements?: boolean[];
  /** What the token check says to this account, if it says no. */
  tokenCheck?: 'refused' | 'failed';
  inviterId?: number;
  /** Their accounts elsewhere. */
  sns?: { instagram?: string; naver?: string; tiktok?: string };
  /** The creator whose channel this member runs. */
  partnerId?: number;
  seenRedDots?: string[];
  /** Where their push messages go. */
  pushToken?: string;
  /** The provider gave a code with which the sign-in can be revoked. */
  hasSignCode?: boolean;
};

/** An account at the sign-in service, by its address. Those of other services have no password here. */
export type SignIn = { id: string; provider: string; password?: string };

/** The code last sent to a person, by their id. */
export type PhoneCode = { id: number; digits: string; code: string; endsAt: number; isVerified: boolean };

export type Follow = { id: string; followerId: number; followeeId: number; at: number };

export type Block = { id: string; userId: number; blockedId: number; at: number };

/** The older form of tags counts as a beauty profile too. */
export const savedProfileOf = ({ isProfileSaved, skinTag, eyeShape }: Person) =>
  isProfileSaved || (skinTag && eyeShape) ? 'Y' : 'N';

export const hasOwnPicture = ({ hasPicture = true }: Person) => hasPicture;

const PASSWORD = 'sample-1234';

type Account = Pick<Person, 'email' | 'nickname' | 'name'> & Partial<Person> & { age: number };

/** Whom to sign in as: each account shows one state that the app must deal with. */
const accounts: Account[] = [
  {
    email: 'member@example.com',
    nickname: '복숭아결',
    name: '한소율',
    intro: '건성 10년 차, 촉촉한 것만 믿어요',
    skinType: 13,
    personalColor: '4121',
    contactsLinked: 'Y',
    birthYear: 1996,
    age: 800 * DAY,
  },
  {
    email: 'friend@example.com',
    nickname: '초코라떼한잔',
    name: '윤다인',
    intro: '같이 골라요\n립은 무조건 두 개씩\n협찬 없는 후기만 써요',
    sns: { instagram: 'sample.latte', naver: 'sample_latte', tiktok: 'sample.latte' },
    skinType: 36,
    personalColor: '4143',
    age: 400 * DAY,
  },
  {
    email: 'fresh@example.com',
    nickname: '오늘가입했어요',
    name: '서하늘',
    phone: '',
    hasPicture: false,
    age: HOUR,
    ...unknownSkin(),
  },
  {
    email: 'newcomer@example.com',
    nickname: '',
    name: '',
    hasPicture: false,
    age: HOUR / 6,
    ...unknownSkin(),
  },
  { email: 'sleeper@example.com', nickname: '겨울잠곰', name: '문가온', useYn: 'N', age: 900 * DAY },
  { email: 'blocked@example.com', nickname: '멈춤버튼', name: '구본재', useYn: 'B', age: 300 * DAY },
  {
    email: 'refused@example.com',
    nickname: '문앞에서',
    name: '도이든',
    tokenCheck: 'refused',
    age: 90 * DAY,
  },
  {
    email: 'unverified@example.com',
    nickname: '확인중이에요',
    name: '채우림',
    tokenCheck: 'failed',
    age: 60 * DAY,
  },
];

/** Kakao's accounts come with a token of our own back end, hence "custom". */
const signTypes = ['password', 'custom', 'google.com', 'apple.com', 'facebook.com'];

function unknownSkin(): Partial<Person> {
  return { skinType: undefined, personalColor: undefined, skinTag: undefined, eyeShape: undefined };
}

export function seedPeople(start: number): { people: Person[]; follows: Follow[] } {
  const random = createRandom(1);
  const others = members.map(([nickname, name], index): Account => ({
    email: `sample${String(index + 1).padStart(2, '0')}@example.com`,
    nickname,
    name,
    intro: random.pick(intros),
    tag: ['#건성 #봄웜톤', '#지성 #여름쿨톤', '#수부지 #립덕후', '#민감성 #성분꼼꼼'][index % 4],
    inviterId: index < 3 ? 1001 : undefined,
    partnerId: index === 6 ? 10_001 : undefined,
    // One of them came by a way that the app no longer offers.
    signType: index === 9 ? 'zalo' : signTypes[index % signTypes.length],
    gender: nickname === '그루밍초보' || random.chance(0.08) ? 'M' : 'F',
    age: random.whole(3, 1400) * DAY + random.whole(0, 86_400) * 1000,
  }));

  const people = [...accounts, ...others].map((account, index) =>
    createPerson(random, account, 1001 + index, start),
  );
  return { people, follows: createFollows(random, people, start) };
}

const signInsOf = (people: Person[]) =>
  people.map(({ email, signType }): SignIn => ({
    id: email,
    provider: signType,
    password: signType === 'password' ? PASSWORD : undefined,
  }));

/** Everybody, with the quiet ones on whom nothing else is built. */
export function seedCommunity({ people, follows }: { people: Person[]; follows: Follow[] }, start: number) {
  const crowd = seedCrowd(people, follows, start);
  return {
    people: [...people, ...crowd.people],
    follows: [...follows, ...crowd.follows],
    blocks: crowd.blocks,
    signIns: signInsOf(people),
    phoneCodes: [] as PhoneCode[],
  };
}

/** What people of the eight base types call their skin: `cdId` of rows of the code 10068. */
const ownWords = [['1', '2'], ['1'], ['6'], ['6'], ['3', '4'], ['5'], ['6'], ['6']];

function createPerson(random: Random, { age, ...account }: Account, id: number, start: number): Person {
  const [postNo, address1] = random.pick(addresses);
  const drawn = {
    address2: `${random.whole(1, 25)}층`,
    birthYear: random.whole(1982, 2007),
    skinType: random.whole(0, 63),
  };
  const { skinType = drawn.skinType } = account;
  return {
    id,
    profileName: account.nickname,
    intro: '',
    tag: '',
    phone: `010-0000-${String(id).padStart(4, '0')}`,
    postNo,
    address1,
    gender: 'F',
    ...drawn,
    personalColor: random.pick(personalColors).id,
    skinTag: random.pick(ownWords[skinType >> 3]!),
    eyeShape: String(random.whole(1, 4)),
    signType: 'password',
    userType: 'U',
    useYn: 'Y',
    contactsLinked: 'N',
    registeredAt: start - age,
    agreements: account.nickname ? [true, true, true, true, true] : undefined,
    ...account,
  };
}

function createFollows(random: Random, people: Person[], start: number): Follow[] {
  const [member, friend] = people as [Person, Person];
  const settled = people.filter(({ id, useYn, nickname }) => id > friend.id && useYn === 'Y' && nickname);
  const established = settled.filter(({ registeredAt }) => start - registeredAt > 2 * DAY);

  const pairs: [Person, Person][] = [[friend, member]];
  for (const person of random.some(established, 18)) pairs.push([person, member]);
  for (const person of random.some(established, 11)) pairs.push([member, person]);
  for (const person of established) {
    for (const other of random.some(established, random.whole(0, 9)))
      if (other !== person) pairs.push([person, other]);
  }

  return pairs.map(([follower, followee]) => ({
    id: `${follower.id}_${followee.id}`,
    followerId: follower.id,
    followeeId: followee.id,
    at: random.whole(Math.max(follower.registeredAt, followee.registeredAt), start),
  }));
}
