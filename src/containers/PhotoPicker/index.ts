export { CameraRollPicker, type CameraRollPickerProps } from './CameraRollPicker';
