/*
 * Covers its holder with two tabs, one for searching and one for saved cosmetics, that work on a
 * single selection. useSelection is called above the tabs, so changing tabs keeps what is picked,
 * and both tabs get the same entries and the same functions to change them. The picked items leave
 * through onComplete, by the button that stands there while the list has entries, or without a
 * press when autoComplete is set. The header icon and the back handler share one close function,
 * which hands over no items.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useAppearance, useBackHandler } from '@/components/Animation';
import { HeaderBar, HeaderIcon } from '@/components/Header';
import { TabView, type TabBarProps } from '@/components/TabView';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { bg, bottomSpace, c, color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { SearchItem } from '../cosmetic/record';
import { FanGuideModal } from '../mission/FanGuideModal';
import { Favorite } from './Favorite';
import { Search } from './Search';
import { useSelection, type AddSource } from './useSelection';

export interface SearchPopupProps {
  /**
   * Read once, when the popup mounts; a later change of this prop doesn't alter the selection. It
   * isn't cut to the limit either.
   */
  initialSearchResult?: readonly SearchItem[];
  onClose?: () => void;
  /**
   * Gets the bare items in the order they were picked, without their entries.
   */
  onComplete?: (items: SearchItem[]) => void;
  /** Hears of every try to add one, also of those beyond the limit. */
  onAddSearchItem?: (source: AddSource) => void;
  limitForSelecting?: number;
  /** Completes by itself once the list is full. */
  autoComplete?: boolean;
}

/**
 * The order gives the tab index and the keys choose the scene, where any key but "search" draws
 * the saved ones. The titles are text keys that Tab passes to t.
 */
const routes = [
  { key: 'search', title: 'gnb/search' },
  { key: 'favorite', title: 'myZZim' },
];

/** Gathers a few cosmetics from a search or from the saved ones. It covers the screen that holds it. */
export function SearchPopup({
  initialSearchResult = [],
  onClose,
  onComplete,
  onAddSearchItem,
  limitForSelecting = 5,
  autoComplete = false,
}: SearchPopupProps) {
  const [index, setIndex] = useState(0);
  // The active items stay here for completing; the rest is spread into both tabs as their props.
  const { activeSearchItem, ...selection } = useSelection(
    initialSearchResult,
    limitForSelecting,
    onAddSearchItem,
  );
  // Entries that are still on their way out are in this number too, so the button and the room
  // below the tabs stay until the last chip has gone.
  const count = selection.selectedContents.length;

  const close = useDebouncedPress(() => onClose?.(), debounceDefaultTime());
  // Hands over the active items only, so a chip that is still shrinking isn't among them.
  const complete = useDebouncedPress(() => onComplete?.(activeSearchItem), debounceDefaultTime());
  // True tells React Native's back handling that the press is dealt with, so the screen below
  // doesn't go back as well.
  useBackHandler(() => {
    close();
    return true;
  }, useIsFocused());

  const isFull = autoComplete && count > 0 && count === limitForSelecting;
  // An effect event sees the latest complete without being a dependency. The effect thus runs when
  // isFull changes, not each time the items or onComplete do. It also runs on mount, so a popup
  // that opens with a full list completes at once.
  const completeFull = useEffectEvent(complete);
  useEffect(() => {
    if (isFull) completeFull();
  }, [isFull]);

  return (
    <View style={[styles.layer, count > 0 && styles.aboveButton]}>
      <TabView
        lazy
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderTabBar={(bar) => (
          <HeaderBar
            containerStyle={styles.header}
            centerComponent={<Tab {...bar} />}
            rightComponent={<HeaderIcon source={images.ic_24_close} label={t('close')} onPress={close} />}
          />
        )}
        renderScene={({ route }) =>
          route.key === 'search' ? (
            <Search {...selection} selectedTabIndex={index} />
          ) : (
            <Favorite {...selection} />
          )
        }
      />
      {count > 0 && <CompleteButton onPress={complete} />}
      <FanGuideModal missionId="801" actionString="myqiv_pick" args="main_" />
    </View>
  );
}

/**
 * Marks the tab whose place in routes equals the index, so this works only while TabView is given
 * that same array in the same order.
 */
const Tab = ({ navigationState: { index }, jumpTo }: TabBarProps) => (
  <View role="tablist" style={styles.pill}>
    {routes.map(({ key, title }, place) => (
      <Pressable
        key={key}
        role="tab"
        aria-selected={place === index}
        onPress={() => jumpTo(key)}
        style={[styles.tab, place === index && bg.black3]}
      >
        <Text style={[font.baseB26, place === index ? c.white : c.black3]}>{t(title)}</Text>
      </Pressable>
    ))}
  </View>
);

const RISE = unit2x(25);

/**
 * Mounted only while the list has entries, so its entrance plays again each time the list stops
 * being empty.
 */
function CompleteButton({ onPress }: { onPress: () => void }) {
  const { progress } = useAppearance({ initialPlay: true, duration: 200 });
  // At progress 0 the button is transparent and RISE below its place, at 0.5 it is half visible
  // and half of RISE below, and at 1 it rests in its place.
  const entering = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * RISE }],
  }));
  return (
    <Animated.View style={[styles.bottom, entering]}>
      <Pressable role="button" onPress={onPress} style={styles.button}>
        <Text style={styles.buttonText}>{t('complete/cosmetic/selection')}</Text>
      </Pressable>
    </Animated.View>
  );
}

/**
 * The room of 72 in aboveButton fits the button: 12 below it, its height of 48, and 12 above it.
 * Change these together, or the button covers the end of a list.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: color.white },
  aboveButton: { paddingBottom: unit2x(72) + bottomSpace },
  header: { paddingHorizontal: unit2x(15) },
  pill: { flexDirection: 'row', borderRadius: unit2x(16), backgroundColor: color.gray_50 },
  tab: {
    width: unit2x(76),
    height: unit2x(32),
    borderRadius: unit2x(16),
    alignItems: 'center',
    justifyContent: 'center',
  },
  bottom: { position: 'absolute', left: unit2x(15), right: unit2x(15), bottom: unit2x(12) + bottomSpace },
  button: {
    height: unit2x(48),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.black3,
  },
  buttonText: { ...font.baseB30, color: color.white },
});
