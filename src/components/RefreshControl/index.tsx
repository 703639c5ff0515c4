import { RefreshControl as System } from 'react-native';
import { color } from '@/theme';
import type { RefreshControlProps } from './contract';

/** Pull to refresh: the `refreshControl` of any list or scroll view. React Native's own is dead in browsers. */
export const RefreshControl = (props: RefreshControlProps) => (
  <System colors={[color.primary_pink]} tintColor={color.primary_pink} {...props} />
);
