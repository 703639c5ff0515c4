import { addTexts } from '@/store/texts';

/** The texts of every screen family; a family adds its own here with its first screen. */
const families: Record<string, string>[] = [];

for (const texts of families) addTexts(texts);
