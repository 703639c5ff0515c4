/*
 * Draws the entrance of the skin test: a heading, a looping carousel and the buttons below it. It
 * keeps no state of its own and passes both presses on to its parent, which decides what they lead
 * to.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { Carousel } from '@/components/Carousel';
import { Button } from '@/components/HomeBlock/Button';
import { Page } from '@/components/Page';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { bg, bottomSpace, c, color, font, layout, unit2x } from '@/theme';
import { getImage } from '@/theme/images';

/**
 * Indexes 0 to 7 give skinIntro_00 to skinIntro_07. The 0 in the name is fixed, so an index of 10
 * would give skinIntro_010.
 */
const pictures = Array.from({ length: 8 }, (_, index) => getImage(`skinIntro_0${index}`));
const parallax = { type: 'parallax', offset: unit2x(135), scale: 1.04, adjacentScale: 0.87 } as const;
/**
 * A move of 500 ms ends well within the autoplay interval of 1200 ms.
 */
const moving = { type: 'timing', duration: 500, easing: Easing.inOut(Easing.cubic) } as const;

export function SkinMatchingEntrance({
  onPressHistory,
  onPressStart,
}: Record<'onPressHistory' | 'onPressStart', () => void>) {
  // Goes by the kept skin type, not by the list of tests, and a type number of 0 counts as a
  // result too.
  const hasResult = useKeptSkinType() !== undefined;
  // Both hooks run even when the history button is not drawn, since hooks must be called in the
  // same order on every render. The debounce keeps a quick double tap from opening a screen twice.
  const [openHistory, start] = [useDebouncedPress(onPressHistory), useDebouncedPress(onPressStart)];
  return (
    <Page showHeaderBottom={false}>
      <View style={styles.middle}>
        <Text role="heading" style={styles.heading}>
          <Text style={c.primary_skyblue}>{t('skin')}</Text>
          {t('matching')}
        </Text>
        <Text style={styles.promise}>{t('skinmatching/intro/heading2')}</Text>
        <Carousel
          loop
          data={pictures}
          width={unit2x(360)}
          height={unit2x(330)}
          autoplayInterval={1200}
          layout={parallax}
          animation={moving}
          renderItem={({ item }) => (
            <View style={styles.middle}>
              <Image source={item} style={styles.picture} />
            </View>
          )}
        />
      </View>
      <View style={styles.buttons}>
        {hasResult && (
          <Button round containerStyle={styles.button} textStyle={font.baseM32} onPress={openHistory}>
            {t('skinMatching/introduction/history')}
          </Button>
        )}
        <Button
          fill
          round
          containerStyle={[styles.button, bg.primary_skyblue]}
          textStyle={font.baseB32}
          onPress={start}
        >
          {t('start')}
        </Button>
      </View>
    </Page>
  );
}

/**
 * Each button has flex: 1, so two of them share the row evenly and the start button alone fills
 * it. bottomSpace is added to the padding to keep them clear of the screen's lower edge.
 */
const styles = StyleSheet.create({
  middle: { ...layout.center, flex: 1 },
  heading: { ...font.baseB60, color: color.gray_900 },
  promise: {
    ...font.baseR32,
    lineHeight: unit2x(24),
    marginTop: unit2x(8),
    marginBottom: unit2x(28),
    color: color.gray_700,
    textAlign: 'center',
  },
  picture: { width: unit2x(220), height: unit2x(300) },
  buttons: {
    flexDirection: 'row',
    gap: unit2x(8),
    padding: unit2x(20),
    paddingBottom: unit2x(36) + bottomSpace,
  },
  button: { flex: 1, height: unit2x(52) },
});
