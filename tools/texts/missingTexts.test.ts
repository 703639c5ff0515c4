import { missingTexts } from './missingTexts';

const texts = { ok: '확인', 'rank/title': '랭킹', 'login/kakao': '카카오' };

test('a key counts as used wherever it may be looked up', () => {
  const screen = `
    // t('rank/old') is gone
    import { RankList } from './rank/list';
    const headers = { accept: 'image/png' };
    t('ok'); t('later'); t(isNew ? 'rank/new' : 'rank/title');
    t(\`login/\${provider}\`); t(\`signUp/\${step}\`);
    <Header title="rank/subtitle" link="other/path" />`;

  expect(missingTexts([{ path: 'Rank.tsx', text: screen }], texts)).toEqual([
    'Rank.tsx: later',
    'Rank.tsx: rank/new',
    'Rank.tsx: rank/subtitle',
    'Rank.tsx: signUp/…',
  ]);
});
