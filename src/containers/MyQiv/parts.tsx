import { createContext, use, useRef, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { RichText } from '@/components/RichText';
import { useTabPress } from '@/store/buses/tabs';
import { color, font, layout, unit2x } from '@/theme';

/** Whether a page is the one that people see. The other one reads as well, so that it is there when they turn to it. */
export const InFront = createContext(true);

/** A page of the tab: pressing the tab again brings it back to its top. */
export function TabPage({ children }: { children: ReactNode }) {
  const scroller = useRef<ScrollView>(null);
  const isInFront = use(InFront);
  useTabPress('MyQiv', () => isInFront && scroller.current?.scrollTo({ y: 0, animated: true }));
  return (
    <ScrollView ref={scroller} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  );
}

export const MenuRow = ({
  text,
  onPress,
  children,
}: {
  text: string;
  onPress: () => void;
  children?: ReactNode;
}) => (
  <Pressable role="link" onPress={onPress} style={styles.row}>
    <RichText text={text} style={styles.text} />
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  page: { paddingBottom: unit2x(30) },
  row: {
    ...layout.flexRow,
    justifyContent: 'space-between',
    height: unit2x(46),
    paddingHorizontal: unit2x(16),
  },
  text: { ...font.baseR30, color: color.gray_800 },
});
