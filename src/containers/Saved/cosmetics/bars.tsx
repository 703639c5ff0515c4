/*
 * Holds the two bars around the saved cosmetics: the strip of folder chips above the list and the
 * move and delete buttons shown while editing. Both are controlled from outside, with the chosen
 * folder and the active state coming in as props and presses going out as callbacks.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { t } from '@/store/texts';
import { bg, c, color, font, layout, line2x, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';
import { folderNameOf, type Folder } from '../folders/folder';
import { EditBar } from '../lists/ZZimEditButton';

interface ZZimFolderButtonProps {
  folderList: Folder[];
  /**
   * A folder's number. If no folder in the list has it, no chip is marked.
   */
  selectFolder: number;
  onClickFolder: (folder: number) => void;
}

/**
 * Acts as a radio group, so a screen reader tells which folder is chosen. A press on the chosen
 * chip is reported as well.
 */
export const ZZimFolderButton = ({ folderList, selectFolder, onClickFolder }: ZZimFolderButtonProps) => (
  <ScrollView
    role="radiogroup"
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {folderList.map((one) => {
      const isShown = one.folder === selectFolder;
      return (
        <Pressable
          key={one.folder}
          role="radio"
          aria-checked={isShown}
          hitSlop={unit2x(5)}
          onPress={() => onClickFolder(one.folder)}
          style={[styles.chip, isShown && bg.black3]}
        >
          <Text style={[font.baseR28, isShown ? c.white : c.black3]}>{folderNameOf(one)}</Text>
        </Pressable>
      );
    })}
  </ScrollView>
);

interface ZZimCosmeticButtonProps {
  /**
   * False while nothing is ticked. Both buttons then stay in place, but grey and disabled, so the
   * callbacks are not called with an empty selection.
   */
  isActiveButton: boolean;
  onClickMoveFolder: () => void;
  onClickDeleteCosmetics: () => void;
}

export function ZZimCosmeticButton({
  isActiveButton,
  onClickMoveFolder,
  onClickDeleteCosmetics,
}: ZZimCosmeticButtonProps) {
  // Builds either button. The icon, the label's color and the disabled state all follow the one
  // flag, so they cannot disagree. The key names the label's text.
  const action = (key: string, active: PackagedImage, inactive: PackagedImage, onPress: () => void) => (
    <Pressable
      role="button"
      disabled={!isActiveButton}
      hitSlop={unit2x(10)}
      onPress={onPress}
      style={styles.action}
    >
      <Image source={isActiveButton ? active : inactive} resizeMode="contain" style={styles.icon} />
      <Text style={[styles.label, isActiveButton ? c.gray_800 : c.gray_400]}>{t(key)}</Text>
    </Pressable>
  );
  return (
    <EditBar style={styles.bar}>
      {action('moveFolder', images.ic_20_move_active, images.ic_20_move, onClickMoveFolder)}
      {action(
        'deleteCosmetic',
        images.ic_20_delete_active,
        images.ic_20_delete_inActive,
        onClickDeleteCosmetics,
      )}
    </EditBar>
  );
}

/**
 * The strip neither grows nor shrinks, because a ScrollView would otherwise share the free height
 * with the list below it. The minimum width of an action keeps a short label from narrowing its
 * press area.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, height: unit2x(54) },
  chips: { alignItems: 'center', gap: unit2x(10), paddingHorizontal: unit2x(15) },
  chip: {
    ...layout.center,
    height: unit2x(34),
    paddingHorizontal: unit2x(12),
    borderRadius: unit2x(5),
    borderWidth: unit2x(1),
    borderColor: color.black3,
  },
  bar: { justifyContent: 'space-between', paddingHorizontal: unit2x(65) },
  action: { alignItems: 'center', gap: unit2x(5), minWidth: unit2x(56) },
  icon: { width: unit2x(22), height: unit2x(20) },
  label: { ...font.baseR26, ...line2x(18) },
});
