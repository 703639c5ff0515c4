/*
 * Tests missingTexts() first on a made-up screen with the various ways to name a key, then on the
 * sources of src/ against the app's own table. The import of @/app/texts is there for its effect
 * alone, as nothing is taken from it by name.
 */
import { readdirSync, readFileSync } from 'node:fs';
import '@/app/texts';
import i18n from '@/store/texts';
import { missingTexts } from './missingTexts';

test('a key counts as used wherever it may be looked up', () => {
  const texts = { ok: '확인', 'rank/title': '랭킹', 'login/kakao': '카카오' };
  const screen = `
    // t('rank/old') is gone
    import { RankList } from './rank/list';
    const headers = { accept: 'image/png' };
    t('ok'); t('later'); t(isNew ? 'rank/new' : 'rank/title');
    t(\`login/\${provider}\`); t(\`signUp/\${step}\`);
    <Header title="rank/subtitle" link="other/path" />`;

  // Looked-up keys come first, then other literals, then the starts of built keys, whatever their
  // order on the screen. login/ passes because login/kakao begins with it, and other/path because
  // no key of the table begins with other/.
  expect(missingTexts([{ path: 'Rank.tsx', text: screen }], texts)).toEqual([
    'Rank.tsx: later',
    'Rank.tsx: rank/new',
    'Rank.tsx: rank/subtitle',
    'Rank.tsx: signUp/…',
  ]);
});

test('every key that the app uses has a text', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
    // Folder names of the content network look like keys.
    .filter((name) => /(?<!\.test)\.tsx?$/.test(name) && !name.startsWith('store/urls/'))
    .map((name) => ({ path: `src/${name}`, text: readFileSync(`src/${name}`, 'utf8') }));
  const texts = i18n.getResourceBundle('ko', 'global') as Record<string, string>;
  expect(missingTexts(files, texts)).toEqual([]);
});
