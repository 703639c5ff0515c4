/*
 * Shows a row of tabs, one for each section, with the chosen section's content below. The route's
 * `section` picks the opening tab, and presses change `chosen` from then on without touching the
 * route.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { bg, c, font, layout, unit2x } from '@/theme';
import { sections } from './sections';

/** Everything that screens are put together from, in all its states. Only builds for development have it. */
export default function ShowroomScreen({ route }: ScreenProps<'Showroom'>) {
  // Kept in state without a setter, so it stays the opening section after other tabs are pressed.
  // The tab row scrolls to this tab when it is laid out.
  const [first] = useState(route.params?.section ?? sections[0]?.name);
  const [chosen, setChosen] = useState(first);
  // A name that matches no section gives undefined, and the page then shows the tabs alone.
  const section = sections.find(({ name }) => name === chosen);
  // Used to bring the opening tab into view, stopping `unit2x(60)` short of it so that part of
  // what comes before stays visible.
  const tabs = useRef<ScrollView>(null);

  return (
    <Page title="쇼룸" showHeaderBottom={false}>
      <ScrollView
        ref={tabs}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="tablist"
        style={styles.tabs}
        contentContainerStyle={styles.tabRow}
      >
        {sections.map(({ name, title }) => (
          <Pressable
            key={name}
            role="tab"
            aria-selected={name === chosen}
            onPress={() => setChosen(name)}
            onLayout={
              name === first
                ? ({ nativeEvent }) =>
                    tabs.current?.scrollTo({ x: nativeEvent.layout.x - unit2x(60), animated: false })
                : undefined
            }
            style={[styles.tab, name === chosen ? bg.gray_800 : bg.gray_50]}
          >
            <Text style={[font.baseM26, name === chosen ? c.white : c.gray_700]}>{title}</Text>
          </Pressable>
        ))}
      </ScrollView>
      {section && (
        <View key={section.name} style={layout.flex}>
          <section.Content />
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 0, marginBottom: unit2x(8) },
  tabRow: { paddingHorizontal: unit2x(15), columnGap: unit2x(6) },
  tab: {
    height: unit2x(32),
    justifyContent: 'center',
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(16),
  },
});
