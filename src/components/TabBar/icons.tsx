/*
 * Holds the table that pairs each tab with its label key and the component that draws its icon.
 * Two tabs get that component from a shared factory, as only picture and label differ; the other
 * three name one of their own.
 */
import type { ReactNode } from 'react';
import { Image } from 'react-native';
import { getImage } from '@/theme/images';
import { IconWithNewRedDot } from '../RedDot';
import { LabelledIcon } from './LabelledIcon';
import { MatchingIcon } from './MatchingIcon';
import { StoreIcon } from './StoreIcon';
import { getNameSuffix, tabNavigationStyle, type TabTheme } from './style';

/**
 * The table is a Record over these names, so a name added here won't compile until it has an entry
 * there.
 */
export type TabName = 'Home' | 'Rank' | 'Matching' | 'Store' | 'MyQiv';
type IconProps = { focused: boolean; theme?: TabTheme };

type Tab = { label: string; Icon: (props: IconProps) => ReactNode };

/**
 * Runs once for each entry while the table is built, so the component keeps its identity and React
 * doesn't remount it on a render.
 */
const plain = (name: string, label: string): Tab => ({
  label,
  Icon({ focused, theme = 'light' }) {
    const source = getImage(`${name}${getNameSuffix(focused, theme)}`);
    const icon = <Image source={source} style={tabNavigationStyle.icon} />;
    return <LabelledIcon icon={icon} label={label} focused={focused} theme={theme} />;
  },
});

function RankIcon({ focused, theme = 'light' }: IconProps) {
  const source = getImage(`icon_ranking${getNameSuffix(focused, theme)}`);
  const icon = <IconWithNewRedDot source={source} redDotTarget="personal_color_rank" />;
  return <LabelledIcon icon={icon} label="gnb/ranking" focused={focused} theme={theme} />;
}

/** In the order in which they show. The Matching icon has no label; its name is for screen readers. */
export const tabs: Record<TabName, Tab> = {
  Home: plain('icon_home', 'gnb/home'),
  Rank: { label: 'gnb/ranking', Icon: RankIcon },
  Matching: { label: 'gnb/matching', Icon: MatchingIcon },
  Store: { label: 'gnb/store', Icon: StoreIcon },
  MyQiv: plain('icon_my', 'gnb/myQiv'),
};
