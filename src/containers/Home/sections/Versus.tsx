/*
 * Shows pairs of cosmetics set against each other, one pair a page, with a picture that stands
 * still between the two. Pressing the title of a page opens the battle screen. Pressing one of the
 * cosmetics logs it together with its pair and then opens its detail page.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { SnapSection } from '@/components/Parallax';
import { CosmeticsVerticalMid } from '@/entities/cosmetic/CosmeticsVerticalMid';
import { toCosmeticsLog, type HomeCosmetics } from '@/entities/cosmetic/homeCosmetics';
import { memo } from '@/platform/memo';
import { gotoCosmeticsDetail } from '@/shared/links';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ContentOf } from '../contents/assemble';
import { contentWidth, PageTitle, sectionStyles } from './parts';

/**
 * The offset of 163 for the middle picture below is measured within this height, so the two belong
 * together when either changes.
 */
export const contentHeight = unit2x(336);

/**
 * One element of the section's content, so a change to the content type shows up here at compile
 * time.
 */
type BattlePair = ContentOf<'Versus'>[number];

export const Versus = memo(function Versus({ cosmeticPairs }: { cosmeticPairs: readonly BattlePair[] }) {
  const navigation = useNavigation();
  // The battle screen opens without parameters, whichever title was pressed. The handler is
  // created here because a hook cannot be called inside renderItem, and all pages share it.
  const openBattle = useDebouncedPress(() => stack.push('CosmeticBattle'));

  function open({ id, title }: BattlePair, cosmetic: HomeCosmetics) {
    // The name and id are those of the pair, while the pressed side is described by the spread. As
    // the spread comes last, a field in it with the same name as one above would replace it.
    logEvent('Home_click_cosmetics', {
      type: 'versus',
      versus_name: title,
      versus_id: id,
      category: 'admin',
      ...toCosmeticsLog(cosmetic),
    });
    gotoCosmeticsDetail(cosmetic.id, navigation, 'versus');
  }

  // The picture is a sibling of SnapSection and not part of a page, so it does not move while the
  // pairs slide. The two cosmetics are keyed by side, 0 and 1, which keeps the keys distinct even
  // if both sides held the same one.
  return (
    <View>
      <SnapSection
        data={cosmeticPairs}
        width={contentWidth}
        height={contentHeight}
        renderItem={({ item, normalizedScroll }) => (
          <>
            <Pressable role="link" onPress={openBattle} style={styles.head}>
              <PageTitle scroll={normalizedScroll}>
                <Text numberOfLines={1} style={sectionStyles.title}>
                  {item.title}
                </Text>
              </PageTitle>
            </Pressable>
            <View style={sectionStyles.pair}>
              {[item.firstCosmetic, item.secondCosmetic].map((cosmetic, side) => (
                <CosmeticsVerticalMid
                  key={side}
                  cosmetics={cosmetic}
                  onClick={() => open(item, cosmetic)}
                  iconTextContainerStyle={styles.option}
                />
              ))}
            </View>
          </>
        )}
      />
      <View style={styles.middle}>
        <Image source={images.img_vs} style={styles.versus} />
      </View>
    </View>
  );
});

/**
 * The middle picture lies over the pages, and pointerEvents 'none' lets presses and swipes pass
 * through to them.
 */
const styles = StyleSheet.create({
  head: { width: unit2x(260), marginVertical: unit2x(20), marginLeft: unit2x(15) },
  option: { paddingHorizontal: unit2x(2) },
  middle: { position: 'absolute', top: unit2x(163), alignSelf: 'center', pointerEvents: 'none' },
  versus: { width: unit2x(48), height: unit2x(28) },
});
