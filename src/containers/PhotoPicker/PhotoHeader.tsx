/*
 * Draws the picker's header bar, with a way back at the left and a button at the right that hands
 * the selection over and leaves. It keeps no selection itself: the parent passes the photos and
 * their number. Going back calls `close` alone, so the selection is then not reported.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text } from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import type { LibraryItem } from '@/platform/photos';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { goBack } from '@/store/utils/navigation';
import { c, font, headerTitleStyle, layout, marginHorizontal } from '@/theme';

interface PhotoHeaderProps {
  selectedImg: LibraryItem[];
  /**
   * Has to agree with `selectedImg`: the button shows and checks this number, but the callback
   * gets the list.
   */
  selectedImgLen: number;
  onCloseAndSave?: (photos: LibraryItem[]) => void;
}

export function PhotoHeader({ selectedImg, selectedImgLen, onCloseAndSave }: PhotoHeaderProps) {
  const close = goBack(useNavigation());
  // The photos are reported before the screen closes. A second run would report them again and go
  // back once more, hence the debounced press.
  const complete = useDebouncedPress(() => {
    onCloseAndSave?.(selectedImg);
    close();
  });
  const hasSelection = selectedImgLen > 0;

  return (
    <HeaderBar
      containerStyle={styles.bar}
      leftComponent={<BackButton onClick={close} />}
      centerComponent={
        <Text role="heading" style={headerTitleStyle}>
          {t('rozozaReview/photoPicker')}
        </Text>
      }
      rightComponent={
        <Pressable role="button" disabled={!hasSelection} hitSlop={layout.largeHitSlop} onPress={complete}>
          <Text style={[font.baseR30, hasSelection ? c.blue1 : c.gray3]}>
            {hasSelection && <Text style={font.baseB30}>{selectedImgLen} </Text>}
            {t('completed')}
          </Text>
        </Pressable>
      }
    />
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: marginHorizontal } });
