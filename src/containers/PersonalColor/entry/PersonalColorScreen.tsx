/*
 * Leads from the introduction through the SDK's update and the camera permission to the colour
 * test. entryStage moves from intro to update to test, and each stage has a layer of its own. The
 * layers are drawn with the last stage first, so the earlier one lies on top and uncovers the next
 * as it fades. A failed update leads to the error screen, and a refused permission to an alert
 * whose two buttons both leave.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { MakeupSdkReleaser } from '@/entities/makeupSdk/MakeupSdkReleaser';
import { usePermission } from '@/entities/makeupSdk/usePermission';
import { requestGetLastResponse } from '@/entities/personalColor/client';
import { showAlert } from '@/platform/alert';
import { opener } from '@/platform/opener';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { layout } from '@/theme';
import { PersonalColorMatching } from '../test/PersonalColorMatching';
import { usePersonalColorChips } from '../test/usePersonalColorChips';
import { ContentUpdateViewV2 } from '../update/ContentUpdateViewV2';
import { AlphaFader } from './AlphaFader';
import { FirstTimePrologue } from './FirstTimePrologue';

type EntryStage = 'intro' | 'update' | 'test';

/** The one way into the colour test: the introduction, the SDK's update, the permission, the camera. */
export default function PersonalColorScreen({ route }: ScreenProps<'PersonalColor'>) {
  const { skipIntro = false, type = 'first' } = route.params ?? {};
  const screen = useScreen();
  // Read on mounting only: a later change of skipIntro doesn't move the stage.
  const [entryStage, setStage] = useState<EntryStage>(skipIntro ? 'update' : 'intro');
  // Asked for only during the introduction, whose buttons alone depend on it. An answer other than
  // null counts as history.
  const { latest: mayHaveHistory } = useLoad(
    async () => (await requestGetLastResponse()) !== null,
    entryStage === 'intro' && 'latest',
  );
  const { permissionStatus, requestPermissions } = usePermission(['CAMERA']);
  const { colorChips, load } = usePersonalColorChips();
  // The stage alone isn't enough, since it becomes test while permission and chips are still on
  // their way. Until both are there, the update's layer stays on top.
  const isReady = entryStage === 'test' && colorChips !== undefined && permissionStatus === 'granted';

  function afterUpdate(ok: boolean) {
    if (!ok) {
      screen.replace('PersonalColorError');
      return;
    }
    // Neither request waits for the other; isReady brings their outcomes together in whichever
    // order they arrive.
    setStage('test');
    requestPermissions();
    load();
  }

  // As an effect event it sees the current values without being a dependency, so a new render
  // doesn't show the alert again.
  const explainRefusal = useEffectEvent(() =>
    showAlert(t('alert'), t('permission/personalColor'), [
      {
        text: t('permission/gotoSetting'),
        onPress() {
          // Leaves first, so people who return from the settings don't find the refused test still
          // open.
          screen.goBack();
          void opener.openSettings();
        },
      },
      { text: t('ok'), onPress: () => screen.goBack() },
    ]),
  );
  useEffect(() => {
    if (permissionStatus === 'denied') screen.whenBack(() => explainRefusal());
  }, [permissionStatus, screen]);

  return (
    <View style={layout.safeArea}>
      <AlphaFader isVisible={isReady}>
        {colorChips && <PersonalColorMatching colorChips={colorChips} />}
      </AlphaFader>
      <AlphaFader isVisible={entryStage !== 'intro' && !isReady}>
        <ContentUpdateViewV2 updateStateCallback={afterUpdate} />
      </AlphaFader>
      <AlphaFader isVisible={entryStage === 'intro'}>
        <FirstTimePrologue type={type} hasHistory={mayHaveHistory} onClickMatch={() => setStage('update')} />
      </AlphaFader>
      <MakeupSdkReleaser />
    </View>
  );
}
