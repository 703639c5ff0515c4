import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { c, color, font, layout, unit2x } from '@/theme';

interface WriterHeaderProps {
  /** A text, or a control in its place. */
  title?: ReactNode;
  /** Without `onPress` the button takes no presses. */
  action: { label: string; isReady: boolean; onPress?: () => void };
}

export const WriterHeader = ({ title, action }: WriterHeaderProps) => (
  <HeaderBar
    containerStyle={styles.header}
    leftComponent={<BackButton />}
    centerComponent={
      typeof title === 'string' ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : (
        title
      )
    }
    rightComponent={
      <Pressable role="button" disabled={!action.onPress} hitSlop={unit2x(15)} onPress={action.onPress}>
        <Text style={[font.baseB32, action.isReady ? c.primary_skyblue : c.gray6]}>{action.label}</Text>
      </Pressable>
    }
  />
);

interface BodyProps {
  /** Lies over everything, the header too. */
  cover?: ReactNode;
  children: ReactNode;
}

/** Keeps its children clear of the keyboard. */
export const WriterFrame = ({ header, cover, children }: BodyProps & { header: ReactNode }) => (
  <View style={styles.page}>
    {header}
    <AboveKeyboard style={layout.flex}>{children}</AboveKeyboard>
    {cover}
  </View>
);

/** A page with one button at the right of its header. */
export const WriterPage = ({ cover, children, ...header }: WriterHeaderProps & BodyProps) => (
  <WriterFrame header={<WriterHeader {...header} />} cover={cover}>
    {children}
  </WriterFrame>
);

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
  header: { paddingHorizontal: unit2x(15) },
  title: { ...font.baseB32, color: color.gray_800 },
});
