import { showAlert } from '@/platform/alert';
import { opener } from '@/platform/opener';
import type { Screen } from '@/store/navigation/screen';
import { t } from '@/store/texts';

/** For a screen that is of no use without a permission: both answers leave it, one of them for the settings. */
export function alertMissingPermission(textKey: string, screen: Screen) {
  const leave = () => screen.goBack();
  const gotoSetting = () => {
    leave();
    void opener.openSettings();
  };
  const buttons = [
    { text: t('permission/gotoSetting'), onPress: gotoSetting },
    { text: t('ok'), onPress: leave },
  ];
  screen.whenBack(() => showAlert(t('alert'), t(textKey), buttons, { cancelable: false }));
}
