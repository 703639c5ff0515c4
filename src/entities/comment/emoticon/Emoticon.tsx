/*
 * Draws one emoticon from the catalogue with a name for screen readers; unless a size is given it
 * fills a square of unit2x(120), and contain keeps its proportions in any other.
 */
import { View } from 'react-native';
import { CachedImage } from '@/components/Pictures/CachedImage';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { getEmoticon } from './catalogue';

type EmoticonProps = { group: number; index: number; width?: number; height?: number };

export const Emoticon = ({ group, index, width = unit2x(120), height = unit2x(120) }: EmoticonProps) => (
  <View role="img" aria-label={t('emoticon/name', group, index)} style={{ width, height }}>
    <CachedImage source={getEmoticon(group, index)} contentFit="contain" style={{ width, height }} />
  </View>
);
