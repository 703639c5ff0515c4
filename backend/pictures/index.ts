/*
 * Answers requests below /content with settings as JSON, films as MP4, and pictures that are drawn
 * as SVG and then turned into PNG. For a picture, the path is matched against a table of folders,
 * and the drawer of the first folder that fits gets the rest of the path. A drawer returns
 * undefined for a name it does not know, and the request then goes on to the next handler. The
 * settings route is registered before the wildcard, which would otherwise take its paths. The
 * script that records films calls draw directly, without a request.
 */
import { Hono } from 'hono';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { folders } from '../../src/store/urls/folders';
import { sendFile } from '../media';
import { now, world } from '../world';
import { adSize, bannerSize, drawBanner } from './banners';
import { drawEventFile, drawSpecialFile, drawTrendGuide } from './events';
import { drawEmoticonFile, drawFixedFile } from './fixed';
import { drawDetailFile, drawGoodsFile } from './goods';
import { drawBattleHeader, drawFeatureFile, drawHint, drawTrendFile } from './home';
import { drawInvitationFile, drawInviteStamp } from './invitations';
import { drawLogo } from './logos';
import { drawSelfieBanner, drawSkinPhoto } from './matchings';
import { drawMissionGuide } from './missionGuides';
import { drawMissionFile } from './missions';
import { drawProfileFile } from './people';
import { photograph } from './photograph';
import { drawPostFile } from './posts';
import { drawReviewPhoto, drawStillLife } from './scenes';
import { settingsFiles } from './settingsFiles';
import { drawGradation, drawShopFile } from './shop';
import { drawVideoStill, drawVideoThumbnail } from './videos';

/**
 * In seconds, as max-age counts.
 */
const CACHED_FOR = 3600;

function drawBrandFile(name: string) {
  // parseInt stops at the first character that is no digit, so "304.png" gives 304 with its
  // extension still on.
  const brand = world.brands.get(Number.parseInt(name, 10));
  return brand && drawLogo(brand);
}

function drawReviewFile(name: string) {
  // The first two directories are the two halves of a cosmetic's key; an unknown pair gets a still
  // life instead.
  const [shopId, goodsNo] = name.split('/');
  const cosmetic = world.cosmetics.get(`${shopId}_${goodsNo}`);
  // With "TH_" removed, a thumbnail asks for the same drawing as its full photo.
  return cosmetic ? drawReviewPhoto(cosmetic, name.replace('TH_', '')) : drawStillLife(name);
}

/** Milliseconds that the conversion of a review's video takes: its thumbnail is missing until then. */
const CONVERSION = 1500;

function drawReviewVideoStill(file: string) {
  const name = withoutExtension(file);
  const review = world.reviews.find(({ video }) => video.includes(name));
  // Yields false while the conversion runs, which ends as undefined below, just like an unknown
  // review. At exactly 1500 milliseconds the still is not there yet.
  const cosmetic = review && now() - review.at > CONVERSION && world.cosmetics.get(review.cosmeticId);
  return cosmetic ? drawReviewPhoto(cosmetic, name) : undefined;
}

/**
 * Cuts the last extension only: "a.b.png" becomes "a.b".
 */
const withoutExtension = (name: string) => name.replace(/\.\w+$/, '');

/** A sponsored brand brings its logo: "logo_304.png". */
const drawAdFile = (name: string) =>
  name.startsWith('logo_')
    ? drawBrandFile(name.slice('logo_'.length))
    : drawBanner(withoutExtension(name), adSize(name));

/** Who draws what lies in a folder; the longer path comes first. */
const drawers: [folder: string, draw: (name: string) => string | undefined][] = [
  [folders.goodsDetail, drawDetailFile],
  [folders.goods, drawGoodsFile],
  [folders.brand, drawBrandFile],
  [folders.profile, drawProfileFile],
  [
    folders.banner,
    (name) =>
      drawSelfieBanner(name) ?? drawHint(name) ?? drawBanner(withoutExtension(name), bannerSize(name)),
  ],
  [folders.homeBanner, drawFeatureFile],
  [folders.homeHot, drawFeatureFile],
  [folders.homeTrend, drawTrendFile],
  [folders.trends, drawTrendFile],
  [folders.eventVersus, drawBattleHeader],
  [folders.adBanner, drawAdFile],
  [folders.shopHome, drawShopFile],
  [folders.shopDetail, (name) => drawShopFile(name) ?? drawStillLife(name)],
  [`${folders.images}/gradation`, drawGradation],
  [`${folders.images}/trend`, drawTrendGuide],
  [folders.eventBoard, drawEventFile],
  [folders.eventShare, drawEventFile],
  [
    folders.eventSpecial,
    (name) => drawSpecialFile(withoutExtension(name)) ?? drawBanner(withoutExtension(name), [720, 160]),
  ],
  [folders.friendInvite, drawInvitationFile],
  ['event/inviteStamp', drawInviteStamp],
  ['event/qivFan', drawMissionGuide],
  [`${folders.images}/dailyGoods`, drawMissionFile],
  [folders.missions, drawMissionFile],
  [`${folders.images}/newUser`, drawMissionFile],
  [folders.feedBanner, (name) => drawBanner(withoutExtension(name), [474, 840])],
  [folders.uploadedFeeds, drawPostFile],
  [folders.images, (name) => drawFixedFile(name) ?? drawStillLife(name)],
  [folders.videoStills, drawVideoStill],
  ['youtube', drawVideoThumbnail],
  [`${folders.uploadedUserMedia}/skin`, drawSkinPhoto],
  [folders.emoticons, drawEmoticonFile],
  [folders.uploadedReviews, drawReviewFile],
  [folders.reviewVideos, drawReviewVideoStill],
];

/** The picture that lies at a path of the content network, as SVG. */
export function draw(path: string): string | undefined {
  // It was encoded twice.
  if (path.includes('%')) return undefined;
  // The added slash makes the folder match as a whole directory name, so "youtube2/x.jpg" is not
  // taken for "youtube". For "youtube/x.jpg" the drawer receives "x.jpg".
  const drawer = drawers.find(([folder]) => path.startsWith(`${folder}/`));
  // The folder's answer is final: if its drawer returns undefined, the still life below is not
  // tried.
  if (drawer) return drawer[1](path.slice(drawer[0].length + 1));
  // Whatever else the app shows as a photo is a table with cosmetics on it.
  return /\.(jpe?g|png|webp)$/i.test(path) ? drawStillLife(path) : undefined;
}

const FILMS = join(__dirname, 'films');

/** A video without a film of its own is the same short one of sample scenes. */
function filmAt(path: string) {
  // The folder is read on each request, so a newly recorded film is found without a restart. Only
  // the last part of the path counts, whatever directory was asked for.
  const own = readdirSync(FILMS).find((file) => path.endsWith(`/${file}`));
  return readFileSync(join(FILMS, own ?? 'sample.mp4'));
}

/** The content network: settings files, and pictures drawn when they are asked for. */
export const pictureRoutes = new Hono()
  .get(`/content/${folders.settings}/:file`, (c, proceed) => {
    // The entry is a function that is called for each request, so the answer is built anew.
    const settings = settingsFiles[withoutExtension(c.req.param('file'))];
    return settings ? Promise.resolve(c.json(settings() as object)) : proceed();
  })
  .get('/content/*', async (c, proceed) => {
    // Has to come before drawing: some drawers read just the number in a name and would answer
    // "7001.mp4" with a poster.
    if (c.req.path.endsWith('.mp4')) return sendFile(c, filmAt(c.req.path), 'video/mp4', CACHED_FOR);
    // Decodes once; draw turns away a path that still holds a percent sign after that.
    const drawn = draw(decodeURIComponent(c.req.path.slice('/content/'.length)));
    if (!drawn) return proceed();
    // The bytes are PNG even where the path ends in .jpg or .webp, so the type is set here and not
    // taken from the name.
    return c.body(new Uint8Array(await photograph(drawn)), 200, {
      'Content-Type': 'image/png',
      // People change their pictures.
      'Cache-Control': c.req.path.startsWith(`/content/${folders.profile}/`)
        ? 'no-cache'
        : `public, max-age=${CACHED_FOR}`,
    });
  });
