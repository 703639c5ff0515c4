/*
 * Shows a switch for each kind of notification, in titled groups, above them either a guide or a
 * button to the system settings. Two things decide what a switch does: the system permission makes
 * it usable, and the member's consent sets its position. Consents come from useConsents, which
 * takes each change through updateFlag and hands the new values back, so the switches keep no
 * state here. Until the consents are loaded, a loading window is shown along with the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Switch, Text, View } from 'react-native';
import { LoadingWindow } from '@/components/Loading';
import { Page } from '@/components/Page';
import { IsIOS } from '@/config/environment';
import type { ConsentKey } from '@/entities/person/consents';
import { opener } from '@/platform/opener';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { FormButton } from '../parts/form';
import { useSystemNotification } from '../parts/useSystemNotification';
import { useConsents } from './useConsents';

/**
 * Each outer key is the text key of a group title and also its React key. A row pairs the consent
 * to change with the text key of its label, and the order here is the order on screen. Each row
 * needs a second text under the same key plus '/subtitle': 'alert/follow' also uses
 * 'alert/follow/subtitle'.
 */
const groups: Record<string, [ConsentKey, text: string][]> = {
  'notification/setting/activityAlarm': [
    ['service', 'notification/setting/myActivityAlarm'],
    ['follow', 'alert/follow'],
  ],
  'notification/setting/serviceAlarm': [
    ['marketing', 'alert/marketing'],
    ['event', 'notification/setting/eventAlarm'],
    ['contents', 'notification/setting/contentsAlarm'],
  ],
};

/**
 * While consents are undefined, each switch stands at on, because ?? true also covers a key that
 * is missing from the loaded set; a stored false is kept. With the system permission off, the
 * switches keep showing their consent but can't be moved, so a member sees what will apply once it
 * is turned on.
 */
export default function ServiceNotification() {
  const navigation = useNavigation();
  // Decides both the block at the top and whether the rows are enabled, so the button to the
  // settings appears exactly when the switches are locked.
  const { isOnNotification } = useSystemNotification();
  const { consents, updateFlag } = useConsents();
  // Debounced, so that a quick double tap doesn't ask for the settings twice.
  const openSettings = useDebouncedPress(() => void opener.openSettings());
  // Turns off the swipe that goes back on this screen. It runs as an effect because options of the
  // navigator must not be set during render.
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);

  return (
    <Page title={t('setting/editNotification')}>
      <View style={layout.flex}>
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={[styles.block, styles.guide]}>
            {isOnNotification ? (
              <Text style={styles.guideText}>{t('notification/setting/guide')}</Text>
            ) : (
              <>
                <Text style={styles.information}>{t('notification/setting/information')}</Text>
                <FormButton label={t('notification/on')} onPress={openSettings} style={styles.pill} />
              </>
            )}
          </View>
          {Object.entries(groups).map(([title, rows]) => (
            <View key={title} style={styles.block}>
              <Text role="heading" style={styles.group}>
                {t(title)}
              </Text>
              {rows.map(([key, text]) => (
                <RenderItem
                  key={key}
                  text={text}
                  notificationStatus={consents?.[key] ?? true}
                  isEnabled={isOnNotification}
                  onSwitch={(isOn) => updateFlag(key, isOn)}
                />
              ))}
            </View>
          ))}
        </ScrollView>
        {!consents && <LoadingWindow />}
      </View>
    </Page>
  );
}

interface RenderItemProps {
  text: string;
  notificationStatus: boolean;
  /**
   * Stands for the system permission, not for the consent: a row can be on and disabled at the
   * same time.
   */
  isEnabled: boolean;
  onSwitch: (isOn: boolean) => void;
}

/** Browsers colour the thumb of a switch that is on by a name of its own. */
const thumb = { thumbColor: color.white, activeThumbColor: color.white };

/**
 * The switch is controlled: it shows notificationStatus, so onSwitch has to lead to a new value or
 * the switch returns to its old place. The extra dimming of a disabled switch is left out on iOS.
 */
const RenderItem = ({ text, notificationStatus, isEnabled, onSwitch }: RenderItemProps) => (
  <View style={styles.row}>
    <View style={layout.flex}>
      <Text style={styles.title}>{t(text)}</Text>
      <Text style={styles.subText}>{t(`${text}/subtitle`)}</Text>
    </View>
    <Switch
      aria-label={t(text)}
      value={notificationStatus}
      disabled={!isEnabled}
      onValueChange={onSwitch}
      trackColor={{ true: color.primary_pink, false: color.gray_150 }}
      {...thumb}
      style={!isEnabled && !IsIOS && styles.dimmed}
    />
  </View>
);

const styles = StyleSheet.create({
  block: {
    paddingVertical: unit2x(20),
    paddingHorizontal: unit2x(12),
    rowGap: unit2x(20),
    borderBottomWidth: unit2x(1),
    borderColor: color.gray_50,
  },
  guide: { alignItems: 'center', rowGap: unit2x(8) },
  guideText: { ...font.baseR28, textAlign: 'center', color: color.gray_400 },
  information: { ...font.baseSB28, textAlign: 'center', color: color.black3 },
  pill: {
    width: unit2x(130),
    height: unit2x(36),
    borderRadius: unit2x(18),
    backgroundColor: color.primary_pink,
  },
  group: { ...font.baseB28, color: color.black1 },
  row: { flexDirection: 'row', alignItems: 'flex-end', columnGap: unit2x(12) },
  title: { ...font.baseM32, color: color.gray_800 },
  subText: { ...font.baseR26, marginTop: unit2x(3), color: color.gray_400 },
  dimmed: { opacity: 0.3 },
});
