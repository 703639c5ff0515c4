import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useBackHandler } from '@/components/Animation';
import { useAfter } from '@/store/hooks/timing';
import { t } from '@/store/texts';
import { bottomSpace, unit2x } from '@/theme';
import { BlueHeader, look } from '../parts';
import type { MatchingCosmetic } from './matching';
import { Scanner } from './Scanner';

interface PathProps {
  cosmetics: MatchingCosmetic;
  /** Whether the cosmetic has a discount is known. */
  isReady: boolean;
  onClickAnswer: () => void;
}

/** For people whose skin type is known: a short wait that leads only onwards. */
export function AlreadySkinMatchedUserPath({ cosmetics, isReady, onClickAnswer }: PathProps) {
  const isFocused = useIsFocused();
  useAfter(1500, onClickAnswer, isReady && isFocused);
  useBackHandler(() => true, isFocused);
  return (
    <View style={look.bluePage}>
      <BlueHeader />
      <View style={styles.body}>
        <Text role="heading" style={look.whiteHeadline}>
          {t('cosmeticMatching/going')}
        </Text>
        <Text style={[look.whiteText, styles.text]}>{t('cosmeticMatching/going/content')}</Text>
        <Scanner cosmetic={cosmetics} size={240} radius={20} />
        <View style={styles.foot} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'flex-end' },
  text: { marginTop: unit2x(10), marginBottom: unit2x(38) },
  foot: { height: unit2x(260) + bottomSpace, flexShrink: 1 },
});
