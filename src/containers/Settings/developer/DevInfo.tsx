/*
 * A developer panel with language buttons, device readings, a link converter and a set of cheats,
 * closed by the debug tools. Readings are collected into one object, on mount and again whenever a
 * cheat calls the function it is handed. The text typed as argument is passed to the cheats at
 * each render, so a press uses the latest input. In production the panel isn't mounted, so none of
 * its readings are taken.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { isProduction } from '@/config/environment';
import { clipboard } from '@/platform/clipboard';
import { deviceInfo } from '@/platform/deviceInfo';
import { orientation } from '@/platform/orientation';
import { app } from '@/platform/restart';
import { showShortToast } from '@/shared/toasts';
import { useRemoteConfig } from '@/store/hooks/state';
import { useOnMount } from '@/store/hooks/timing';
import { useLoad } from '@/store/hooks/useLoad';
import { changeLocale } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { cheats } from './cheats';
import { convertToAFLinkFormat } from './convertToAFLinkFormat';
import DevDebugTools from './DevDebugTools';
import { attempt, DevInput, Line, TextButtons } from './parts';

/**
 * Returns a function rather than acting, since the map below is built at import. The restart waits
 * for the locale change, so the app doesn't come up again before the new language has been set.
 */
const speak = (language: string) => () => changeLocale(language).then(() => app.restart());
const languages = { Vietnamese: speak('vi'), Korean: speak('ko'), English: speak('en') };

/**
 * Decimal megabytes, rounded to the nearest whole: 4_294_967_296 bytes give 4295, not 4096.
 */
const megabytes = (bytes: number) => Math.round(bytes / 1_000_000);

/**
 * Each key becomes a key of the memory line on the panel, so a new reading shows up there without
 * other changes. Every entry must return a promise or a value that can be awaited.
 */
const readings = {
  totalMemory: () => deviceInfo.totalMemory().then(megabytes),
  usedMemory: () => deviceInfo.usedMemory().then(megabytes),
  isLandscape: async () => (await orientation.current()) === 'LANDSCAPE',
};

/**
 * The check sits outside DevInfo so that its hooks and the reading on mount don't run in
 * production; an early return inside it would have to come after the hooks.
 */
export default function renderDevInfo() {
  return isProduction() ? null : <DevInfo />;
}

function DevInfo() {
  const { judge = '' } = useRemoteConfig();
  const { data: deviceId = '' } = useLoad(deviceInfo.id);
  // Starts empty and fills up key by key as readings arrive, so the line can show some of them
  // before others.
  const [deviceInfoContext, setDeviceInfoContext] = useState({});
  // A string, as it comes from the input; '1' holds until something is typed.
  const [argument, setArgument] = useState('1');
  const [linkValue, setLinkValue] = useState('');

  // The readings run independently, each in its own attempt, so a slow or failing one doesn't hold
  // back the others. The update builds on the old object, because several may finish close
  // together and a plain spread of the rendered state would lose all but the last.
  function gatherDeviceInfo() {
    for (const [key, read] of Object.entries(readings))
      attempt(async () => {
        const value = await read();
        setDeviceInfoContext((old) => ({ ...old, [key]: value }));
      })();
  }
  useOnMount(gatherDeviceInfo);

  // The converted link replaces the typed one in the field, whether or not copying works; the
  // toast appears only when it does.
  async function convertLink() {
    const converted = convertToAFLinkFormat(linkValue);
    setLinkValue(converted);
    if (await clipboard.copy(converted)) showShortToast('복사되었습니다..');
  }

  return (
    <View style={styles.panel}>
      <View style={styles.languages}>
        <TextButtons actions={languages} />
      </View>
      <Line>{`심사: ${judge}`}</Line>
      <Line>{`메모리: ${JSON.stringify(deviceInfoContext)}`}</Line>
      <Line>{`device: ${deviceId}`}</Line>
      <DevInput placeholder="출석가능일수 default:-1" onChangeText={setArgument} style={styles.argument} />
      <View style={layout.flexRow}>
        <DevInput
          placeholder="deep_link_value 값을 넣어주세요."
          value={linkValue}
          onChangeText={setLinkValue}
          style={styles.link}
        />
        <TextButtons actions={{ 생성: convertLink }} />
      </View>
      <View style={styles.cheats}>
        {Object.entries(cheats(argument, gatherDeviceInfo)).map(([title, action]) => (
          <CheatButton key={title} title={title} onPress={attempt(action)} />
        ))}
      </View>
      <DevDebugTools />
    </View>
  );
}

/**
 * The title doubles as the React key in the list above, so the titles of the cheats have to
 * differ.
 */
const CheatButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.cheat}>
    <Text style={styles.cheatText}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  panel: { rowGap: unit2x(6), paddingBottom: unit2x(100) },
  languages: { flexDirection: 'row', justifyContent: 'space-evenly' },
  argument: { ...font.baseB24, width: unit2x(220), borderColor: color.gray_150 },
  link: { ...font.baseB18, width: unit2x(250), borderColor: color.gray_150 },
  cheats: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(10) },
  cheat: { ...layout.center, width: unit2x(135), height: unit2x(27), opacity: 0.9, backgroundColor: 'red' },
  cheatText: { ...font.baseR22, color: color.white },
});
