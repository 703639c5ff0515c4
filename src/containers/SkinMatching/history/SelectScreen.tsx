import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { CheckBox } from '@/components/Form/CheckBox';
import { Page, Waiting } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { useSkinMatchingHistory } from '@/entities/skinType/history';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { uniqueBy } from '@/store/utils/lists';
import { c, color, font, layout, unit2x } from '@/theme';
import { keepChosenSkinType } from '../model/keep';
import { Empty, SkinMatch } from './SkinMatch';

/** Which of the skin types that the tests have found is the person's own. */
export default function SkinMatchingSelect({ route }: ScreenProps<'SkinMatchingSelect'>) {
  const navigation = useNavigation();
  const given = route.params?.histories;
  const { histories = given, mySkinMatch, hasFailed, reload } = useSkinMatchingHistory({ enabled: !given });
  const types = uniqueBy(histories ?? [], ({ skinTypeNo }) => skinTypeNo);
  const [pressed, setPressed] = useState<number>();
  const chosen = types.length === 1 ? types[0]?.skinTypeNo : pressed;

  const complete = useSingleRunCallback(async () => {
    if (chosen !== undefined && chosen !== mySkinMatch?.skinTypeNo)
      await keepChosenSkinType(chosen, 'SkinMatchSelect');
    if (navigation.isFocused()) navigation.goBack();
  });
  const button = (
    <Pressable
      role="button"
      disabled={chosen === undefined}
      hitSlop={layout.hitSlop}
      onPress={() => void complete()}
    >
      <Text style={[font.baseM30, chosen === undefined ? c.gray6 : c.blue1]}>{t('complete')}</Text>
    </Pressable>
  );

  return (
    <Page title={t('skinMatching/select/title')} buttons={[button]}>
      {!histories && <Waiting error={hasFailed} onRetry={reload} />}
      {histories?.length === 0 && <Empty />}
      {types.length > 0 && (
        <ScrollView>
          <Text style={styles.desc}>{t('skinMatching/select/desc')}</Text>
          {types.map(({ skinTypeNo, skinConcern }) => (
            <Pressable
              key={skinTypeNo}
              role="radio"
              aria-checked={skinTypeNo === chosen}
              style={styles.row}
              onPress={() => setPressed(skinTypeNo === chosen ? undefined : skinTypeNo)}
            >
              <CheckBox selected={skinTypeNo === chosen} />
              <SkinMatch skinTypeNo={skinTypeNo} skinConcern={skinConcern} />
            </Pressable>
          ))}
        </ScrollView>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  desc: { ...font.baseR28, margin: unit2x(15), color: color.gray_700 },
  row: { ...layout.flexRow, gap: unit2x(12), paddingHorizontal: unit2x(15), paddingVertical: unit2x(10) },
});
