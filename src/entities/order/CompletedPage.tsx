/*
 * Lays out a whole page: a header bar with a close icon, a centred picture with a title and a
 * tinted box, and a button bar at the foot. Apart from the label for closing, its texts come from
 * the caller, as do the two ways out, `onClose` and `onButton`. Both visible controls hand their
 * callback to one debounced function. The page itself holds no state and decides nothing about
 * where each way leads.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { NavigationTitleCenter } from '@/components/Header';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface CompletedPageProps {
  /**
   * Stands in the header bar, whereas `title` stands in the body below the picture.
   */
  heading: string;
  title: string;
  /** What the pink box holds. */
  children: ReactNode;
  button: string;
  onButton: () => void;
  onClose: () => void;
}

/** Says that a payment, a confirmation or a claim went through, and leads on. Only the first of quick presses counts. */
export function CompletedPage({ heading, title, children, button, onButton, onClose }: CompletedPageProps) {
  // The action is an argument, so that the icon and the button share one waiting time. With a
  // debounced function for each, a quick press on both could run `onButton` and `onClose` one
  // after the other.
  const press = useDebouncedPress((action: () => void) => action(), debounceDefaultTime());
  return (
    <View style={styles.page}>
      <NavigationTitleCenter
        navigation={{ goBack: onClose }}
        title={heading}
        showLeftButton={false}
        showHeaderBottom={false}
        showRightIcon={images.ic_24_close}
        rightIconLabel={t('close')}
        onClickRightIcon={() => press(onClose)}
      />
      <View style={styles.body}>
        <Image source={images.icon_complete} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        <View style={styles.notice}>{children}</View>
      </View>
      <ButtonBar>
        <BarButton label={button} onPress={() => press(onButton)} />
      </ButtonBar>
    </View>
  );
}

/**
 * For texts that a caller puts into the box. `as const` keeps `textAlign` the literal 'center'; as
 * a mere string it would not fit a text style.
 */
export const noticeText = {
  ...font.baseR26,
  lineHeight: unit2x(20),
  textAlign: 'center',
  color: color.gray_700,
} as const;

const styles = StyleSheet.create({
  page: { ...layout.flex, backgroundColor: color.white },
  body: { flex: 1, alignItems: 'center', paddingTop: unit2x(100) },
  icon: { width: unit2x(55), height: unit2x(55), marginBottom: unit2x(30) },
  title: { ...font.baseB40, lineHeight: unit2x(28), textAlign: 'center', color: color.gray_800 },
  notice: {
    width: unit2x(300),
    minHeight: unit2x(68),
    justifyContent: 'center',
    rowGap: unit2x(8),
    marginTop: unit2x(16),
    padding: unit2x(14),
    borderRadius: unit2x(8),
    backgroundColor: color.pink2,
  },
});
