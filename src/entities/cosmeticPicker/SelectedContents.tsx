/*
 * Draws the picked entries as a row of chips and takes them out in two steps. A press only marks
 * the entry as pendingKill, which turns isVisible off and lets the chip shrink and fade. When the
 * shrinking ends, SizeAnimator's callback asks for the real removal. Removing the entry at the
 * press would unmount the chip before it could animate.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { OpacityAnimator, SizeAnimator } from '@/components/Animation';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CosmeticsIcon } from '../cosmetic/GoodsImage';
import type { SearchItem } from '../cosmetic/record';
import type { PickerTabProps } from './useSelection';

/** What is picked so far, and the line above the list. */
export const SelectedContents = memo(function SelectedContents({
  selectedContents,
  unselectedItem,
}: Pick<PickerTabProps, 'selectedContents' | 'unselectedItem'>) {
  // The outer view is drawn for an empty list too, so the line stays. Taps persist so that a chip
  // reacts to the first press while the keyboard is open. Each slot is 58 wide for a chip of 50,
  // which leaves a gap of 8 that shrinks along with it. The callback also runs after growing, and
  // then isVisible is true and nothing is removed.
  return (
    <View style={styles.line}>
      {selectedContents.length > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="always"
          style={styles.bar}
          contentContainerStyle={styles.chips}
        >
          {selectedContents.map((entry) => (
            <SizeAnimator
              key={entry.key}
              horizontal
              size={unit2x(58)}
              isVisible={!entry.pendingKill}
              onCompleteAnimation={(isVisible) => isVisible || unselectedItem(entry, true)}
            >
              <OpacityAnimator initialPlay isVisible={!entry.pendingKill}>
                <SelectedContentItem
                  searchItem={entry.searchItem}
                  onClick={() => unselectedItem(entry, false)}
                />
              </OpacityAnimator>
            </SizeAnimator>
          ))}
        </ScrollView>
      )}
    </View>
  );
});

/**
 * The whole chip takes the press, and the cross is only a picture on it. The label carries the
 * cosmetic's name, so that a screen reader can tell the chips apart.
 */
const SelectedContentItem = ({
  searchItem: { contents },
  onClick,
}: {
  searchItem: SearchItem;
  onClick: () => void;
}) => (
  <Pressable
    role="button"
    aria-label={t('searchPopup/remove', contents.name)}
    onPress={onClick}
    style={styles.chip}
  >
    <CosmeticsIcon cosmeticsId={contents.id} style={layout.flex} />
    <Image source={images.icon_tag_close} style={styles.close} />
  </Pressable>
);

const styles = StyleSheet.create({
  line: { paddingBottom: unit2x(12), borderBottomWidth: unit2x(1), borderBottomColor: color.gray_50 },
  bar: { flexGrow: 0, height: unit2x(50), marginTop: unit2x(12) },
  chips: { paddingLeft: unit2x(18) },
  chip: {
    width: unit2x(50),
    height: unit2x(50),
    borderWidth: unit2x(1),
    borderColor: color.gray_100,
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  close: { position: 'absolute', top: unit2x(5), left: unit2x(33), width: unit2x(12), height: unit2x(12) },
});
