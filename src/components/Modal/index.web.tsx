// The toasts of a browser lie above all modals by themselves.
// oxlint-disable-next-line no-restricted-imports -- this is where the others take it from
export { Modal } from 'react-native';
