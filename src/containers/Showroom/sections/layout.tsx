/*
 * Demonstrates spacing, separators, forced remounting and keyboard tracking on one page. A version
 * number is the dependency given to RemountView around a Counter, while two keyboard hooks feed
 * the line of text under an input. That input is uncontrolled, and what is typed in it is not
 * read.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import {
  Blank,
  RemountView,
  Separator,
  useDeviceKeyboardHeight,
  useKeyboardHandler,
} from '@/components/Layout';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { bg, c, color, font, unit2x } from '@/theme';

export const title = '배치';

/**
 * Keeps its count in local state so that a remount can be seen: after three presses it reads 3,
 * and a fresh instance starts again from 0.
 */
const Counter = () => {
  const [count, setCount] = useState(0);
  return <PressRow text={`${count}번 눌렀어요`} onPress={() => setCount(count + 1)} />;
};

export function Content() {
  // A press changes the dependencies from [1] to [2]. Counter takes no props, so its number is
  // what reveals whether it was rebuilt.
  const [version, setVersion] = useState(1);
  const shown = useKeyboardHandler();
  // The height may be fractional and is rounded for display, so 291.4 prints as 291.
  const { deviceKeyboardHeight } = useDeviceKeyboardHeight();
  return (
    <Page>
      <Shelf name="Blank">
        <View style={bg.pink3}>
          <Blank size={unit2x(16)} />
        </View>
      </Shelf>
      <Shelf name="Separator">
        <Separator />
        <Blank size={unit2x(12)} />
        <View style={styles.columns}>
          <Text style={[font.baseR28, c.black3]}>팔로워</Text>
          <Separator vertical />
          <Text style={[font.baseR28, c.black3]}>팔로잉</Text>
        </View>
      </Shelf>
      <Shelf name="RemountView">
        <RemountView dependencies={[version]}>
          <Counter />
        </RemountView>
        <PressRow text="새로 만들기" onPress={() => setVersion(version + 1)} />
      </Shelf>
      <Shelf name="useKeyboardHandler, useDeviceKeyboardHeight">
        <TextInput
          aria-label="키보드"
          placeholder="눌러 보세요"
          placeholderTextColor={color.placeholderDefaultColor}
          style={[font.baseR28, styles.field, bg.gray_10]}
        />
        <Blank size={unit2x(8)} />
        <Text style={[font.baseR26, c.gray_700]}>
          키보드가 {shown ? '올라와 있어요' : '내려가 있어요'} · {Math.round(deviceKeyboardHeight)}
        </Text>
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', height: unit2x(20), gap: unit2x(12) },
  field: { height: unit2x(44), borderRadius: unit2x(12), paddingHorizontal: unit2x(14) },
});
