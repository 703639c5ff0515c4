import type { PushAgreement } from '@/api/endpoints/profile';
import { loadAgree, saveAgree } from '@/api/rest/profile';
import { getUserId } from '@/store/session';

/** In the order in which they are saved. */
const fields = {
  service: 'agreeYn',
  marketing: 'adAgreeYn',
  follow: 'followYn',
  event: 'eventYn',
  contents: 'contentsYn',
} satisfies Record<string, keyof PushAgreement>;

export type ConsentKey = keyof typeof fields;
export type Consents = Record<ConsentKey, boolean>;

const keys = Object.keys(fields) as ConsentKey[];

const SAVE_DELAY = 1000;

/** What was switched, until the server has answered it. It outlives the screen. */
let unsaved: Partial<Consents> | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
/** The server keeps what comes last, so one request waits for the other. */
let saving = Promise.resolve();

export async function fetchNotification(): Promise<Consents> {
  const waiting = unsaved;
  const { response } = await loadAgree();
  if (!response) throw new Error('The consents are missing');
  const stored = Object.fromEntries(keys.map((key) => [key, response[fields[key]] === 'Y'])) as Consents;
  return { ...stored, ...waiting };
}

/**
 * Changes that follow each other within a second go in one request, with the others as the server has them. Only the
 * newest change hears its answer.
 */
export function saveSoon(change: Partial<Consents>, onAnswer: (isSaved: boolean) => void) {
  const userId = getUserId();
  const changes = { ...unsaved, ...change };
  unsaved = changes;
  clearTimeout(timer);
  async function save() {
    if (unsaved !== changes) return;
    const isSaved = await fetchNotification()
      .then((consents) =>
        saveAgree(
          userId,
          keys.map((key) => consents[key]),
        ),
      )
      .catch(() => false);
    if (unsaved !== changes) return;
    unsaved = undefined;
    onAnswer(isSaved);
  }
  timer = setTimeout(() => (saving = saving.then(save)), SAVE_DELAY);
}
