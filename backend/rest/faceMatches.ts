/*
 * Turns an uploaded photo into a stored match with creators and serves the result, the history,
 * its deletion and a banner. The likenesses are worked out once, from a hash of the photo's bytes,
 * and kept with the match; names, pictures, tags and videos are looked up at each reading. The
 * upload returns the new match's id as `maxChasu`, and the later calls take that id as `chasu`.
 */
import { Hono } from 'hono';
import { createHash } from 'node:crypto';
import { matching } from '../../src/api/endpoints/matching';
import { profile } from '../../src/api/endpoints/profile';
import { answerMember } from '../answer';
import { caller } from '../caller';
import { pageOf } from '../paging';
import { SELFIE_BANNER } from '../pictures/matchings';
import { now, stamp, world } from '../world';
import { creatorLike, tagsOfCreator } from '../world/channels';
import { isLiked } from '../world/derive';
import { likenessesOf, newestOf, type FaceMatch } from '../world/matchings';
import type { Person } from '../world/people';
import { creatorPicture } from '../world/relations';

export const faceMatchRoutes = new Hono();

/** Nothing here looks for a face: these are the points of one that sits in the camera's guide. */
const landmarks = [
  [55, 225],
  [105, 225],
  [40, 275],
  [100, 275],
  [22, 340],
  [150, 320],
  [45, 395],
  [125, 400],
  [75, 460],
  [15, 485],
].flatMap(([across = 0, y]) => [-across, across].map((side) => ({ x: 290 + side, y })));

/**
 * A JPEG file starts with the bytes FF D8, written here as hex digits.
 */
const JPEG_START = 'ffd8';

/**
 * The result without a `chasu` and the order of the history both rely on the newest coming first.
 */
const matchesOf = ({ id }: Person) => newestOf(world.faceMatches.where('userId', id));

const membersOf = ({ likenesses }: FaceMatch) =>
  likenesses.map(({ memId, ratio }) => ({
    MEM_ID: memId,
    MEM_NM: world.creators.get(memId)?.name ?? '',
    MEM_IMG: creatorPicture(memId),
    CONF_ID: ratio,
  }));

// The photo comes as form data, so this route is registered directly and has to check the caller
// itself.
faceMatchRoutes.post(profile.uploadUserPhoto.path, async (c) => {
  const me = caller(c);
  const { myfile } = await c.req.parseBody();
  // 401 means nobody is signed in, 400 that the form has no file. A file that is not a JPEG gets a
  // plain 200 with `result: false` below.
  if (!me || !(myfile instanceof File)) return c.json({ result: false }, me ? 400 : 401);
  const photo = Buffer.from(await myfile.arrayBuffer());
  // Only the first two bytes are compared, so this tells the kind of file and not whether the
  // picture can be decoded. An empty file gives no digits and is refused.
  if (photo.toString('hex', 0, 2) !== JPEG_START) return c.json({ result: false });
  // The first four bytes of the hash make a signed number, which may be negative. The same file
  // gives the same seed each time.
  const seed = createHash('md5').update(photo).digest().readInt32BE();
  const { id } = world.faceMatches.add({
    id: world.faceMatches.nextId(),
    userId: me.id,
    likenesses: likenessesOf(
      seed,
      world.creators.filter((creator) => world.videos.where('memId', creator.id).length > 0),
    ),
    at: now(),
  });
  return c.json({ result: true, landmarks, maxChasu: id });
});

answerMember(faceMatchRoutes, matching.loadMatchResult, ({ chasu }, me) => {
  // Without a `chasu` the newest match is taken. Only the person's own matches are searched, so
  // somebody else's id finds nothing and the list comes back empty.
  const match = matchesOf(me).find(({ id }) => !chasu || id === chasu);
  const response = (match ? membersOf(match) : []).map((member, place) => {
    const creator = world.creators.get(member.MEM_ID)!;
    const videos = world.videos.where('memId', creator.id);
    // Two videos at most are sent along, as a JSON string, while `MOV_CNT` counts all of them.
    const shown = videos
      .slice(0, 2)
      .map(({ memId, movId, title, key }) => ({ MEM_ID: memId, MOV_ID: movId, MOV_NM: title, MOV_URL: key }));
    return {
      ...member,
      IDX: place + 1,
      MEM_NOTE: tagsOfCreator(creator).join(','),
      ME: Number(isLiked(me.id, creatorLike(creator))),
      MOV_CNT: videos.length,
      MOV_URL: JSON.stringify(shown),
    };
  });
  return { result: true, response };
});

// The days are written with dots, so 2024-03-01 is sent as 2024.03.01.
answerMember(faceMatchRoutes, matching.loadMatchHistory, ({ page, size }, me) => ({
  result: true,
  response: pageOf(matchesOf(me), page, size).map((match) => ({
    CHASU: match.id,
    MEM_URL: JSON.stringify(membersOf(match)),
    REG_YMD: stamp(match.at).slice(0, 10).replaceAll('-', '.'),
  })),
}));

// The owner is compared first, and `&&` keeps `remove` from running for a foreign or unknown id;
// the answer is then false.
answerMember(faceMatchRoutes, matching.deleteMatchHistory, ({ chasu }, me) => ({
  result: world.faceMatches.get(chasu)?.userId === me.id && world.faceMatches.remove(chasu),
}));

/** Greets those who have never been matched. */
answerMember(faceMatchRoutes, matching.checkSelfieEventBanner, (_, me) => ({
  result: true,
  response: matchesOf(me).length > 0 ? [] : [{ DongFileNm: SELFIE_BANNER }],
}));
