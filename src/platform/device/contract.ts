import type { AppStateName } from '../appState/contract';
import type { CameraScene } from '../camera/contract';
import type { Contact } from '../contacts/contract';
import type { EmbeddedVideoOrders } from '../embeddedVideo/contract';
import type { SdkFailures } from '../makeupSdk/layer/contract';
import type { Permission, PermissionStatus } from '../permissions/contract';
import type { PushData } from '../push/contract';

/**
 * What a hand does to a phone, for the browser: `window.device` in builds for development and tests.
 * Each room of the app adds its own part with `registerDevice`.
 */
export interface Device {
  /** Opens a screen by its route name, on top of the present one. A tab comes to the front instead. */
  open: (route: string, params?: object) => void;
  /** The route name of the screen that shows now. */
  screen: () => string | undefined;
  /** Presses the hardware back key. As on a phone, an open keyboard or dialog goes first. */
  back: () => void;
  /**
   * Follows a link from outside the app: "vellumix://…" as a share link, "https://…" as a dynamic link.
   * A closed app starts with it.
   */
  link: (url: string) => void;
  /**
   * Delivers a push message. `payload` is its data, with `title` and `message` for what people read.
   * With `tap` the person opens it, which brings the app to the front or starts it.
   */
  push: (payload: PushData, options?: { tap?: boolean }) => void;
  /** Puts the app into the background and back to the front. */
  appState: (state: Extract<AppStateName, 'active' | 'background'>) => void;
  /** Closes the app, as by swiping it away. The next link, push or press on the closed page starts it. */
  close: () => void;
  /** Settles a permission as if the person had answered; "denied" makes the app ask again. */
  permission: (name: Permission, answer: PermissionStatus) => void;
  /** Lets the next reads of the photo library fail, or empties it. */
  photoLibrary: (state: { failures?: number; empty?: boolean }) => void;
  /** Changes what stands in front of the camera, or breaks it. */
  camera: (scene: Partial<CameraScene>) => void;
  /** Lets the next tries of the face and make-up SDK fail, such as `{ init: 4 }`. */
  failMakeupSdk: (failures: SdkFailures) => void;
  /** What the make-up camera has on the lips: the code of a personal colour, and the colour. */
  lipShade: () => { name: string; color: string } | undefined;
  /** Puts another address book in place of the sample one. */
  contacts: (book: Contact[]) => void;
  /** Presses a volume key. */
  volumeKey: (key: 'up' | 'down') => void;
  /** Whether the app keeps the screen from dimming. */
  isKeptAwake: () => boolean;
  /** Steers the videos of the video site, which stand-ins play in a browser. There since the first of them. */
  embeddedVideo: (orders: EmbeddedVideoOrders) => void;
  /** The text that a translation key shows. */
  text: (key: string, values?: object) => string;
  /** Signs in as a sample account, past the form. In place of somebody else, the app starts anew. */
  signIn: (email: string) => Promise<'done' | 'restarts'>;
  /** Signs out, after which the app starts anew. */
  signOut: () => Promise<void>;
  /**
   * Lays build settings and flags over the build, such as `{ STAGE: 'staging' }`. Read at the next
   * start; `null` gives a setting back to the build.
   */
  settings: (values: Record<string, string | null>) => void;
}

/** Adds functions to `window.device`. Does nothing on a phone and in production builds. */
export type RegisterDevice = (part: Partial<Device>) => void;
