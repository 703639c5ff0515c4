import { createContext, use, type PropsWithChildren, type ReactElement } from 'react';
import { View } from 'react-native';
import type { ToastProps } from '@/shared/toasts';
import { RemountView } from '../Layout';
import { CommonToast, CopyAdminEmail, CosmeticLikeToast, LinkToast, SavePersonalColor } from './views';

export type Renderers = { [Type in keyof ToastProps]?: (toast: { props: ToastProps[Type] }) => ReactElement };

/** Longer than a toast slides in, across the buttons at the foot of the screen. */
export const SLIDE = 500;
export const Standing = createContext(true);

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
