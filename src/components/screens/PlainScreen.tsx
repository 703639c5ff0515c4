import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

/** Stands in for a screen that is not built yet: it says where one is, and leads back. */
export function PlainScreen() {
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        {navigation.canGoBack() && (
          <Pressable role="button" aria-label="뒤로 가기" onPress={navigation.goBack} style={styles.back}>
            <Text style={styles.arrow}>‹</Text>
          </Pressable>
        )}
        <Text role="heading" style={styles.title}>
          {name}
        </Text>
      </View>
      <Text style={styles.text}>곧 만나요! 지금 준비하고 있어요.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
  header: { height: 56, alignItems: 'center', justifyContent: 'center' },
  back: {
    position: 'absolute',
    left: 0,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { fontSize: 32, lineHeight: 36 },
  title: { fontSize: 16 },
  text: { marginTop: 120, textAlign: 'center', color: '#777' },
});
