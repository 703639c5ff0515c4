/*
 * Asks people how to go on when no skin type is kept. The board first shows a notice with two
 * ways: to the introduction of the skin matching, or on to a single question with four answers. An
 * answer marks its button and passes the skin type to onClickSkinType, which does the rest. Either
 * way out of the notice is logged under the same event, told apart by show_skinmatch.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { logEvent } from '@/api/logging/analytics';
import { Carousel } from '@/components/Carousel';
import { CachedImage } from '@/components/Pictures';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { c, color, font, unit2x, windowH } from '@/theme';
import { getImage } from '@/theme/images';
import { BlueHeader, Button, look } from '../parts';
import { SELECT_EVENT, type MatchingCosmetic } from './matching';
import { Scanner } from './Scanner';
import type { Match } from './useMatching';

/** The bits of a skin type: 8 is dehydrated, 32 oily. */
const choices = [
  { label: 'skinMatching/result/type/dry', skinType: 0, mean: 'liteMatching/dry/waterDry' },
  { label: 'skinMatching/result/type/intellect', skinType: 32, mean: 'liteMatching/dry/waterOil' },
  { label: 'liteCosmeticsMatching/noWaterNoOil', skinType: 8, mean: 'liteMatching/dry/noWaterDry' },
  { label: 'liteCosmeticsMatching/noWaterOil', skinType: 40, mean: 'liteMatching/dry/noWaterOil' },
];

/**
 * Each number completes the name of a picture, 15 giving 'skinmatching_15', so a new one needs a
 * picture of that name.
 */
const samples = [15, 63, 39, 47, 31, 55, 7, 23];
/**
 * Worked out once, when the module loads: a window that changes its height later keeps the size
 * chosen here.
 */
const picture = windowH() < unit2x(760) ? { size: 100, radius: 10 } : { size: 150, radius: 15 };

/** For people without a skin result: the offer to get one, and else a single question. */
export function LiteMatching({
  cosmetics,
  onClickSkinType,
}: {
  cosmetics: MatchingCosmetic;
  /**
   * Here it always gets a skin type. The path for people with a known one passes undefined
   * instead.
   */
  onClickSkinType: Match;
}) {
  const [isAsking, setAsking] = useState(false);
  // Undefined until there is an answer. Starting at 0 would show the first choice as chosen and
  // busy, since 0 is its skin type.
  const [chosen, setChosen] = useState<number>();
  // This page stays beneath the one it pushes. Once useKeptSkinType gives a type, Path in
  // GoingScreen puts AlreadySkinMatchedUserPath in its place.
  const wantMatching = useDebouncedPress(() => {
    logEvent(SELECT_EVENT, { show_skinmatch: true });
    navigation.push('SkinMatchingIntroduction', { skipInformation: true });
  });
  // Changes only what the board shows. No screen is pushed, so going back from the question
  // doesn't lead to the notice again.
  const decline = useDebouncedPress(() => {
    logEvent(SELECT_EVENT, { show_skinmatch: false });
    setAsking(true);
  });

  return (
    <View style={look.bluePage}>
      <BlueHeader title="cosmeticMatching/going" hasWayBack />
      <View style={styles.scanner}>
        <Scanner cosmetic={cosmetics} {...picture} />
      </View>
      <ScrollView
        style={styles.board}
        contentContainerStyle={styles.middle}
        showsVerticalScrollIndicator={false}
      >
        {isAsking ? (
          <Animated.View key="question" entering={FadeIn.duration(500).delay(200)} style={styles.question}>
            <Text style={[font.baseB28, c.primary_pink]}>
              {t('goingCosmeticMatching/modal/lite/subtitle')}
            </Text>
            <Text role="heading" style={[look.headline, styles.asked]}>
              {t('goingCosmeticMatching/modal/lite/title')}
            </Text>
            {choices.map(({ label, skinType, mean }) => (
              <Button
                key={label}
                title={t(label)}
                fill={skinType === chosen ? color.matching_blue : undefined}
                isBusy={skinType === chosen}
                onPress={() => {
                  // Set before the match begins, so the pressed button is filled and busy while it
                  // runs. Nothing resets it, so the mark is still there if the person comes back
                  // to this page.
                  setChosen(skinType);
                  // The bits add up: 40 is 8 + 32, both dehydrated and oily, while 0 is neither.
                  // The words of the choice go along as skin_name, already translated.
                  onClickSkinType(skinType, { skin_name: t(mean) });
                }}
                style={styles.choice}
              />
            ))}
            <Text style={[look.note, look.centred, styles.footer]}>
              {t('goingCosmeticMatching/modal/lite/footer')}
            </Text>
          </Animated.View>
        ) : (
          <SkinMatchingNotice onPressGoToSkinMatching={wantMatching} onPressNextTime={decline} />
        )}
      </ScrollView>
    </View>
  );
}

/**
 * Takes 200 ms to fade out, exactly the delay before the question fades in. Change both together,
 * or the two will overlap or leave a gap.
 */
const SkinMatchingNotice = ({
  onPressGoToSkinMatching,
  onPressNextTime,
}: Record<'onPressGoToSkinMatching' | 'onPressNextTime', () => void>) => (
  <Animated.View exiting={FadeOut.duration(200)} style={styles.notice}>
    <Text role="heading" style={look.headline}>
      {t('goingSkinMatching/modal/guide/title')}
    </Text>
    <Carousel
      data={samples}
      width={unit2x(360)}
      height={unit2x(180)}
      loop
      autoplayInterval={1500}
      layout={{ type: 'parallax', scale: 1, adjacentScale: 1, offset: unit2x(180) }}
      renderItem={({ item }) => (
        <CachedImage source={getImage(`skinmatching_${item}`)} style={styles.sample} />
      )}
    />
    <View style={styles.buttons}>
      <Button
        title={t('goingSkinMatching/modal/guide/btn/wantMatching')}
        fill={color.matching_blue}
        onPress={onPressGoToSkinMatching}
      />
      <Button title={t('disallow')} onPress={onPressNextTime} />
    </View>
  </Animated.View>
);

/**
 * In middle, flexGrow stretches short content to the height of the board so that it can be
 * centred; longer content outgrows the board and scrolls. A sample is narrower than the carousel,
 * and alignSelf keeps it in the middle of its slide.
 */
const styles = StyleSheet.create({
  scanner: { marginVertical: unit2x(34) },
  board: { borderTopLeftRadius: unit2x(20), borderTopRightRadius: unit2x(20), backgroundColor: color.white },
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: unit2x(20) },
  notice: { alignItems: 'center', rowGap: unit2x(20) },
  sample: { width: unit2x(170), height: unit2x(180), borderRadius: unit2x(10), alignSelf: 'center' },
  buttons: { width: unit2x(250), rowGap: unit2x(12) },
  question: { alignItems: 'center' },
  asked: { marginTop: unit2x(11), marginBottom: unit2x(27) },
  choice: { width: unit2x(270), marginBottom: unit2x(12) },
  footer: { marginTop: unit2x(8) },
});
