/*
 * Draws the two strips of the multi-tab page: a dark header with the cosmetic's picture, and the
 * bar of tabs under it. Neither keeps state; the selected tab comes in as an index, and presses go
 * out through callbacks.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { bg, c, color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { tabHeight, type MultiTab, type MultiTabKey } from './model';

export const CosmeticsMultiTabHeader = ({
  imageUri,
  onClickGotoCosmetics,
}: {
  imageUri: string;
  /**
   * Called by the picture and by the text link, each time through an arrow function, so the press
   * event is not handed on.
   */
  onClickGotoCosmetics: () => void;
}) => (
  <HeaderBar
    barStyle="light-content"
    statusBarColor={color.gray_850}
    containerStyle={styles.header}
    leftComponent={<BackButton source={images.icon_back_24_white} />}
    centerComponent={
      <Pressable role="link" aria-label={t('cosmetics/picture')} onPress={() => onClickGotoCosmetics()}>
        <CachedImage source={{ uri: imageUri }} style={styles.picture} />
      </Pressable>
    }
    rightComponent={
      <Pressable role="link" hitSlop={layout.hitSlop} onPress={() => onClickGotoCosmetics()}>
        <Text style={styles.link}>{t('CosmeticsDetail/backToCosmetics')}</Text>
      </Pressable>
    }
  />
);

interface TabBarProps {
  tabs: readonly MultiTab[];
  /**
   * A position in `tabs`, not a key, so it must be counted in the same list that is passed here.
   * An index outside the list leaves no tab marked.
   */
  selectedIndex: number;
  onClickTab: (index: number, tabNameKey: MultiTabKey) => void;
}

/**
 * The tabs are spread to both edges, so the side padding sets how far apart they stand: 60 brings
 * two tabs nearer the middle, and 26 leaves room for any other number. Pressing the selected tab
 * is reported too.
 */
export const TabBar = ({ tabs, selectedIndex, onClickTab }: TabBarProps) => (
  <View role="tablist" style={[styles.tabs, { paddingHorizontal: unit2x(tabs.length === 2 ? 60 : 26) }]}>
    {tabs.map(({ key, title }, index) => (
      <Pressable
        key={key}
        role="tab"
        aria-selected={index === selectedIndex}
        hitSlop={getHitslop(5, 10, 8, 10)}
        onPress={() => onClickTab(index, key)}
        style={styles.tab}
      >
        <Text style={[index === selectedIndex ? font.baseB30 : font.baseR30, c.white]}>{title}</Text>
        <View style={[styles.dot, index === selectedIndex && bg.white]} />
      </Pressable>
    ))}
  </View>
);

/**
 * Each tab has its dot in the layout, selected or not, and only the background colour changes, so
 * the titles do not jump up or down when the selection moves.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: unit2x(12), borderBottomWidth: 0, backgroundColor: color.gray_850 },
  picture: { width: unit2x(32), height: unit2x(32), borderRadius: unit2x(3), backgroundColor: color.white },
  link: { ...font.baseR28, width: unit2x(100), color: color.white, textAlign: 'right' },
  tabs: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: tabHeight,
    borderBottomWidth: 1,
    borderBottomColor: color.gray_900,
  },
  tab: { alignItems: 'center', justifyContent: 'flex-end', gap: unit2x(4), paddingBottom: unit2x(5) },
  dot: { width: unit2x(4), height: unit2x(4), borderRadius: unit2x(2) },
});
