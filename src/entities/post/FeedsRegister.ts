import { graphqlApi } from '@/api/graphql';
import { logSink } from '@/api/logging/sink';
import { clampImageSizes, createImageThumbnails, modifyCroppedPath } from '@/api/media';
import { mediaUploader, PromisePool } from '@/api/uploads';
import { FEEDS_THUMBNAIL_SIZE, IMAGE_UPLOAD_TIMEOUT, MAX_IMAGE_ATTACHMENTS } from '@/store/constants/app';
import { getUserId } from '@/store/session';
import { yieldFor } from '@/store/utils/wait';
import { keyOfCosmetic, type CosmeticId } from '../cosmetic/identity';
import { FEEDS_TYPE } from './record';

type Size = [width: number, height: number];

const TRANSFERS = 2;
const isId = (answer: unknown): answer is number => typeof answer === 'number' && answer > 0;

/** A post that the server keeps back until its photos are there. */
interface Reserved {
  request: string;
  feedId: number;
  /** The photo that is stored under each name. */
  stored: Map<string, string>;
}

/** A post whose photos did not all arrive: sending it again goes on under its id. */
let unfinished: Reserved | undefined;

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
  async submit(): Promise<number> {
    const { title, note, votes, room, hashtags, goods } = this;
    if (title === null || title === undefined) throw new Error('must set title');
    if (this.feedType === FEEDS_TYPE.VOTES && !votes?.length) throw new Error('must set votes list');

    const hasMedia = this.images.length > 0;
    const post = { hasMedia, title, note, votes, room, hashtags, goods };
    const request = JSON.stringify([getUserId(), post]);
    const known = unfinished?.request === request ? unfinished : undefined;
    const feedId = known?.feedId ?? (await graphqlApi.preFeeds(post));
    if (!isId(feedId)) return 0;
    if (!hasMedia) return feedId;

    const reserved = known ?? { request, feedId, stored: new Map() };
    unfinished = reserved;
    const published = this.publish(reserved);
    const isLate = await Promise.race([
      published.then(() => false),
      yieldFor(IMAGE_UPLOAD_TIMEOUT).then(() => true),
    ]);
    if (isLate) this.goOn(reserved, published);
    else if (!(await published)) return 0;
    unfinished = undefined;
    return feedId;
  }

  private goOn(reserved: Reserved, published: Promise<boolean>) {
    const { feedId } = reserved;
    logSink.error('S3_UPLOAD_ERROR', { error: new Error('Uploads timed out'), params: { feedId } });
    let underWay: Promise<boolean> | undefined = published;
    this.finish = async () => {
      const attempt = underWay ?? this.publish(reserved);
      underWay = undefined;
      return attempt.catch(() => false);
    };
  }

  /** Nobody sees the post before all its photos are stored. */
  private async publish({ feedId, stored }: Reserved) {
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
    return isId(answer);
  }

  /** Changes title and text, nothing else. Above 0 when done. */
  async modify() {
    if (!this.feedId) throw new Error('must set feedId');
    return graphqlApi.modifyFeeds(this.feedId, { hasMedia: false, title: this.title, note: this.note });
  }

  /** Whether all files are stored. Each is tried twice. */
  private async upload(folder: string, stored: Map<string, string>) {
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
          if (!isWhole || stored.get(file.name) === path) return;
          stored.delete(file.name);
          const send = () => mediaUploader.feedsMedia({ ...file, type: 'image/jpg' }, folder);
          if ((await send()) ?? (await send())) stored.set(file.name, path);
          else isWhole = false;
        }),
      ),
    );
    return isWhole;
  }
}
