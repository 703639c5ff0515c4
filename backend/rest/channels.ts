/*
 * Serves creators' channels: the profile with its best goods, lists of goods and videos,
 * applications to run a channel, and the channel's tags. The goods of a channel come from pouchOf,
 * and pouchRows turns them into rows for the member who asks. Some nested lists travel as JSON
 * text inside the answer, so the app has to parse them separately. Applying and updateBCtags are
 * the calls that write to the world.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { channels } from '../../src/api/endpoints/channels';
import { answerMember } from '../answer';
import { pageOf } from '../paging';
import { listed } from '../shop/search';
import { world } from '../world';
import { creatorLike, goodsRow, ownerOfChannel, pouchOf, tagsOfCreator, videoRow } from '../world/channels';
import { isLiked } from '../world/derive';
import type { Person } from '../world/people';
import { creatorPicture } from '../world/relations';

export const channelRoutes = new Hono();

const ALL = '전체';
const BEST = 5;
const PER_GROUP = 3;

/**
 * A Set keeps the order of first appearance, so groups and tags come out in the order of the goods
 * and videos they were taken from.
 */
const unique = <Value>(values: Value[]) => [...new Set(values)];
const categoryRow = (cateId: number) => ({ cateId, cateNm: world.categories.get(cateId)?.name ?? '' });

const pouchRows = (goods: ReturnType<typeof pouchOf>, me: Person) =>
  goods.map(({ count, ...used }) => ({
    ...goodsRow(used, me),
    // What is shown once was counted elsewhere.
    ...(count > 1 && { showCnt: count }),
    movCnt: count,
  }));

answerMember(channelRoutes, channels.loadBCInfo, ({ bcId }, me) => {
  const creator = world.creators.get(Number(bcId));
  if (!creator) return { result: true, response: [] };
  const owner = ownerOfChannel(creator.id);
  const videos = world.videos.where('memId', creator.id);
  const pouch = pouchOf(creator.id);
  // Cuts before the rows are built and keeps the pouch's order, so "top" means first in pouchOf.
  const listOf = (goods: typeof pouch, count: number) => JSON.stringify(pouchRows(goods.slice(0, count), me));

  const profile = {
    name: creator.name,
    partnerCnt: owner ? 1 : 0,
    memUserId: owner?.id ?? 0,
    memUrl: `/channel/${creator.id}`,
    img: creatorPicture(creator.id),
    tags: tagsOfCreator(creator).join(','),
    rCnt: videos.length,
    flower: creator.subscribers,
    me: isLiked(me.id, creatorLike(creator)) ? '1' : '0',
    profile: creator.intro,
  };
  const groups = unique(pouch.map(({ topCategoryId }) => topCategoryId)).map((id) => ({
    ...categoryRow(id),
    cateList: listOf(
      pouch.filter(({ topCategoryId }) => topCategoryId === id),
      PER_GROUP,
    ),
  }));
  // The cateId of a tag is just its place in this answer, counted from 1, and no category id. That
  // is why loadBCItem finds videos by the tag's text.
  const channel = {
    bcprofile: [profile],
    taglist: unique(videos.flatMap(({ tags }) => tags)).map((cateNm, place) => ({
      cateId: place + 1,
      cateNm,
    })),
    goodsTop3list: [{ cateId: 0, cateNm: ALL, cateList: listOf(pouch, BEST) }, ...groups],
  };
  return { result: true, response: [channel] };
});

// apiType 'E' lists goods, 'F' videos by views, and any other value videos with the newest first.
// Without a word nothing is filtered.
answerMember(channelRoutes, channels.loadBCItem, ({ apiType, bcId, page, count, word = ALL }, me) => {
  if (apiType === 'E') {
    // For goods the word is a category id sent as text, and it may name either the goods' own
    // category or the one on top.
    const goods = pouchOf(Number(bcId)).filter(
      ({ categoryId, topCategoryId }) => word === ALL || [categoryId, topCategoryId].includes(Number(word)),
    );
    return { result: true, response: pouchRows(pageOf(goods, Number(page), Number(count)), me) };
  }
  // Sorting happens on the array that filter has just made, and before the page is cut, so the
  // order holds across pages.
  const videos = world.videos
    .where('memId', Number(bcId))
    .filter(({ tags }) => word === ALL || tags.includes(word))
    .sort((a, b) => (apiType === 'F' ? b.views - a.views : b.at - a.at));
  const response = pageOf(videos, Number(page), Number(count)).map((video) => ({
    ...videoRow(video, me),
    goodsList: JSON.stringify(
      video.scenes.map(({ cosmeticId, chasu, sec }) => {
        // Each scene must point to an existing cosmetic: taking the fields out of undefined would
        // throw and fail the whole list.
        const { shopId, goodsNo } = world.cosmetics.get(cosmeticId)!;
        return { shopId, goodsNo, chasu, sec };
      }),
    ),
  }));
  return { result: true, response };
});

// Gives the categories below one top category, and only those from which the creator has goods.
answerMember(channelRoutes, channels.loadCategory, ({ bcId, cateId }) => {
  const goods = pouchOf(Number(bcId)).filter(({ topCategoryId }) => topCategoryId === Number(cateId));
  return { result: true, response: unique(goods.map(({ categoryId }) => categoryId)).map(categoryRow) };
});

/** -2: this member has applied before. -3: somebody runs the channel already. */
answerMember(channelRoutes, channels.channelApply, ({ bcId, email, tel, desc }, me) => {
  const memId = Number(bcId);
  // The id doubles as the mark of a repeated application: member 7 applying for channel 10001
  // gives "7_10001".
  const id = `${me.id}_${memId}`;
  // The order decides the answer: missing details or an unknown creator give -1 first, and a
  // channel with an owner gives -3 even to somebody who has applied before.
  if (!world.creators.get(memId) || !email || !tel) return { ret: -1 };
  if (ownerOfChannel(memId)) return { ret: -3 };
  if (world.channelApplications.get(id)) return { ret: -2 };
  world.channelApplications.add({ id, userId: me.id, memId, email, tel, desc });
  return { ret: 1 };
});

answerMember(channelRoutes, channels.getBCtags, ({ bcId }) => {
  const creator = world.creators.get(Number(bcId));
  return {
    result: !!creator,
    list: creator && listed(creator.tagIds)?.map((id) => ({ CATEGORY_ID: Number(id) })),
  };
});

answerMember(channelRoutes, channels.updateBCtags, ({ bcId, tags }, me) => {
  // Only the partner of this very channel may change its tags; a member without a partnerId is
  // turned down here too.
  if (me.partnerId !== Number(bcId)) return { result: false, response: [{ C00: -1 }] };
  // Replaces all tags at once. Empty pieces are dropped, so "3,,5" stores "3" and "5".
  world.creators.update(me.partnerId, { tagIds: tags.split(',').filter(Boolean) });
  return { result: true, response: [{ C00: undefined }] };
});

/** Stands in for the channel's page on the video site. */
channelRoutes.get('/video-site/channel/:id', (c) => {
  const creator = world.creators.get(Number(c.req.param('id')));
  if (!creator) return c.text('없는 채널이에요.', 404);
  // The html tag escapes the values put in, so a name with a "<" shows as text.
  return c.html(
    html`<!doctype html><meta name="viewport" content="width=device-width" /><title>${creator.name}</title>
      <body style="font-family: sans-serif; text-align: center; padding: 48px 24px">
        <img src="${creatorPicture(creator.id)}" alt="" width="96" style="border-radius: 50%" />
        <h1>${creator.name}</h1>
        <p>${creator.intro}</p>
      </body>`,
  );
});
