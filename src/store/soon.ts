// Stands in for types of modules that are about to land; goes away with them.
export interface CommonCodeRow {
  cdId: string;
  cdNm: string;
  cdNote?: string;
  cdEtc1?: string;
  cdEtc2?: string;
  ord?: number;
  cdItem?: string;
  cdDitc?: string | number;
  showType?: string;
  showOsType?: string;
  hideAndroidVersion?: string;
  hideIosVersion?: string;
}
export interface AlertButton {
  text: string;
  onPress?: () => void;
}
export interface GlobalAlertContent {
  title?: string;
  desc?: string;
  colorButton?: AlertButton;
  bottomButton?: AlertButton;
}
export const APPLE_SIGN = 'apple.com';
export function safeJsonParse(text: string | undefined): Record<string, unknown> | undefined {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
}
