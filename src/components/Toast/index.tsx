import type { ReactElement } from 'react';
import LibraryToast from 'react-native-toast-message';
import { RemountView } from '@/components/Layout';
import type { ToastDescriptor, ToastProps } from './builders';
import { CommonToast, CopyAdminEmail, CosmeticLikeToast, LinkToast, SavePersonalColor } from './views';

export * from './builders';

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

/** The one place where toasts show; the root draws it above every screen. */
export function ToastHost() {
  return <LibraryToast config={toastMessageConfig as never} />;
}

export const showToast = (descriptor: ToastDescriptor) => LibraryToast.show(descriptor);
export const hideToast = () => LibraryToast.hide();
