/*
 * Draws the shop tab's picture and lays a small mark over its corner while the current version is
 * unseen. The version comes from the common codes in the app's state and becomes part of a red
 * dot's name. That name yields both the seen flag and the function that sets it, which is handed
 * on to run when the tab is entered.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTabEntering } from '@/store/buses/tabs';
import { contentCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { unit2x } from '@/theme';
import { getImage, images } from '@/theme/images';
import { useCommonCodeRedDot } from '../RedDot';
import { LabelledIcon } from './LabelledIcon';
import { getNameSuffix, tabNavigationStyle, type TabTheme } from './style';

/** The shop's tab is marked as new until it was entered, once for every version that the server names. */
export function StoreIcon({ focused = false, theme = 'light' }: { focused?: boolean; theme?: TabTheme }) {
  const rows = useAppSelector((state) => state.commonCode[contentCode.bottomGnB]);
  // Missing rows, a missing store row and an empty cdEtc1 all end as '0', which never shows the
  // mark.
  const version = rows?.find((row) => row.cdId === 'store')?.cdEtc1 || '0';
  const news = version === '0' ? '' : `$BOTTOM_GNB_SHOP$@${version}`;
  const [seen, markSeen] = useCommonCodeRedDot(news);
  useTabEntering('Store', markSeen);

  const icon = (
    <View>
      <Image
        source={getImage(`icon_store${getNameSuffix(focused, theme)}`)}
        style={tabNavigationStyle.icon}
      />
      {news !== '' && !seen && <Image source={images.gnb_new} style={styles.new} />}
    </View>
  );
  return <LabelledIcon icon={icon} label="gnb/store" focused={focused} theme={theme} />;
}

const styles = StyleSheet.create({
  new: { position: 'absolute', top: 0, right: unit2x(-7.5), width: unit2x(14), height: unit2x(14) },
});
