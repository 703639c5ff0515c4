import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import {
  bg,
  c,
  color,
  font,
  getHitslop,
  getStatusBarHeight,
  headerTitleStyle,
  layout,
  unit2x,
} from '@/theme';
import { images } from '@/theme/images';
import { sections } from './sections';

/** Everything that screens are put together from, in all its states. Only builds for development have it. */
export default function ShowroomScreen({ route }: ScreenProps<'Showroom'>) {
  const navigation = useNavigation();
  const [chosen, setChosen] = useState(route.params?.section ?? sections[0]?.name);
  const section = sections.find(({ name }) => name === chosen);

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Pressable
          role="button"
          aria-label="뒤로 가기"
          hitSlop={getHitslop(10, 10, 10, 10)}
          onPress={() => navigation.goBack()}
          style={styles.back}
        >
          <Image source={images.ic_24_back} style={styles.icon} />
        </Pressable>
        <Text role="heading" style={headerTitleStyle}>
          쇼룸
        </Text>
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs} role="tablist">
        {sections.map(({ name, title }) => (
          <Pressable
            key={name}
            role="tab"
            aria-selected={name === chosen}
            onPress={() => setChosen(name)}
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
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.white, paddingTop: getStatusBarHeight() },
  header: { height: unit2x(52), alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: unit2x(15) },
  icon: { width: unit2x(24), height: unit2x(24) },
  tabs: { flexGrow: 0, paddingHorizontal: unit2x(12), marginBottom: unit2x(8) },
  tab: {
    height: unit2x(32),
    justifyContent: 'center',
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(16),
    marginHorizontal: unit2x(3),
  },
});
