/*
 * Draws a panel's title bar with a close icon and, on request, a back icon. Both icons run the
 * same `close`, so the owner gets one callback and cannot tell which was pressed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HeaderIcon } from '@/components/Header';
import { keyboard } from '@/platform/keyboard';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

type PanelHeaderProps = { title: string; hasBack?: boolean; onClose: () => void };

/** The bar on top of a sliding panel. It stays within reach while somebody writes below it. */
export function PanelHeader({ title, hasBack = false, onClose }: PanelHeaderProps) {
  // The keyboard goes first, because a panel that only slides away stays mounted and its text
  // field could keep the focus.
  function close() {
    keyboard.dismiss();
    onClose();
  }
  return (
    <View style={styles.bar} onTouchStart={keyboard.dismiss}>
      {hasBack && <HeaderIcon source={images.icon_back_reply} label={t('header/back')} onPress={close} />}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <HeaderIcon source={images.icon_close_black} label={t('close')} onPress={close} />
    </View>
  );
}

/**
 * The title's `flex: 1` takes the free width and pushes the close icon to the far edge.
 */
const styles = StyleSheet.create({
  bar: {
    ...layout.flexRow,
    height: unit2x(56),
    paddingHorizontal: unit2x(18),
    gap: unit2x(8),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  title: { ...font.baseB32, flex: 1, color: color.black3 },
});
