import type { TextProps } from 'react-native';

export interface ClampedTextProps extends TextProps {
  /** Whether the text runs on past `numberOfLines`; told again when the text or its width changes. */
  onCut: (isCut: boolean) => void;
}
