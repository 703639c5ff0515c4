import { storage } from '../../storage';
import type { CatalogueEntry } from './contract';
import { isOrderedToFail, requireLibrary } from './library';

/** The part of a catalogue that is installed on this phone. Its source is packed with the app. */
export function createShelf<Entry extends CatalogueEntry>(kind: 'skus' | 'looks', offered: Entry[]) {
  const key = `makeupSdk.${kind}`;
  const guids = async () => (await storage.getItem(key))?.split(' ') ?? [];

  async function installed() {
    const held = await guids();
    return offered.filter(({ guid }) => held.includes(guid));
  }

  return {
    installed,
    needsUpdate: async () => {
      requireLibrary();
      if (isOrderedToFail(kind)) throw new Error(`The ${kind} could not be checked`);
      return (await installed()).length < offered.length;
    },
    /** `onProgress` is told the fraction that is done. */
    async install(wanted: string[], onProgress: (progress: number) => void) {
      requireLibrary();
      const held = new Set(await guids());
      for (const [index, guid] of wanted.entries()) {
        await storage.setItem(key, [...held.add(guid)].join(' '));
        onProgress((index + 1) / wanted.length);
      }
    },
    clear: () => void storage.removeItem(key),
  };
}
