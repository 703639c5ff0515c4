// oxlint-disable-next-line no-restricted-imports -- this is where the others take it from
import { Modal as SystemModal, type ModalProps } from 'react-native';
import { ToastAbove } from '../Toast/ToastAbove';

/** A phone gives it a window of its own, above the app's with its toasts. So it shows them, too. */
export const Modal = ({ children, ...modal }: ModalProps) => (
  <SystemModal {...modal}>
    {children}
    <ToastAbove />
  </SystemModal>
);
