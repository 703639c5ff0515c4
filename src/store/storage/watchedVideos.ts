import AsyncStorage from '@react-native-async-storage/async-storage';
import { removeData, retriveData } from '.';

const KEY = 'watchedVideos';
/** Who was signed in last. */
export const USER_KEY = 'userId';
const MAX_VIDEOS = 5000;
const DAY = 86_400_000;

interface Watched {
  tag: string;
  /** When the entry is forgotten, in milliseconds. */
  until: number;
}

// Read once; from then on the device only follows.
let videos: Promise<Map<string, Watched>> | undefined;

const load = () =>
  (videos ??= retriveData<[string, Watched][]>(KEY)
    .then((stored) => new Map(stored))
    // Damaged entries are no reason to remember nothing from now on.
    .catch(() => new Map()));

async function current() {
  const known = await load();
  for (const [id, { until }] of known) if (until <= Date.now()) known.delete(id);
  return known;
}

/** Nothing to open: the entries are read when they are first asked for. */
export function openDatabase(): void {}

/** The videos watched within a day. */
export const getVideos = async (): Promise<string[]> => [...(await current()).keys()];

/** Remembers a watched video; false when it is known already or can't be kept. */
export async function insertVideo(
  memId: string | number,
  movId: string | number,
  tag: string,
): Promise<boolean> {
  const id = `${memId}${movId}-${tag}`;
  const known = await current();
  if (known.has(id)) return false;
  known.set(id, { tag, until: Date.now() + DAY });
  try {
    await AsyncStorage.setItem(KEY, JSON.stringify([...known].slice(-MAX_VIDEOS)));
    return true;
  } catch {
    known.delete(id);
    return false;
  }
}

export async function deleteAll(): Promise<void> {
  videos = Promise.resolve(new Map());
  await removeData(KEY).catch(() => undefined);
}

/** Forgets what another person watched on this device. Says whether somebody else signed in. */
export async function saveUser(userId: number): Promise<boolean> {
  const last = await AsyncStorage.getItem(USER_KEY).catch(() => null);
  if (last === String(userId)) return false;
  await deleteAll();
  await AsyncStorage.setItem(USER_KEY, String(userId)).catch(() => undefined);
  return true;
}
