/*
 * Draws options as a wrapping grid of checkboxes: useSelection keeps the picks, and useReport
 * hands them to the parent together with the focus of the page.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { unit2x } from '@/theme';
import type { SignUpOptionItem } from '../model/options';
import type { StepPlace } from '../parts/motion';
import { OptionItem } from '../parts/OptionItem';
import { PageContainer } from '../parts/PageContainer';
import { useReport } from './useReport';
import { useSelection } from './useSelection';

const LIMIT = 3;

interface OptionGridProps extends StepPlace {
  items: readonly SignUpOptionItem[];
  onSelect: (chosen: readonly SignUpOptionItem[]) => void;
}

/** Up to three of several, in two columns. */
function OptionGrid({ items, onSelect, ...place }: OptionGridProps) {
  const { selected, isSelected, press } = useSelection<SignUpOptionItem>(LIMIT);
  useReport(selected, place.isFocused, onSelect);
  return (
    <PageContainer {...place}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
        {items.map((item) => (
          <OptionItem
            key={item.id}
            role="checkbox"
            width={157}
            item={item}
            isSelected={isSelected(item)}
            onPress={() => press(item)}
          />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

/**
 * One component under two names: both questions share layout and limit, but each place where it is
 * rendered keeps its own picks.
 */
export const SkinConcerns = OptionGrid;
export const FavoriteColors = OptionGrid;

/**
 * Two items of 157, the gap of 10 and 18 on either side add up to 360 units; wider items would no
 * longer fit in pairs at that width.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(10), paddingHorizontal: unit2x(18) },
});
