/*
 * Small controls shared by the writer's screens: remove buttons, chips for tags and cosmetics, the
 * hashtag sheet and the cosmetics picker. They keep no state of their own; lists come in as props
 * and changes go out through callbacks, so the page above owns the data. The bigger remove and
 * picker parts are built on the same pattern as the chips, with the caller deciding what a press
 * does.
 */
import type { Ref } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { SlideAnimator } from '@/components/Animation';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import type { SearchItem } from '@/entities/cosmetic/record';
import { SearchPopup } from '@/entities/cosmeticPicker/SearchPopup';
import { FeedHashTagModalList } from '@/entities/post/pickers';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * `RemoveMark` takes the same props and spreads them after its own defaults, so a style given
 * there replaces the corner placement instead of adding to it.
 */
interface RemoveButtonProps {
  /** What it removes. */
  name: string;
  icon?: ImageSourcePropType;
  /**
   * Side of the square icon in `unit2x` units. The touch area reaches 10 units beyond the button
   * on each side, since the icon alone is small.
   */
  size?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const RemoveButton = ({
  name,
  icon = images.ic_12_delete,
  size = 12,
  style,
  onPress,
}: RemoveButtonProps) => (
  <Pressable
    role="button"
    aria-label={t('feedWriter/remove', name)}
    hitSlop={unit2x(10)}
    onPress={onPress}
    style={style}
  >
    <Image source={icon} style={{ width: unit2x(size), height: unit2x(size) }} />
  </Pressable>
);

/** In the top right corner of a picture. */
export const RemoveMark = (props: RemoveButtonProps) => (
  <RemoveButton icon={images.ic_12_delete_white} style={styles.mark} {...props} />
);

/**
 * The name is drawn as it comes, so a caller that wants a leading "#" adds it. It also goes into
 * the label of the remove button.
 */
interface HashTagButtonProps {
  name: string;
  isVisibleDelete?: boolean;
  /**
   * Can be left out when the cross is hidden; without it a press on the cross does nothing.
   */
  onClickDelete?: () => void;
}

export const HashTagButton = ({ name, isVisibleDelete = true, onClickDelete }: HashTagButtonProps) => (
  <View style={[styles.chip, styles.filled]}>
    <Text style={styles.chipText}>{name}</Text>
    {isVisibleDelete && <RemoveButton name={name} size={10} onPress={() => onClickDelete?.()} />}
  </View>
);

/**
 * Keeps the outlined look, which `CosmeticsTagButton` also has while it can be pressed; its filled
 * look means that it can't.
 */
export const HashTagAddButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.chip}>
    <Text style={styles.chipText}>{`${t('hashTag')} +`}</Text>
  </Pressable>
);

/** Without `onPress` it only tells the count. */
export const CosmeticsTagButton = ({ count, onPress }: { count: number; onPress?: () => void }) => (
  <Pressable
    role="button"
    disabled={!onPress}
    onPress={onPress}
    style={[styles.chip, !onPress && styles.filled]}
  >
    <Image source={images.icon_tag} style={styles.tagIcon} />
    <Text style={styles.chipText}>{`${t('feedWriter/currentCosmeticsTag')} ${count}`}</Text>
  </Pressable>
);

/**
 * Reports a pick by the row's `key` and leaves the tags alone; the caller updates them and holds
 * the sheet's handle.
 */
export const HashTagSheet = ({
  ref,
  tags,
  onPick,
}: {
  ref: Ref<SheetHandle>;
  /**
   * Plain labels, wrapped one by one as `{ label }` for the list.
   */
  tags: readonly string[];
  onPick: (tag: string) => void;
}) => (
  <CustomModalize ref={ref} aria-label={t('select/hashTag')}>
    <FeedHashTagModalList
      currentFeedHashTag={tags.map((label) => ({ label }))}
      onClickHashTag={({ key }) => onPick(key)}
    />
  </CustomModalize>
);

interface PickerLayerProps {
  cosmetics: SearchItem[];
  /**
   * Gets the list the picker completes with, which takes the place of the old one.
   */
  onChange: (cosmetics: SearchItem[]) => void;
  onClose: () => void;
}

/** The cosmetics picker, sliding up over a writer's page. */
export const PickerLayer = ({ cosmetics, onChange, onClose }: PickerLayerProps) => (
  <SlideAnimator initialPlay style={styles.layer}>
    <SearchPopup
      initialSearchResult={cosmetics}
      onClose={onClose}
      onComplete={(items) => {
        // The result goes out before closing, because the caller may take this layer off the page
        // in `onClose`. Closing without completing calls `onClose` alone, so the caller's list
        // stays as it was.
        onChange(items);
        onClose();
      }}
      onAddSearchItem={(source) => logEvent('Add_tag_search_popup', { place: 'feed', source })}
    />
  </SlideAnimator>
);

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, backgroundColor: color.white },
  mark: {
    position: 'absolute',
    top: unit2x(4),
    right: unit2x(4),
    padding: unit2x(4),
    borderRadius: unit2x(10),
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  chip: {
    height: unit2x(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(4),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(15),
    borderWidth: 1,
    borderColor: color.gray_150,
    backgroundColor: color.white,
  },
  filled: { borderColor: color.gray_50, backgroundColor: color.gray_50 },
  chipText: { ...font.baseR26, color: color.gray_800 },
  tagIcon: { width: unit2x(13), height: unit2x(13) },
});
