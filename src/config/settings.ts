import { overrides } from './overrides';
import { storageKeys } from './storageKeys';

// The bundler writes EXPO_PUBLIC_ variables into the build, and only where each is named in full.
// One that was left blank counts as not set.
const build = {
  /** "development", "staging" or "production". */
  STAGE: process.env.EXPO_PUBLIC_STAGE || 'development',
  /** The local back end, from which every address below follows unless it is set. */
  BACKEND_URL: process.env.EXPO_PUBLIC_BACKEND_URL,
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  API_V3_URL: process.env.EXPO_PUBLIC_API_V3_URL,
  API_V4_URL: process.env.EXPO_PUBLIC_API_V4_URL,
  API_GATEWAY: process.env.EXPO_PUBLIC_API_GATEWAY,
  /** The sign-in service: accounts, fresh tokens, and the key that names this app there. */
  AUTH_URL: process.env.EXPO_PUBLIC_AUTH_URL,
  AUTH_TOKEN_URL: process.env.EXPO_PUBLIC_AUTH_TOKEN_URL,
  AUTH_KEY: process.env.EXPO_PUBLIC_AUTH_KEY || 'local-sign-in-key',
  /** What names this app at other companies' services. Where it is missing, a stand-in plays the service. */
  KAKAO_APP_KEY: process.env.EXPO_PUBLIC_KAKAO_APP_KEY ?? '',
  GOOGLE_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID ?? '',
  APPLE_CLIENT_ID: process.env.EXPO_PUBLIC_APPLE_CLIENT_ID ?? '',
  APPLE_REDIRECT_URL: process.env.EXPO_PUBLIC_APPLE_REDIRECT_URL,
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  FACEBOOK_CLIENT_TOKEN: process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN ?? '',
  /** Where Firebase's `google-services.json` lies: for push messages, analytics, crash reports and remote configuration. */
  FIREBASE_FILE: process.env.EXPO_PUBLIC_FIREBASE_FILE ?? '',
  /** In which order to tap the corners of the first sign-in screen to sign up with an address; "off" for never. */
  HIDDEN_TAPS: process.env.EXPO_PUBLIC_HIDDEN_TAPS || 'NE,SW,SW,SE,NE,SW,SE,NE',
  SHOP_URL: process.env.EXPO_PUBLIC_SHOP_URL,
  SHOP_CLIENT_ID: process.env.EXPO_PUBLIC_SHOP_CLIENT_ID || 'local-shop-client',
  /** Where the payment page finds the platform's payment script and the gateway's plug-in. */
  PAYMENT_SCRIPT_URL: process.env.EXPO_PUBLIC_PAYMENT_SCRIPT_URL,
  PAYMENT_PLUGIN_URL: process.env.EXPO_PUBLIC_PAYMENT_PLUGIN_URL,
  WEBAPP_URL: process.env.EXPO_PUBLIC_WEBAPP_URL,
  /** Where technical events go: any of "localFile", "amplitude" and "console" (nowhere). */
  LOG_MODE: process.env.EXPO_PUBLIC_LOG_MODE || 'localFile',
  /** Ids of members who wear the partner badge without a partner account, with commas between. */
  WHITE_LIST: process.env.EXPO_PUBLIC_WHITE_LIST ?? '',
  ANDROID_VERSION: process.env.EXPO_PUBLIC_ANDROID_VERSION || '1.0.0',
  IOS_VERSION: process.env.EXPO_PUBLIC_IOS_VERSION || '1.0.0',
  /** 32 hexadecimal digits each; the local collectors take any. */
  AMPLITUDE_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_KEY || '0'.repeat(32),
  AMPLITUDE_PRODUCTION_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_PRODUCTION_KEY || '0'.repeat(32),
  /** The service that learns which shop products a person looks at, and its key. */
  RECOMMENDATION_URL: process.env.EXPO_PUBLIC_RECOMMENDATION_URL,
  RECOMMENDATION_KEY: process.env.EXPO_PUBLIC_RECOMMENDATION_KEY || 'local-recommendation-key',
  RECOMMENDATION_PRODUCTION_URL: process.env.EXPO_PUBLIC_RECOMMENDATION_PRODUCTION_URL,
  RECOMMENDATION_PRODUCTION_KEY:
    process.env.EXPO_PUBLIC_RECOMMENDATION_PRODUCTION_KEY || 'local-recommendation-key',
  /** The service that makes short share links; its key stands behind the word that names its scheme. */
  TRACKING_LINK_URL: process.env.EXPO_PUBLIC_TRACKING_LINK_URL,
  TRACKING_LINK_KEY: process.env.EXPO_PUBLIC_TRACKING_LINK_KEY || 'ApiKey local-tracking-link-key',
  /** The content network: pictures, videos and settings files. */
  CONTENT_URL: process.env.EXPO_PUBLIC_CONTENT_URL,
  /** The cloud storage that uploads go to, with "{bucket}" where the name of the bucket stands. */
  STORAGE_URL: process.env.EXPO_PUBLIC_STORAGE_URL,
  ...storageKeys,
  /** The content network shows what lies in the bucket of images. */
  IMAGE_BUCKET: process.env.EXPO_PUBLIC_IMAGE_BUCKET || 'images',
  /** Videos wait here to be converted. */
  VIDEO_BUCKET: process.env.EXPO_PUBLIC_VIDEO_BUCKET || 'videos',
  VIDEO_PRODUCTION_BUCKET: process.env.EXPO_PUBLIC_VIDEO_PRODUCTION_BUCKET || 'videos-production',
  /** Thumbnails of videos, by the video's id. */
  YOUTUBE_IMAGE_URL: process.env.EXPO_PUBLIC_YOUTUBE_IMAGE_URL,
  /** The video site's pages for phones; a channel's path follows. */
  YOUTUBE_MOBILE_URL: process.env.EXPO_PUBLIC_YOUTUBE_MOBILE_URL,
  /** The sites on which members have accounts; an account's name follows. */
  INSTAGRAM_PROFILES_URL: process.env.EXPO_PUBLIC_INSTAGRAM_PROFILES_URL,
  NAVER_BLOG_URL: process.env.EXPO_PUBLIC_NAVER_BLOG_URL,
  TIKTOK_URL: process.env.EXPO_PUBLIC_TIKTOK_URL,
  /** The product's web site. */
  HOME_URL: process.env.EXPO_PUBLIC_HOME_URL,
  /** Further sites of the service, with commas between their addresses: their pages may steer the app as the web site's do. */
  OWN_SITES: process.env.EXPO_PUBLIC_OWN_SITES ?? '',
  /** Its pages on social networks; the web site stands in for them. */
  FACEBOOK_URL: process.env.EXPO_PUBLIC_FACEBOOK_URL,
  INSTAGRAM_URL: process.env.EXPO_PUBLIC_INSTAGRAM_URL,
  BLOG_URL: process.env.EXPO_PUBLIC_BLOG_URL,
  MESSENGER_CHANNEL_URL: process.env.EXPO_PUBLIC_MESSENGER_CHANNEL_URL,
  /** The service that follows parcels, and its key of 22 letters and digits. */
  TRACKER_URL: process.env.EXPO_PUBLIC_TRACKER_URL,
  TRACKER_API_KEY: process.env.EXPO_PUBLIC_TRACKER_API_KEY || '0'.repeat(22),
  /** The outside search that compares prices. */
  PRICE_SEARCH_URL: process.env.EXPO_PUBLIC_PRICE_SEARCH_URL,
  /** The search for postal addresses: its web site, and the script that draws it. */
  POSTCODE_URL: process.env.EXPO_PUBLIC_POSTCODE_URL,
  POSTCODE_SCRIPT_URL: process.env.EXPO_PUBLIC_POSTCODE_SCRIPT_URL,

  ANDROID_PACKAGE: process.env.EXPO_PUBLIC_ANDROID_PACKAGE || 'app.quorvel.android',
  /** The notification channel on which messages show. */
  PUSH_CHANNEL_ID: process.env.EXPO_PUBLIC_PUSH_CHANNEL_ID,
  PUSH_CHANNEL_NAME: process.env.EXPO_PUBLIC_PUSH_CHANNEL_NAME || 'Quorvel Push',
  PUSH_CHANNEL_DESCRIPTION: process.env.EXPO_PUBLIC_PUSH_CHANNEL_DESCRIPTION || 'Quorvel default channel',
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID || '0000000000',
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL,
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  /** Accounts made with an e-mail address live on this domain. */
  MAIL_DOMAIN: process.env.EXPO_PUBLIC_MAIL_DOMAIN || 'example.com',
  /** The domains that most people have their address on, with commas between them. */
  PUBLIC_MAIL_DOMAINS:
    process.env.EXPO_PUBLIC_PUBLIC_MAIL_DOMAINS ||
    'naver.com,gmail.com,daum.net,hanmail.net,nate.com,outlook.com',
};

type Settings = { [Name in keyof typeof build]: string };

/** Paths follow an address, whether it was written with a "/" at its end or not. A blank one is none. */
const readAddress = ([name, value]: [string, string | undefined]) => {
  if (!/_(URL|GATEWAY)$/.test(name)) return [name, value];
  return [name, value ? value.replace(/\/+$/, '') : undefined];
};

function read(): Settings {
  const chosen = Object.fromEntries(
    Object.entries({ ...build, ...overrides }).map(readAddress),
  ) as typeof build;
  const { BACKEND_URL = 'http://localhost:4000' } = chosen;
  const local = (path: string) => `${BACKEND_URL}${path}`;
  const site = chosen.HOME_URL ?? local('/web');
  return {
    ...chosen,
    BACKEND_URL,
    API_URL: chosen.API_URL ?? BACKEND_URL,
    API_V3_URL: chosen.API_V3_URL ?? BACKEND_URL,
    API_V4_URL: chosen.API_V4_URL ?? BACKEND_URL,
    API_GATEWAY: chosen.API_GATEWAY ?? BACKEND_URL,
    AUTH_URL: chosen.AUTH_URL ?? local('/identitytoolkit.googleapis.com/v1'),
    AUTH_TOKEN_URL: chosen.AUTH_TOKEN_URL ?? local('/securetoken.googleapis.com/v1/token'),
    APPLE_REDIRECT_URL: chosen.APPLE_REDIRECT_URL ?? '',
    SHOP_URL: chosen.SHOP_URL ?? local('/shop'),
    PAYMENT_SCRIPT_URL: chosen.PAYMENT_SCRIPT_URL ?? chosen.SHOP_URL ?? local('/shop'),
    PAYMENT_PLUGIN_URL: chosen.PAYMENT_PLUGIN_URL ?? local('/shop'),
    WEBAPP_URL: chosen.WEBAPP_URL ?? local('/web'),
    CONTENT_URL: chosen.CONTENT_URL ?? local('/content'),
    STORAGE_URL: chosen.STORAGE_URL ?? local('/storage/{bucket}'),
    RECOMMENDATION_URL: chosen.RECOMMENDATION_URL ?? local('/partners/v0/reco-lite'),
    RECOMMENDATION_PRODUCTION_URL:
      chosen.RECOMMENDATION_PRODUCTION_URL ?? local('/partners/v1/recsys/reco-lite'),
    TRACKING_LINK_URL: chosen.TRACKING_LINK_URL ?? local('/partners/tracking-link/v2/apps/quorvel'),
    YOUTUBE_IMAGE_URL: chosen.YOUTUBE_IMAGE_URL ?? local('/content/youtube'),
    YOUTUBE_MOBILE_URL: chosen.YOUTUBE_MOBILE_URL ?? local('/video-site'),
    HOME_URL: site,
    FACEBOOK_URL: chosen.FACEBOOK_URL ?? site,
    INSTAGRAM_URL: chosen.INSTAGRAM_URL ?? site,
    BLOG_URL: chosen.BLOG_URL ?? site,
    PRICE_SEARCH_URL: chosen.PRICE_SEARCH_URL ?? local('/web/prices'),
    MESSENGER_CHANNEL_URL: chosen.MESSENGER_CHANNEL_URL ?? site,
    INSTAGRAM_PROFILES_URL: chosen.INSTAGRAM_PROFILES_URL ?? local('/web/sns/photos'),
    NAVER_BLOG_URL: chosen.NAVER_BLOG_URL ?? local('/web/sns/blog'),
    TIKTOK_URL: chosen.TIKTOK_URL ?? local('/web/sns/clips'),
    PUSH_CHANNEL_ID: chosen.PUSH_CHANNEL_ID || `${chosen.ANDROID_PACKAGE}.push`,
    TRACKER_URL: chosen.TRACKER_URL ?? BACKEND_URL,
    POSTCODE_URL: chosen.POSTCODE_URL ?? local('/postcode'),
    POSTCODE_SCRIPT_URL: chosen.POSTCODE_SCRIPT_URL ?? local('/postcode/loader.js'),
    PLAY_STORE_URL:
      chosen.PLAY_STORE_URL ?? `https://play.google.com/store/apps/details?id=${chosen.ANDROID_PACKAGE}`,
    APP_STORE_URL: chosen.APP_STORE_URL ?? `https://apps.apple.com/app/id${chosen.APP_STORE_ID}`,
  };
}

/** What differs from build to build. Nothing else in the app reads the build's environment. */
export const settings: Settings = read();
