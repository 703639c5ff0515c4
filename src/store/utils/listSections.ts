export const indexKeyExtractor = (_item: unknown, index: number) => String(index);

// Sections drawn as one flat list, in which each item is still keyed and drawn by its own section.

interface Section<Item, Drawn> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (info: { item: Item; index: number }) => Drawn;
}

type Entry<Item, Drawn> = { item: Item; section: Section<Item, Drawn> };

export const convertFromSectionsToFlatListData = <Item, Drawn>(sections: readonly Section<Item, Drawn>[]) =>
  sections.flatMap((section) => section.data.map((item): Entry<Item, Drawn> => ({ item, section })));

export const keyExtractorForConvertedSections = <Item, Drawn>({ item, section }: Entry<Item, Drawn>) =>
  section.keyExtractor(item);

export const renderConvertedSections = <Item, Drawn>(info: { item: Entry<Item, Drawn>; index: number }) =>
  info.item.section.renderItem({ ...info, item: info.item.item });
