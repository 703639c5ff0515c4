/*
 * Draws the top bar of the video page, with a back arrow on the left, home and search on the right
 * and a thin band beneath. While the comments are up it shrinks to an empty strip.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BackButton, HeaderBar, HeaderIcon, SearchButton } from '@/components/Header';
import { Blank } from '@/components/Layout';
import { memo } from '@/platform/memo';
import { t } from '@/store/texts';
import { color, getStatusBarHeight, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Gives its room to the comments while they are shown. */
export const VideoHeader = memo(({ isShowComments = false }: { isShowComments?: boolean }) => {
  const navigation = useNavigation();
  // The hook above has to run before this return, so that both branches call the same hooks. The
  // strip still covers the status bar's height plus a small margin, which keeps the player below
  // the clock.
  if (isShowComments) return <Blank size={getStatusBarHeight() + unit2x(5)} />;
  return (
    <>
      <HeaderBar
        barStyle="light-content"
        containerStyle={styles.bar}
        leftComponent={<BackButton source={images.icon_back_arrow_dark} />}
        rightComponent={
          <>
            <HeaderIcon
              source={images.header_home_dark}
              label={t('header/home')}
              onPress={() => navigation.navigate('Home')}
            />
            <Blank horizontal size={unit2x(18)} />
            <SearchButton isDarkTheme />
          </>
        }
      />
      <View style={styles.band} />
    </>
  );
});

const styles = StyleSheet.create({
  bar: { paddingHorizontal: unit2x(14), backgroundColor: color.gray_900 },
  band: { height: unit2x(10), backgroundColor: color.black5 },
});
