/*
 * Lists the skin types as a radio group in which one can be chosen, and reports the choice to the
 * flow while the page is in front.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { unit2x } from '@/theme';
import type { SignUpOptionItem } from '../model/options';
import type { StepPlace } from '../parts/motion';
import { SkinTypeItem } from '../parts/OptionItem';
import { PageContainer } from '../parts/PageContainer';
import { useReport } from './useReport';
import { useSelection } from './useSelection';

interface SkinTypesProps extends StepPlace {
  skinTypeList: readonly SignUpOptionItem[];
  onSelectSkinTypes: (chosen: readonly SignUpOptionItem[]) => void;
}

export function SkinTypes({ skinTypeList, onSelectSkinTypes, ...place }: SkinTypesProps) {
  // Uses replace, not press: another item takes the place of the chosen one at once, and a second
  // press on the chosen item keeps it. With press and a limit of 1, the old choice would have to
  // be removed first.
  const { selected, isSelected, replace } = useSelection<SignUpOptionItem>(1);
  useReport(selected, place.isFocused, onSelectSkinTypes);
  return (
    <PageContainer {...place}>
      <ScrollView role="radiogroup" showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {skinTypeList.map((item) => (
          <SkinTypeItem
            key={item.id}
            item={item}
            isSelected={isSelected(item)}
            onClick={() => replace(item)}
          />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ list: { alignItems: 'center', gap: unit2x(10) } });
