/*
 * Lists the banners that came with the route, one square picture with its title per row. A press
 * hands the whole banner to the press handler that the home's presses provide, so this screen
 * doesn't decide where it leads.
 */
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { Thumbnail } from '@/video-player/Thumbnail';
import { useBannerPress } from '../home/presses';

/**
 * The params are read without a check, since this route's type requires the banners. Rows are
 * keyed by position, which stays unique even if a banner occurs twice.
 */
export default function ShopBannerListScreen({ route }: ScreenProps<'ShopBannerList'>) {
  const press = useBannerPress();
  return (
    <Page title={t('bannerList/title')} showHeaderBottom={false}>
      <FlatList
        data={route.params.banners}
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <View style={styles.tile}>
            <Thumbnail
              backgroundSource={item.image}
              onClick={() => press(item)}
              coverComponent={<Text style={styles.title}>{item.title}</Text>}
            />
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { padding: unit2x(16), rowGap: unit2x(16) },
  tile: { width: unit2x(328), height: unit2x(328), borderRadius: unit2x(10), overflow: 'hidden' },
  title: { ...font.baseB52, lineHeight: unit2x(32), color: color.white },
});
