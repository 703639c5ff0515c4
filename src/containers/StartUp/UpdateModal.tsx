/*
 * Tells the person about an update and hands them over to the store. The box is visible from its
 * first render and keeps that state itself. Two paths close it: a store page that opened, after
 * which the app restarts on its return, and a skip, which calls `authDispatch` so that the start
 * goes on. A null `authDispatch` takes the skip button away.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DimmedModal } from '@/components/Popup/DimmedModal';
import { IsIOS } from '@/config/environment';
import { opener } from '@/platform/opener';
import { t } from '@/store/texts';
import { appleStoreUrl, playStoreUrl } from '@/store/urls/content';
import { alertWithOK } from '@/store/utils/alerts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { restartOnReturn } from './restartOnReturn';
import type { UpdateInfo } from './startUp';

/** Leads to the store; only an offered update can be skipped. */
export function UpdateModal({ updateInfo: { uri, message, authDispatch } }: { updateInfo: UpdateInfo }) {
  const [isVisible, setVisible] = useState(true);

  // Tries the addresses in turn: `||` reaches the platform's general store address only when
  // opening `uri` gives a falsy result.
  async function update() {
    // The given address may be for the store's app, which not every phone has.
    const isOpen = (await opener.open(uri)) || (await opener.open(IsIOS ? appleStoreUrl : playStoreUrl));
    // Returning here keeps the box up, so the person can press the button again, and registers no
    // restart for a store visit that didn't happen.
    if (!isOpen) {
      alertWithOK(t('alert'), t('update/noStore'));
      return;
    }
    setVisible(false);
    restartOnReturn();
  }

  // For an optional update, `startUp` returns without following the sign-in state and passes that
  // step along as `authDispatch`. Closing the box without this call would leave the start waiting.
  function skip() {
    authDispatch?.();
    setVisible(false);
  }

  return (
    <DimmedModal aria-label={t('update/title')} visible={isVisible} dimming={0.5}>
      {/* A browser focuses what comes first: the box, not the button that leaves the app. */}
      <View style={styles.box} tabIndex={-1}>
        <Text role="heading" style={styles.title}>
          {t('update/title')}
        </Text>
        <ScrollView style={styles.scroller}>
          <Text style={styles.message}>{message}</Text>
        </ScrollView>
        <Pressable role="button" aria-label={t('version/app/update')} onPress={update}>
          <Image source={images.button_50_px_update} style={styles.button} />
        </Pressable>
        {authDispatch && (
          <Text role="button" style={styles.skip} onPress={skip}>
            {t('update/freeSkip')}
          </Text>
        )}
      </View>
    </DimmedModal>
  );
}

const styles = StyleSheet.create({
  box: {
    width: unit2x(310),
    maxHeight: '85%',
    padding: unit2x(30),
    borderRadius: unit2x(10),
    backgroundColor: color.white,
    alignItems: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  title: { ...font.baseB36, color: color.gray_800, lineHeight: unit2x(24), textAlign: 'center' },
  scroller: { flexGrow: 0, alignSelf: 'stretch', marginTop: unit2x(10), marginBottom: unit2x(20) },
  message: {
    ...font.baseR28,
    color: color.gray_800,
    lineHeight: unit2x(22),
    letterSpacing: unit2x(-0.3),
    textAlign: 'center',
  },
  button: { width: unit2x(250), height: unit2x(50) },
  skip: { ...font.baseR30, color: color.gray_400, marginTop: unit2x(25), lineHeight: unit2x(20) },
});
