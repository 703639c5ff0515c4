import type { Page } from '@playwright/test';
import type { World } from '../../../../backend/world';
import type { Person } from '../../../../backend/world/people';
import type { Backend, people, Phone } from '../../fixture';

type Routes = ReactNavigation.RootParamList;

/** The sample world, and whoever holds the phone. For a visitor `me` is the long-time member. */
export type Sample = { world: World; me: Person };
export type Hands = Sample & { phone: Phone; page: Page; backend: Backend };

interface Circumstances {
  /** Tells rows of one route apart. */
  name?: string;
  /** The long-time member, if nobody is named. */
  as?: keyof typeof people | 'visitor';
  /** Build settings, such as `{ STAGE: 'staging' }`. */
  settings?: Record<string, string>;
  /** What the device has stored from earlier visits. */
  storage?: Record<string, unknown>;
  /** Before the screen opens: grant a permission, change the world, add a rule. */
  before?: (hands: Hands) => unknown;
  /** Once the screen stands: press something. Left out where requests are refused. */
  step?: (hands: Hands) => Promise<unknown>;
  /** The screen shows a spinner for good, by design. */
  keepsWaiting?: boolean;
  /** The screen prints a value such as "null", by design. */
  printsValues?: boolean;
  /** The screen offers to try again, by design. */
  offersRetry?: boolean;
  /** The screen leads only onwards, by design. */
  hasNoWayBack?: boolean;
}

/** One screen to look at. Functions among its parameters arrive as functions that do nothing. */
export type Row = {
  [Name in keyof Routes]-?: Circumstances & {
    route: Name;
    params?: Routes[Name] | ((sample: Hands) => Routes[Name]);
  };
}[keyof Routes];

export const titleOf = ({ route, name }: Row) => (name ? `${route} ${name}` : route);
