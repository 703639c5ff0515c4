/*
 * Draws one row each for a saved creator, brand or video on top of a common `SavedRow`. That row
 * decides what a press does: in edit mode it hands the item to `onClickDeleteItem`, otherwise it
 * calls the `onOpen` of the kind, which goes to the detail screen. Each kind adds its own content
 * and passes the remaining props through untouched, so ticking works the same for all three.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import type { SavedBrandRow, SavedCreatorRow, SavedVideoRow } from '@/api/endpoints/likes';
import { logEvent } from '@/api/logging/analytics';
import { CheckBox } from '@/components/Form';
import { CachedImage } from '@/components/Pictures';
import { getBrandLogo } from '@/entities/cosmetic/goods';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import stack from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { VideoParts } from './VideoParts';

interface RowProps<Row> {
  item: Row;
  /**
   * Left out, the row is a plain link without a checkbox.
   */
  editMode?: boolean;
  /**
   * Kept by the parent: the row shows this tick but never changes it itself.
   */
  isChecked?: boolean;
  /**
   * Without it a press in edit mode does nothing.
   */
  onClickDeleteItem?: (row: Row) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Opens its thing, or while the list is edited ticks it. */
function SavedRow<Row>({
  item,
  editMode,
  isChecked = false,
  onClickDeleteItem,
  containerStyle,
  onOpen,
  children,
}: RowProps<Row> & { onOpen: () => void; children: ReactNode }) {
  // Only opening is debounced. Ticks go straight through, so several rows can be ticked in quick
  // succession.
  const open = useDebouncedPress(onOpen);
  // A screen reader hears a checkbox with its state while editing and a link otherwise;
  // `aria-checked` is left undefined for the link, which has no such state.
  return (
    <Pressable
      role={editMode ? 'checkbox' : 'link'}
      aria-checked={editMode ? isChecked : undefined}
      onPress={() => (editMode ? onClickDeleteItem?.(item) : open())}
      style={[styles.row, containerStyle]}
    >
      {editMode && <CheckBox selected={isChecked} />}
      {children}
    </Pressable>
  );
}

/**
 * Keeps the first three tags: "a,b,c,d" becomes "#a #b #c".
 */
const tagLine = (note: string) =>
  note
    .split(',')
    .slice(0, 3)
    .map((tag) => `#${tag}`)
    .join(' ');

export function RenderCreator(props: RowProps<SavedCreatorRow>) {
  const { C01: id, C02: uri, C03: name, note, relNo } = props.item;
  function open() {
    stack.push('Channel', { bcId: id });
    logEvent('Myqiv_click_creator', { mem_id: id, mem_name: name });
  }
  // The badge needs `relNo` to be a string with something in it; null, a number or an empty string
  // draws none. The tag line is likewise left out when there is no note.
  return (
    <SavedRow {...props} onOpen={open}>
      <CachedImage source={{ uri }} style={styles.circle} />
      <View style={styles.words}>
        <View style={layout.flexRow}>
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          {typeof relNo === 'string' && relNo !== '' && (
            <Image source={images.icon_partner} style={styles.badge} />
          )}
        </View>
        {!!note && (
          <Text numberOfLines={1} style={styles.note}>
            {tagLine(note)}
          </Text>
        )}
      </View>
    </SavedRow>
  );
}

export function RenderBrand(props: RowProps<SavedBrandRow>) {
  const { C00: id, C01: name, C04: logo, rCnt } = props.item;
  const navigation = useNavigation();
  function open() {
    navigation.navigate('Brand', { brandNo: id });
    logEvent('Myqiv_click_brand', { brand_id: id, brand_name: name });
  }
  // This return has to stay below `useNavigation`, because React needs the same hooks to run at
  // every drawing of the component.
  if (!id || !name) return null;
  return (
    <SavedRow {...props} onOpen={open}>
      <CachedImage
        source={{ uri: getBrandLogo(logo, id), cache: 'web' }}
        contentFit="contain"
        style={styles.circle}
      />
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.note}>
          {t('baskets')} <Text style={font.numberR26}>{rCnt}</Text>
        </Text>
      </View>
    </SavedRow>
  );
}

/** `onOpened` follows the press that opened the video. */
export function RenderVideo({ onOpened, ...props }: RowProps<SavedVideoRow> & { onOpened?: () => void }) {
  // `onOpened` was already taken out of the props, so it does not travel on into `SavedRow`.
  const { C01: memId, C02: movId } = props.item;
  // Runs for a press that opens, not for a tick, so `onOpened` stays silent in edit mode.
  function open() {
    stack.push('VideoDetail', { item: { memId, movId } });
    onOpened?.();
  }
  return (
    <SavedRow {...props} onOpen={open}>
      <VideoParts item={props.item} />
    </SavedRow>
  );
}

/**
 * The radius of 30 is half of the 60 by 60 picture, which makes it round. `words` takes the rest
 * of the row's width, so long names wrap or are cut there.
 */
const styles = StyleSheet.create({
  row: { ...layout.flexRow, gap: unit2x(10), marginHorizontal: unit2x(15), marginBottom: unit2x(15) },
  circle: { ...layout.thumbBorder, width: unit2x(60), height: unit2x(60), borderRadius: unit2x(30) },
  words: { flex: 1, gap: unit2x(4) },
  name: { ...font.baseB28, ...line2x(18), flexShrink: 1, color: color.gray_800 },
  badge: { width: unit2x(12), height: unit2x(12), marginLeft: unit2x(4) },
  note: { ...font.baseR26, color: color.gray_400 },
});
