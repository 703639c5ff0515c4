import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAfter } from '@/store/hooks/timing';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { t } from '@/store/texts';
import { bottomSpace, unit2x } from '@/theme';
import { FROM_LINK } from '../params';
import { BlueHeader, Button, look } from '../parts';
import type { MatchingCosmetic } from './matching';
import { Scanner } from './Scanner';

interface PathProps {
  cosmetics: MatchingCosmetic;
  /** Whether the cosmetic has a discount is known. */
  isReady: boolean;
  onClickAnswer: () => void;
}

/** So long a matching may hold people. Whoever waits longer may leave. */
const SHORT_WAIT = 6000;

/** For people whose skin type is known: a short wait that leads only onwards, once it has begun. */
export function AlreadySkinMatchedUserPath({ cosmetics, isReady, onClickAnswer }: PathProps) {
  const isFocused = useIsFocused();
  // A matching is kept, so a link only offers it.
  const [hasBegun, setBegun] = useState(cosmetics.type !== FROM_LINK);
  useAfter(1500, onClickAnswer, hasBegun && isReady && isFocused);
  const [isLong, setLong] = useState(false);
  useAfter(SHORT_WAIT, () => setLong(true), hasBegun);
  useLeaveGuard(false, { isSending: hasBegun, isSlow: isLong });
  return (
    <View style={look.bluePage}>
      <BlueHeader hasWayBack={!hasBegun || isLong} />
      <View style={styles.body}>
        <Text role="heading" style={look.whiteHeadline}>
          {t(hasBegun ? 'cosmeticMatching/going' : 'cosmeticMatching/offer')}
        </Text>
        <Text style={[look.whiteText, styles.text]}>{hasBegun && t('cosmeticMatching/going/content')}</Text>
        <Scanner cosmetic={cosmetics} size={240} radius={20} />
        <View style={styles.foot}>
          {!hasBegun && (
            <Button title={t('cosmeticMatching/begin')} onPress={() => setBegun(true)} style={styles.begin} />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'flex-end' },
  text: { marginTop: unit2x(10), marginBottom: unit2x(38) },
  begin: { width: unit2x(240) },
  foot: { alignItems: 'center', paddingTop: unit2x(30), height: unit2x(260) + bottomSpace, flexShrink: 1 },
});
