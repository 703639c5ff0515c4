/*
 * Provides the top of Home: an empty strip as high as the phone's status bar, and the header row
 * with a search button, the cart and the notifications. The search button only looks like a field;
 * a press leads to the search screen and is logged.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { CartButton, NotificationButton } from '@/components/Header';
import { FocusAwareStatusBar } from '@/components/Header/FocusAwareStatusBar';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation, { getCurrentRouteName } from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, getStatusBarHeight, RN_ELEMENTS_HEIGHT, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Home has no bar of its own, only room for the phone's. */
export const TopMenuMargin = () => (
  <View style={{ height: getStatusBarHeight() }}>
    <FocusAwareStatusBar barStyle="dark-content" />
  </View>
);

/** The first row of the list: it scrolls away with the rest. Its hint changes with every visit. */
export function MainHeader() {
  // The first focus already flips this to true, so the first visit shows 'homeText1-2', the next
  // one 'homeText1-1', and so on in turn.
  const [showsSecondHint, setShowsSecondHint] = useState(false);
  // The empty dependency list matters: with a new callback on every drawing the effect would run
  // again after its own state change and flip the hint without end. The updater form lets it do
  // without the current value.
  useFocusEffect(useCallback(() => setShowsSecondHint((shows) => !shows), []));

  const search = useDebouncedPress(() => {
    // Read before navigating, so that the event names the screen where the press happened and not
    // the one it leads to.
    const place = getCurrentRouteName().currentRouteName;
    navigation.navigate('Search');
    logEvent('click_navi_search', { place });
  }, debounceDefaultTime());

  return (
    <View style={styles.header}>
      <Pressable role="button" aria-label={t('header/search')} onPress={search} style={styles.pill}>
        <Image source={images.icon_search} style={styles.icon} />
        <Text numberOfLines={1} style={styles.hint}>
          {t(showsSecondHint ? 'homeText1-2' : 'homeText1-1')}
        </Text>
      </Pressable>
      <CartButton />
      <NotificationButton />
    </View>
  );
}

/**
 * The height must stay equal to the one the registry states for the Home row, which is the same
 * constant.
 */
const styles = StyleSheet.create({
  header: {
    height: RN_ELEMENTS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: unit2x(18),
    paddingHorizontal: unit2x(14),
    backgroundColor: color.white,
  },
  pill: {
    width: unit2x(250),
    height: unit2x(34),
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(10),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_50,
  },
  icon: { width: unit2x(18), height: unit2x(18) },
  hint: { ...font.baseR28, flex: 1, color: color.gray_400 },
});
