import { graphqlApi } from '@/api/graphql';
import { logSink } from '@/api/logging/sink';
import { clampImageSizes, createImageThumbnails, modifyCroppedPath } from '@/api/media';
import { mediaUploader, PromisePool } from '@/api/uploads';
import { FEEDS_THUMBNAIL_SIZE, IMAGE_UPLOAD_TIMEOUT, MAX_IMAGE_ATTACHMENTS } from '@/store/constants/app';
import { getUserId } from '@/store/session';
import { timeOut } from '@/store/utils/wait';
import { FEEDS_TYPE } from './record';

type Size = [width: number, height: number];
type Goods = { shopId: number; goodsNo: number; chasu: number };

const TRANSFERS = 2;
const isId = (answer: unknown): answer is number => typeof answer === 'number' && answer > 0;

/** A post whose photos did not all arrive: sending it again goes on under its id. */
let unfinished: { request: string; feedId: number } | undefined;

/** The one way in which a post is written or edited. It shows nothing; that is up to its callers. */
export class FeedsRegister {
  title: string | null | undefined = '';
  note?: string;
  images: string[] = [];
  imageSizes?: Size[];
  votes?: string[];
  goods?: string[];
  video?: string;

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

  setGoods(list?: readonly Goods[]) {
    this.goods = list?.map(({ shopId, goodsNo, chasu }) => `${shopId}_${goodsNo}_${chasu}`);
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

  /** The new post's id, or 0 when it was not stored. */
  async submit(): Promise<number> {
    const { title, note, votes, room, hashtags, goods, imageSizes, video } = this;
    if (title === null || title === undefined) throw new Error('must set title');
    if (this.feedType === FEEDS_TYPE.VOTES && !votes?.length) throw new Error('must set votes list');

    const hasMedia = this.images.length > 0;
    const post = { hasMedia, title, note, votes, room, hashtags, goods };
    const request = JSON.stringify([getUserId(), post]);
    const feedId = unfinished?.request === request ? unfinished.feedId : await graphqlApi.preFeeds(post);
    if (!isId(feedId)) return 0;
    if (!hasMedia) return feedId;

    unfinished = { request, feedId };
    const images = this.images.map((_, index) => `${feedId}/${index}.JPG`);
    const thumbnails = this.images.map((_, index) => `${feedId}/TH_${index}.JPG`);
    if (!(await this.upload({ feedId, thumbnails, images }))) return 0;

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
    if (!isId(answer)) return 0;
    unfinished = undefined;
    return feedId;
  }

  /** Changes title and text, nothing else. Above 0 when done. */
  async modify() {
    if (!this.feedId) throw new Error('must set feedId');
    return graphqlApi.modifyFeeds(this.feedId, { hasMedia: false, title: this.title, note: this.note });
  }

  /** False when a file is known not to be stored. Slow ones go on in the background. */
  private async upload(params: { feedId: number; thumbnails: string[]; images: string[] }) {
    const small = await createImageThumbnails(this.images, FEEDS_THUMBNAIL_SIZE);
    const files = this.images.flatMap((path, index) => [
      { uri: modifyCroppedPath(path), name: `${index}.JPG`, type: 'image/jpg' },
      { uri: small[index] ?? path, name: `TH_${index}.JPG`, type: 'image/jpg' },
    ]);

    const pool = new PromisePool(TRANSFERS);
    let isWhole = true;
    const uploads = files.map((file) =>
      pool.open(async () => {
        const send = () => mediaUploader.feedsMedia(file, String(params.feedId));
        if (isWhole && !((await send()) ?? (await send()))) isWhole = false;
      }),
    );
    try {
      await Promise.race([Promise.all(uploads), timeOut(IMAGE_UPLOAD_TIMEOUT)]);
    } catch (error) {
      logSink.error('S3_UPLOAD_ERROR', { error, params });
    }
    return isWhole;
  }
}
