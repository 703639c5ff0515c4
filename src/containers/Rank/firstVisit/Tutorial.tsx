/*
 * Lays a dark layer with one of two hints over the whole screen. The stored record decides whether
 * it shows and which hint it holds: new users get the picture of the tabs, others the one of the
 * Pick. A tap writes to the record through handleRankStorage, and the render that follows returns
 * null, so no state is needed here.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Portal } from '@/components/Portal';
import type { RankConditions } from '@/store/storage/rankConditions';
import { t } from '@/store/texts';
import { getHeaderHeight } from '@/store/utils/platform';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { HandleRankStorage } from './useRankStorage';

interface TutorialProps {
  /**
   * An empty record counts as a first visit of someone who isn't new. Mount this only when
   * useRankStorage reports isInit, or the layer may flash up before the record is read.
   */
  rankStorage: RankConditions;
  handleRankStorage: HandleRankStorage;
}

/** Points at the tabs of the rankings on the first visit, until it is tapped away. */
export function Tutorial({ rankStorage: { isShowTutorial, isNewUser }, handleRankStorage }: TutorialProps) {
  const isFocused = useIsFocused();
  // The flag is true once the tutorial has been shown, so true hides it. The focus matters because
  // a portal draws outside the screen's own views and could otherwise stay on top of the next
  // screen.
  if (isShowTutorial || !isFocused) return null;
  // The whole layer is the button, and the cross is only a picture on it. The handler merges its
  // part into the record, so the other hints keep their state.
  return (
    <Portal isModal>
      <Pressable
        role="button"
        onPress={() => handleRankStorage({ isShowTutorial: true })}
        style={styles.layer}
      >
        {isNewUser ? (
          <View style={styles.column}>
            <Image source={images.rankTutorial_1} style={styles.tabs} />
            <Text style={[styles.message, styles.centred]}>{t('rank/tutorial/message')}</Text>
          </View>
        ) : (
          <View style={styles.row}>
            <Image source={images.rankTutorial_2} style={styles.pick} />
            <Text style={styles.message}>{t('rank/tutorial/message/pick')}</Text>
          </View>
        )}
        <View style={styles.close}>
          <Image source={images.closeCircle} style={styles.cross} />
          <Text style={[styles.message, styles.centred]}>{t('rank/tutorial/close')}</Text>
        </View>
      </Pressable>
    </Portal>
  );
}

/**
 * The message may shrink, so it wraps beside the picture instead of running off the screen. The
 * closing hint is absolute and stays 100 from the bottom, whichever hint is above it.
 */
const styles = StyleSheet.create({
  // What it shows stands where the tabs below it are.
  layer: {
    ...StyleSheet.absoluteFill,
    paddingTop: getHeaderHeight() + unit2x(13),
    backgroundColor: 'rgba(0, 0, 0, 0.88)',
  },
  column: { alignItems: 'center', rowGap: unit2x(20) },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(15) },
  tabs: { width: unit2x(340), height: unit2x(94), marginHorizontal: unit2x(10) },
  pick: { width: unit2x(75), height: unit2x(94), marginHorizontal: unit2x(10) },
  message: { ...font.baseB30, flexShrink: 1, lineHeight: unit2x(22), color: color.white },
  centred: { textAlign: 'center' },
  close: {
    position: 'absolute',
    bottom: unit2x(100),
    alignSelf: 'center',
    alignItems: 'center',
    rowGap: unit2x(10),
  },
  cross: { width: unit2x(40), height: unit2x(40) },
});
