import { Share as System } from 'react-native';
import type { Share } from './contract';

export const share: Share = async ({ title, url }) => {
  const { action } = await System.share({ title, message: url });
  return action === System.dismissedAction ? 'dismissed' : 'shared';
};
