import { readGraphqlCall } from '../../backend/control/graphqlCall';

/** Most reads of the REST families are posts too: only the path tells a write. */
const REST_WRITE =
  /\/(add|addLike|delLike|apply|delete\w*|update\w*|upload\w*|save|question|help|leave|restart|request|verify|\w+-order|event-money|favorite)$|accounts:(signUp|sendOobCode|update|delete)/;
/** Posts to the shop that only ask what an order would cost. */
const SHOP_READ = /\/order-sheets\/\w+\/(price|coupons)$/;
/** The app sends these by the way, as often as their occasion comes. */
const BY_THE_WAY =
  /recent-products|mission\/apply|applyQuestAction|eventContentView|offRedDot|updateUserPushToken/;
/** May follow itself: the same request switches a wish on and off, and a failed matching gets a second try. */
const REPEATS = /\/profile\/wishes$|saveGoodsMatch/;
/** Set a whole value: after a lost answer the app sends the same press once more by itself, and nothing else. */
const WHOLE_VALUES =
  /\/(agree\/save|collect\/add|updatePhone|notification\/mark|tags\/update)$|blockUser|voteFeeds|renameFolder|updateFolderOrder|saveSkinType|updateUser(Collection|PersonalColor)/;

/** The name of the write, if the request is one. */
function nameOf(method: string, path: string, body: string) {
  if (method === 'GET') return undefined;
  if (path.endsWith('/graphql')) {
    return /"query":"\s*mutation/.test(body) ? readGraphqlCall(JSON.parse(body)).fields.join() : undefined;
  }
  const isWrite = path.startsWith('/shop/') ? !SHOP_READ.test(path) : REST_WRITE.test(path);
  return isWrite ? `${method} ${path}` : undefined;
}

/** What is made anew for each sending: times, random names, the border of a form. */
const withoutStamps = (body: string) => body.replaceAll(/\d{13}|[\da-f-]{32,36}|FormBoundary\w+/g, '');

/**
 * Finds writes that come again while the first is unanswered, or although nobody has pressed anything since.
 */
export class Writes {
  private sent = new Map<string, { touch: number; isOpen: boolean; press: string | null }>();
  private touch = 0;

  constructor(private report: (fault: string) => void) {}

  /** The person did something: what follows may be their wish. */
  touched = () => void (this.touch += 1);
  forget = () => this.sent.clear();

  isAnyOpen = () => [...this.sent.values()].some(({ isOpen }) => isOpen);

  /** Gives nothing for a read. */
  begin({ method, headers }: Request, { pathname, search }: URL, body: string) {
    const name = nameOf(method, pathname, body);
    if (!name || BY_THE_WAY.test(name)) return undefined;

    const key = name + search + withoutStamps(body);
    const before = this.sent.get(key);
    const press = headers.get('Idempotency-Key');
    const isSamePress = press !== null && press === before?.press;
    if (isSamePress && (before?.touch !== this.touch || WHOLE_VALUES.test(name))) return undefined;
    if (before?.isOpen) this.report(`sent twice, before its answer: ${name}`);
    else if (before?.touch === this.touch && !REPEATS.test(name)) this.report(`sent again, unasked: ${name}`);

    const write = { touch: this.touch, isOpen: true, press };
    this.sent.set(key, write);
    return { name, end: () => void (write.isOpen = false) };
  }
}
