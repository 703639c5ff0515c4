/*
 * Draws the two questions that allow several answers, skin concerns and favourite colours, with
 * one shared grid. The exported components only translate their own prop names and pick the item
 * to draw. Each use of the grid has its own selection, which it reports to the flow while its page
 * is in front.
 */
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { unit2x } from '@/theme';
import type { SignUpOptionItem } from '../model/options';
import type { StepPlace } from '../parts/motion';
import { FavoriteColorItem, SkinConcernItem, type OptionItemProps } from '../parts/OptionItem';
import { PageContainer } from '../parts/PageContainer';
import { useReport } from './useReport';
import { useSelection } from './useSelection';

/**
 * With three chosen, a press on a fourth leaves the selection as it was, and one on a chosen item
 * makes room again.
 */
const LIMIT = 3;

type Options = readonly SignUpOptionItem[];
type OnSelect = (chosen: Options) => void;

/**
 * Item is passed as a component, so the grid needs to know nothing of how a concern differs from a
 * colour.
 */
interface OptionGridProps extends StepPlace {
  items: Options;
  Item: ComponentType<OptionItemProps>;
  onSelect: OnSelect;
}

/** Up to three of several, in two columns. */
function OptionGrid({ items, Item, onSelect, ...place }: OptionGridProps) {
  const { selected, isSelected, press } = useSelection<SignUpOptionItem>(LIMIT);
  // A refused press keeps the same array, so nothing is reported for it.
  useReport(selected, place.isFocused, onSelect);
  return (
    <PageContainer {...place}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
        {items.map((item) => (
          <Item key={item.id} item={item} isSelected={isSelected(item)} onClick={() => press(item)} />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

type SkinConcernsProps = StepPlace & { skinConcernList: Options; onSelectSkinConcerns: OnSelect };

export const SkinConcerns = ({ skinConcernList, onSelectSkinConcerns, ...place }: SkinConcernsProps) => (
  <OptionGrid {...place} items={skinConcernList} Item={SkinConcernItem} onSelect={onSelectSkinConcerns} />
);

type FavoriteColorsProps = StepPlace & { favoriteColorList: Options; onSelectFavoriteColors: OnSelect };

export const FavoriteColors = ({
  favoriteColorList,
  onSelectFavoriteColors,
  ...place
}: FavoriteColorsProps) => (
  <OptionGrid
    {...place}
    items={favoriteColorList}
    Item={FavoriteColorItem}
    onSelect={onSelectFavoriteColors}
  />
);

/**
 * Two half-width items of 157 and the gap of 10 make 324, the width of a full-row item; a wider
 * gap could break the two columns.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(10), paddingHorizontal: unit2x(18) },
});
