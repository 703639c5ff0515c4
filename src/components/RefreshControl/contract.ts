import type { RefreshControlProps as SystemProps } from 'react-native';

/** The scroll view adds the style and, as the child, itself. */
export type RefreshControlProps = Pick<
  SystemProps,
  'refreshing' | 'onRefresh' | 'enabled' | 'progressViewOffset' | 'style' | 'children'
>;
