export interface Efficacy {
  efficacyName: string;
  /** The background of its chip. */
  color: string;
}

/** Efficacy codes of the servers. */
export const efficacyDict: Readonly<Record<number, Efficacy>> = {
  1: { efficacyName: '보습', color: '#dff3ff' },
  2: { efficacyName: '진정', color: '#e2f5e4' },
  3: { efficacyName: '미백', color: '#fff6d6' },
  4: { efficacyName: '주름개선', color: '#ece4fb' },
  5: { efficacyName: '탄력', color: '#ffe3ec' },
  6: { efficacyName: '모공', color: '#e4ebfb' },
  7: { efficacyName: '피지조절', color: '#def5f1' },
  8: { efficacyName: '트러블', color: '#ffe7df' },
  9: { efficacyName: '각질제거', color: '#f6ecdd' },
  10: { efficacyName: '피부장벽', color: '#e8f0d8' },
  11: { efficacyName: '자외선차단', color: '#ffecc9' },
  12: { efficacyName: '피부컨디셔닝', color: '#eeeef2' },
};

export const matchingEfficacy = efficacyDict;

/** The chip's background by the efficacy's name; a name without one gets no chip. */
export const colorOfEfficacyName: Readonly<Record<string, string>> = Object.fromEntries(
  Object.values(efficacyDict).map(({ efficacyName, color }) => [efficacyName, color]),
);

/** The efficacy tags of a cosmetic in the order of their rank, or null when it has none. */
export function getCosmeticEfficacyInfo(codes: readonly number[] | null | undefined): Efficacy[] | null {
  const tags = (codes ?? []).flatMap((code) => efficacyDict[code] ?? []);
  return tags.length ? tags : null;
}

/** Names come joined by commas, some with a code in Latin letters and digits around them. */
export const toEfficacyChips = (names: string, count: number) =>
  names
    .split(',')
    .map((part) => part.replace(/\w/g, ''))
    .flatMap((name) => (colorOfEfficacyName[name] ? { name, color: colorOfEfficacyName[name] } : []))
    .slice(0, count);
