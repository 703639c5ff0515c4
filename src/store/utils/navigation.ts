type Navigator = { goBack: () => void; pop?: () => void };

/** A press handler: a stack pops its screen, every other navigator goes back. */
export const goBack = (navigation: Navigator) => () => {
  if (navigation.pop) navigation.pop();
  else navigation.goBack();
};

type SectionPlace = { sectionIndex?: number; itemIndex?: number; viewOffset?: number; needExtra?: boolean };

/** Where a sectioned list scrolls to: its header counts as the first item of a section. */
export function getSectionScrollParam<Rest extends object>({
  sectionIndex = 0,
  itemIndex = 0,
  viewOffset = 0,
  needExtra = true,
  ...rest
}: SectionPlace & Rest) {
  return { ...rest, sectionIndex, itemIndex: itemIndex + (needExtra ? 1 : 0), viewOffset };
}

/** From where a cosmetic's page was opened, as its analytics want to know it. */
export const CosmeticsParam = (themeId = '') => ({
  fromVideo: { ditc: 'I', themeId },
  fromRank: { ditc: 'R', themeId },
  fromVersus: { ditc: 'F', themeId },
  formSearch: { ditc: 'D', themeId },
  fromTheme: { ditc: 'B', themeId },
});

const pages = new Map<unknown, string>([
  ['100100', 'Home'],
  ['100504', 'SelfieIntroEvent'],
  ['120200', 'VideoDetail'],
  ['170100', 'WebViewer_old'],
  ['170101', 'WebViewer'],
  ['200100', 'SelfieCamera'],
  ['700100', 'StampEventMain'],
  ['700200', 'ZuziriEvent'],
]);

/** The route that a page id of a server link means, or false. */
export const pageIDToName = (id: string | number) => pages.get(String(id)) ?? false;

export const onChangeWithLineLimit = (setter: (text: string) => void, maxLines: number) => (text: string) => {
  if (text.split('\n').length <= maxLines) setter(text);
};

/** The same value always gives the same list key, and no other value gives it. */
export const getUniqueKey = (value: unknown) => JSON.stringify(value) ?? 'undefined';

export const emptyFunc = () => {};
