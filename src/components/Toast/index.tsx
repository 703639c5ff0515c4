import { createContext, use, useEffect, useState, type PropsWithChildren, type ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import LibraryToast from 'react-native-toast-message';
import type { ToastProps } from '@/shared/toasts';
import { toastBus } from '@/store/buses/toasts';
import { useAfter } from '@/store/hooks/timing';
import { RemountView } from '../Layout';
import { CommonToast, CopyAdminEmail, CosmeticLikeToast, LinkToast, SavePersonalColor } from './views';

type Renderers = { [Type in keyof ToastProps]?: (toast: { props: ToastProps[Type] }) => ReactElement };

/** Longer than a toast slides in, across the buttons at the foot of the screen. */
const SLIDE = 500;
const Standing = createContext(true);

/** Lets presses through to what they were meant for until the toast stands. */
const Slide = ({ children }: PropsWithChildren) => (
  <View style={{ pointerEvents: use(Standing) ? 'auto' : 'none' }}>{children}</View>
);

export const toastMessageConfig = {
  // Drawn anew for every like, so that two in a row are seen as two.
  cosmeticLike: ({ props }) => (
    <Slide>
      <RemountView dependencies={[props]}>
        <CosmeticLikeToast props={props} />
      </RemountView>
    </Slide>
  ),
  commonToast: ({ props }) => (
    <Slide>
      <CommonToast props={props} />
    </Slide>
  ),
  linkPersonalColor: ({ props }) => (
    <Slide>
      <LinkToast props={props} />
    </Slide>
  ),
  linkSkinMatchingResult: ({ props }) => (
    <Slide>
      <LinkToast props={props} />
    </Slide>
  ),
  copyAdminEmail: () => <CopyAdminEmail />,
  savePersonalColor: () => <SavePersonalColor />,
} satisfies Renderers;

/** The one place where toasts show; the root draws it above every screen, and adds the kinds that know more. */
export function ToastHost({ more }: { more?: Renderers }) {
  const [stage, setStage] = useState<'away' | 'sliding' | 'standing'>('away');
  useAfter(SLIDE, () => setStage('standing'), stage === 'sliding');
  useEffect(() => toastBus.listen((toast) => (toast ? LibraryToast.show(toast) : LibraryToast.hide())), []);
  return (
    <View style={[styles.layer, stage === 'away' && styles.away]}>
      <Standing value={stage === 'standing'}>
        <LibraryToast
          config={{ ...toastMessageConfig, ...more }}
          // One that takes another's place doesn't slide.
          onShow={() => setStage((now) => (now === 'away' ? 'sliding' : now))}
          onHide={() => setStage('away')}
        />
      </Standing>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  // The library keeps the last toast out of sight, where a browser's Tab key would still find its button.
  away: { visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: '300ms' } as ViewStyle,
});
