import { collect, type Properties } from '../analytics/collector';
import { links } from '../links';

let userId: string | undefined;
let listener: ((url: string) => void) | undefined;
let early: string | undefined;

// A link may arrive, or have launched the app, long before somebody is signed in to follow it.
function receive(url: string | null) {
  if (url && listener) listener(url);
  else early = url ?? early;
}
links.onSchemeLink(receive);
void links.launchUrl().then(receive);

const send = (name: string, properties: Properties = {}) =>
  collect('attribution', { name, properties, userId });

/** Tells which link brought a person, and what they did afterwards. */
export const attribution = {
  setUserId(id: string) {
    userId = id;
  },
  /** Receives the deep link behind every opened link, also behind the one that launched the app. */
  onDeepLink(follow: (url: string) => void) {
    listener = follow;
    if (early) follow(early);
    early = undefined;
  },
  signIn: (user: Properties) => send('signIn', user),
  signUp: (user: Properties) => send('signUp', user),
  viewHome: (options: Properties) => send('viewHome', options),
  purchase: (order: {
    transactionId: string;
    inAppPurchased: boolean;
    currency: string;
    totalValue: number;
  }) => send('purchase', order),
  event: send,
};
