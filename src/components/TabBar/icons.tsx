import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { IconWithNewRedDot } from '@/components/RedDot';
import { getImage } from '@/theme/images';
import { LabelledIcon } from './LabelledIcon';
import { MatchingIcon } from './MatchingIcon';
import { StoreIcon } from './StoreIcon';
import { getNameSuffix, tabNavigationStyle, type TabTheme } from './style';

export type TabName = 'Home' | 'Rank' | 'Matching' | 'Store' | 'MyQiv';
type IconProps = { focused: boolean; theme?: TabTheme };

const plain = (name: string, label: string) =>
  function PlainIcon({ focused, theme = 'light' }: IconProps) {
    const source = getImage(`${name}${getNameSuffix(focused, theme)}`);
    const icon = <Image source={source} style={tabNavigationStyle.icon} />;
    return <LabelledIcon icon={icon} label={label} focused={focused} theme={theme} />;
  };

function RankIcon({ focused, theme = 'light' }: IconProps) {
  const source = getImage(`icon_ranking${getNameSuffix(focused, theme)}`);
  const icon = <IconWithNewRedDot source={source} redDotTarget="personal_color_rank" />;
  return <LabelledIcon icon={icon} label="gnb/ranking" focused={focused} theme={theme} />;
}

/** In the order in which both bars show them. */
export const tabIcons: Record<TabName, (props: IconProps) => ReactNode> = {
  Home: plain('icon_home', 'gnb/home'),
  Rank: RankIcon,
  Matching: MatchingIcon,
  Store: StoreIcon,
  MyQiv: plain('icon_my', 'gnb/myQiv'),
};
