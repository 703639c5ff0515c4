/*
 * Handles a member's own profile: the saving of its fields, the photo and the leaving of the
 * service. Both update routes translate the app's field names through `columns` and end in `save`,
 * which checks the nickname and the phone number before it writes them. Photo upload and leaving
 * share `removePhoto`, and the storage path of a photo follows from the person's id alone.
 * `ownProfileRow` gives the same record in the form that the app reads.
 */
import { Hono } from 'hono';
import { account } from '../../src/api/endpoints/account';
import { profile, type ProfileFields, type ProfileRow } from '../../src/api/endpoints/profile';
import { settings } from '../../src/config/settings';
import { folders } from '../../src/store/urls/folders';
import { answerMember } from '../answer';
import { caller } from '../caller';
import { drawNobody } from '../pictures/faces';
import { photograph } from '../pictures/photograph';
import { keepFile } from '../storage/files';
import { world } from '../world';
import type { Person } from '../world/people';
import { hasProved, isTaken } from './phone';

export const profileRoutes = new Hono();

const signCodes: Record<string, string> = {
  password: 'A',
  custom: 'K',
  'google.com': 'G',
  'apple.com': 'P',
  'facebook.com': 'F',
  zalo: 'Z',
};

/**
 * The phone number goes out twice, as `C05` and as `tel`. A sign-in type that `signCodes` lacks
 * leaves `oAuthType` undefined.
 */
export const ownProfileRow = (me: Person): ProfileRow => ({
  C01: me.nickname,
  C02: me.intro,
  C03: me.tag,
  C04: me.profileName,
  C05: me.phone,
  userNm: me.name,
  tel: me.phone,
  postno: me.postNo,
  addr1: me.address1,
  addr2: me.address2,
  oAuthType: signCodes[me.signType],
});

/**
 * From the app's field name to the property of the person. `fields` is derived from it, so a new
 * entry is accepted by both update routes at once, and `wholeRecord` blanks it whenever the app
 * leaves it out.
 */
const columns = {
  nickname: 'nickname',
  intro: 'intro',
  userNm: 'name',
  phoneNumber: 'phone',
  postNo: 'postNo',
  address1: 'address1',
  address2: 'address2',
} as const;

type Field = keyof typeof columns;
type Changes = Partial<Record<(typeof columns)[Field], string>>;

const fields = Object.keys(columns) as Field[];
/**
 * Takes over just the fields that were sent: an empty string clears its field, an absent one keeps
 * its old value.
 */
const changesOf = (sent: ProfileFields): Changes =>
  Object.fromEntries(fields.filter((field) => field in sent).map((field) => [columns[field], sent[field]]));

/** What is missing in it is gone. */
const wholeRecord = (sent: ProfileFields): Changes =>
  Object.fromEntries(fields.map((field) => [columns[field], sent[field] ?? '']));

/**
 * `result` is true even for a refusal. The app has to read `C00`: 1 is saved, a negative number is
 * refused.
 */
const outcome = (code: number, message = '') => ({ result: true, response: [{ C00: code, C01: message }] });

const isInUse = (nickname: string, me: Person) =>
  !nickname ||
  !!world.people.find((other) => other !== me && other.nickname.toLowerCase() === nickname.toLowerCase());

function save(me: Person, changes: Changes, isProved = false) {
  const { nickname, phone = me.phone } = changes;
  // Someone who sends their own nickname again passes without the check. An empty one counts as in
  // use, so it can't replace a name.
  if (nickname !== undefined && nickname !== me.nickname && isInUse(nickname, me))
    return outcome(-1, '이미 누가 쓰고 있는 닉네임이에요.');
  // A change without a phone number falls back on the present one and is no new number. An emptied
  // number is new, but skips the search for other owners.
  const isNewNumber = phone !== me.phone;
  if (isNewNumber && phone && isTaken(phone, me.id)) return outcome(-2, '다른 계정이 쓰고 있는 번호예요.');

  world.people.update(me.id, changes);
  // A proved number links the contacts even if it is the old one, a new number without proof
  // unlinks them, and otherwise the flag stays.
  if (isProved || isNewNumber) world.people.update(me.id, { contactsLinked: isProved ? 'Y' : 'N' });
  return outcome(1);
}

answerMember(profileRoutes, profile.updateProfile, ({ scope, ...sent }, me) => {
  if (scope === 'tel' && !hasProved(sent.phoneNumber ?? '', me.id)) return outcome(-1);
  return save(me, wholeRecord(sent), scope === 'tel');
});

/** The address that an account signs in with stays as it is. */
answerMember(profileRoutes, profile.updateSyncProfile, (sent, me) => {
  if (sent.email !== undefined) world.people.update(me.id, { contactEmail: sent.email });
  return save(me, changesOf(sent));
});

const photoPath = ({ id }: Person) => `${folders.profile}/${id}.jpg`;

function removePhoto(me: Person) {
  world.files.delete(`${settings.IMAGE_BUCKET}/${photoPath(me)}`);
  world.people.update(me.id, { hasPicture: false });
}

profileRoutes.post(profile.uploadProfilePhoto.path, async (c) => {
  const me = caller(c);
  if (!me) return c.json({ result: false }, 401);
  const { myfile } = await c.req.parseBody();
  if (!(myfile instanceof Blob)) return c.json({ result: false }, 400);
  // The app removes a picture by putting the default one in its place.
  if (Buffer.from(await myfile.arrayBuffer()).equals(await photograph(drawNobody()))) removePhoto(me);
  else {
    // The new Blob labels the bytes as JPEG, whatever type the upload declared; they are not
    // converted. The flag below is set after the file is kept, so a failed store doesn't announce
    // a picture.
    await keepFile(settings.IMAGE_BUCKET, photoPath(me), new Blob([myfile], { type: 'image/jpeg' }));
    world.people.update(me.id, { hasPicture: true });
  }
  return c.body(null, 204);
});

/** What the person wrote stays, without anything that tells who they were. */
answerMember(profileRoutes, account.leaveOut, (_, me) => {
  // Needs the address, which the update below empties.
  world.signIns.remove(me.email);
  for (const { id } of world.follows.filter(({ followerId, followeeId }) =>
    [followerId, followeeId].includes(me.id),
  ))
    world.follows.remove(id);
  removePhoto(me);
  // The person's row stays under its id, so that what refers to it still finds a writer, now with
  // a placeholder name.
  world.people.update(me.id, {
    hasLeft: true,
    useYn: 'B',
    nickname: '탈퇴한 회원',
    email: '',
    contactEmail: undefined,
    pushToken: undefined,
    name: '',
    intro: '',
    phone: '',
    postNo: '',
    address1: '',
    address2: '',
  });
  return { ret: true };
});
