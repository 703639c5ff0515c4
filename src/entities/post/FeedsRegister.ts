import { graphqlApi } from '@/api/graphql';
import type { NewFeed } from '@/api/graphql/feeds';
import { clampImageSizes, createImageThumbnails, modifyCroppedPath } from '@/api/media';
import { OneRecord } from '@/api/oneRecord';
import type { IsNewer } from '@/api/press';
import { mediaUploader, PromisePool } from '@/api/uploads';
import { untilLate } from '@/api/uploads/late';
import { FEEDS_THUMBNAIL_SIZE, MAX_IMAGE_ATTACHMENTS } from '@/store/constants/app';
import { keyOfCosmetic, type CosmeticId } from '../cosmetic/identity';
import { FEEDS_TYPE, listOf } from './record';

type Size = [width: number, height: number];

const TRANSFERS = 2;
const NEWEST = 10;
const isId = (answer: unknown): answer is number => typeof answer === 'number' && answer > 0;

/** What a form has sent so far. As long as it is open it writes one post, and no photo twice. */
export const createPostDraft = () => ({
  record: new OneRecord<NewFeed>(),
  /** The photo that is stored under each name. */
  stored: new Map<string, string>(),
});
export type PostDraft = ReturnType<typeof createPostDraft>;

/** Those that were told as written: whoever says the same again writes another one. */
const told = new Set<number>();

const withoutWords = (post: NewFeed) => JSON.stringify({ ...post, title: '', note: '' });

/** Among the person's newest. One with photos is in no list before they are stored. */
async function find({ hasMedia, title, note }: NewFeed, isNewer: IsNewer) {
  if (hasMedia) return 0;
  const newest = await graphqlApi.listMyFeeds(1, NEWEST);
  const own = newest?.find(
    ({ feed }) =>
      !told.has(feed.id) &&
      (feed.title ?? '') === (title ?? '') &&
      (feed.note ?? '') === (note ?? '') &&
      isNewer(feed.updDatm),
  );
  return newest && (own?.feed.id ?? 0);
}

/** An edit changes the words alone. For all else the post is written anew. */
async function correct(feedId: number, post: NewFeed, sent: readonly NewFeed[]) {
  if (sent.every((earlier) => withoutWords(earlier) === withoutWords(post))) {
    const { title, note } = post;
    return graphqlApi.modifyFeeds(feedId, { hasMedia: false, title, note });
  }
  const isGone =
    (await graphqlApi.commandFeeds(feedId, 'delete')) ||
    // Perhaps only the answer to an earlier deletion is missing.
    (await graphqlApi.detailFeeds(feedId)) === null;
  return isGone && 'removed';
}

/** The one way in which a post is written or edited. It shows nothing; that is up to its callers. */
export class FeedsRegister {
  title: string | null | undefined = '';
  note?: string;
  images: string[] = [];
  imageSizes?: Size[];
  votes?: string[];
  goods?: string[];
  video?: string;
  /**
   * There when `submit` has answered before the photos arrived: the post is not published yet. Waits for them, or
   * sends again what is missing, and tells whether the post is published.
   */
  finish?: () => Promise<boolean>;

  /** The type only selects the checks: the server decides the category. */
  private constructor(
    readonly feedType: string,
    readonly room?: number,
    readonly hashtags?: string[],
    readonly feedId?: number,
  ) {}

  static createFeeds = (room: number, hashtags: string[]) =>
    new FeedsRegister(FEEDS_TYPE.IMAGE, room, hashtags);
  static createVotes = (room: number, hashtags: string[]) =>
    new FeedsRegister(FEEDS_TYPE.VOTES, room, hashtags);
  static createVersus = (room: number, hashtags: string[]) =>
    new FeedsRegister(FEEDS_TYPE.VERSUS, room, hashtags);
  static modifyFeeds = (feedId: number) => new FeedsRegister(FEEDS_TYPE.IMAGE, undefined, undefined, feedId);

  setText(title: string | null | undefined, note?: string) {
    this.title = title;
    this.note = note;
    return this;
  }

  setImages(paths: readonly string[], sizes?: readonly Size[]) {
    this.images = paths.slice(0, MAX_IMAGE_ATTACHMENTS);
    if (sizes) {
      const kept = sizes.slice(0, MAX_IMAGE_ATTACHMENTS).map(([width, height]) => ({ width, height }));
      this.imageSizes = clampImageSizes(kept).map(({ width, height }) => [width, height]);
    }
    return this;
  }

  setVotes(list: readonly string[]) {
    this.votes = [...list];
    return this;
  }

  setGoods(list?: readonly CosmeticId[]) {
    this.goods = list?.map(keyOfCosmetic);
    return this;
  }

  setVideo(video: string) {
    this.video = video;
    return this;
  }

  clear() {
    this.images = [];
    this.imageSizes = [];
    this.video = undefined;
  }

  /** The new post's id, or 0 when it was not stored. Waits no longer than the time limit: then see `finish`. */
  async submit(draft = createPostDraft()): Promise<number> {
    const { title, note, votes, room, hashtags, goods } = this;
    if (title === null || title === undefined) throw new Error('must set title');
    if (this.feedType === FEEDS_TYPE.VOTES && !votes?.length) throw new Error('must set votes list');

    const hasMedia = this.images.length > 0;
    const post = { hasMedia, title, note, votes, room, hashtags, goods };
    const { record, stored } = draft;
    const add = (content: NewFeed) => graphqlApi.preFeeds(content, record);
    const feedId = await record.write(post, { find, add, correct });
    if (!isId(feedId)) return 0;
    told.add(feedId);
    if (!hasMedia) return feedId;

    // Nobody sees the post before all its photos are stored.
    const publish = () => this.publish(feedId, stored);
    const published = publish();
    this.finish = await untilLate(published, publish, { feedId });
    return this.finish || (await published) ? feedId : 0;
  }

  private async publish(feedId: number, stored: PostDraft['stored']) {
    if (!(await this.upload(String(feedId), stored))) return false;
    const { title, note, imageSizes, video } = this;
    const images = this.images.map((_, index) => `${feedId}/${index}.JPG`);
    const thumbnails = this.images.map((_, index) => `${feedId}/TH_${index}.JPG`);
    const done = images.length + (video ? 1 : 0);
    const answer = await graphqlApi.endFeeds({
      feedId,
      thumbnails,
      images,
      imageSizes,
      video,
      done,
      message: title || note,
    });
    if (isId(answer)) return true;
    // Perhaps only an answer is missing: a post that is published knows its photos.
    const kept = listOf((await graphqlApi.detailFeeds(feedId))?.feed.images).length;
    return kept > 0 && kept === images.length;
  }

  /** Changes title and text, nothing else, and tells whether the server did. */
  async modify() {
    if (!this.feedId) throw new Error('must set feedId');
    return graphqlApi.modifyFeeds(this.feedId, { hasMedia: false, title: this.title, note: this.note });
  }

  /** Whether all files are stored. Each is tried twice. */
  private async upload(folder: string, stored: PostDraft['stored']) {
    const small = await createImageThumbnails(this.images, FEEDS_THUMBNAIL_SIZE);
    const files = this.images.flatMap((path, index) => [
      { path, uri: modifyCroppedPath(path), name: `${index}.JPG` },
      { path, uri: small[index] ?? path, name: `TH_${index}.JPG` },
    ]);

    const pool = new PromisePool(TRANSFERS);
    let isWhole = true;
    await Promise.all(
      files.map(({ path, ...file }) =>
        pool.open(async () => {
          const place = `${folder}/${file.name}`;
          if (!isWhole || stored.get(place) === path) return;
          stored.delete(place);
          const send = () => mediaUploader.feedsMedia({ ...file, type: 'image/jpg' }, folder);
          if ((await send()) ?? (await send())) stored.set(place, path);
          else isWhole = false;
        }),
      ),
    );
    return isWhole;
  }
}
