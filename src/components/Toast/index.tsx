import { useEffect, useState, type ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import LibraryToast from 'react-native-toast-message';
import type { ToastProps } from '@/shared/toasts';
import { toastBus } from '@/store/buses/toasts';
import { RemountView } from '../Layout';
import { CommonToast, CopyAdminEmail, CosmeticLikeToast, LinkToast, SavePersonalColor } from './views';

type Renderers = { [Type in keyof ToastProps]?: (toast: { props: ToastProps[Type] }) => ReactElement };

export const toastMessageConfig = {
  // Drawn anew for every like, so that two in a row are seen as two.
  cosmeticLike: ({ props }) => (
    <RemountView dependencies={[props]}>
      <CosmeticLikeToast props={props} />
    </RemountView>
  ),
  commonToast: ({ props }) => <CommonToast props={props} />,
  linkPersonalColor: ({ props }) => <LinkToast props={props} />,
  linkSkinMatchingResult: ({ props }) => <LinkToast props={props} />,
  copyAdminEmail: () => <CopyAdminEmail />,
  savePersonalColor: () => <SavePersonalColor />,
} satisfies Renderers;

/** The one place where toasts show; the root draws it above every screen, and adds the kinds that know more. */
export function ToastHost({ more }: { more?: Renderers }) {
  const [isShown, setShown] = useState(false);
  useEffect(() => toastBus.listen((toast) => (toast ? LibraryToast.show(toast) : LibraryToast.hide())), []);
  return (
    <View style={[styles.layer, !isShown && styles.away]}>
      <LibraryToast
        config={{ ...toastMessageConfig, ...more }}
        onShow={() => setShown(true)}
        onHide={() => setShown(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // The library keeps the last toast out of sight, where a browser's Tab key would still find its button.
  away: { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '300ms' } as ViewStyle,
});
