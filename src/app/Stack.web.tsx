import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { color } from '@/theme';
import type { Stack as PhoneStack } from './Stack';

/**
 * Screens lie on one another, and each puts itself away when it is covered. The library's view for browsers would
 * throw their layout away, and brings a header that we never show: a seventh of the first load.
 */
function Pages(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => (
        <View key={key} aria-hidden={index !== state.index} style={styles.page}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </View>,
  );
}

export const Stack: typeof PhoneStack = createNavigatorFactory(Pages)();

const styles = StyleSheet.create({
  stack: { flex: 1 },
  page: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
});
