/*
 * Shows the goods of one theme in two columns, read page by page. The route's params give the
 * title, the theme to ask for and a code that is only handed on to the cells. The paged query
 * feeds the list, and until it has data a waiting view stands in, with a retry after a failure.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { loadRelativeGoods, rowsOf } from '@/api/rest';
import { NavigationTitleCenter } from '@/components/Header';
import { Blank } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { GoodsTwoColumns } from '@/entities/cosmetic/GoodsTwoColumns';
import { usePaginationQuery } from '@/store/hooks/usePaginationQuery';
import { t } from '@/store/texts';
import { bg, color, isIPhoneX, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { goodsKey } from '../model';

/**
 * Sent with the request only. A page shorter than this is not taken for the last one.
 */
const PAGE_SIZE = 20;

function GoodsHeader({ title }: { title: string }) {
  const navigation = useNavigation();
  return (
    <NavigationTitleCenter
      navigation={navigation}
      title={title}
      theme="dark"
      showHeaderBottom={false}
      showRightIcon={images.icon_home_24_white}
      rightIconLabel={t('header/home')}
      onClickRightIcon={() => navigation.navigate('Home')}
    />
  );
}

/** The cosmetics of one theme. It begins anew whenever it comes to the front. */
export default function RelativeGoods({ route }: ScreenProps<'RelativeGoods'>) {
  // The route may open without params, so an empty object stands in before the fields are taken
  // out.
  const { title = '', themeId = '', ditc = '' } = route.params ?? {};
  const pages = usePaginationQuery(
    async (page) => {
      // Only an empty page ends the list: 45 goods come as 20, 20 and 5, and a fourth, empty
      // answer sets `isEnd`.
      const response = await rowsOf(loadRelativeGoods(themeId, page, PAGE_SIZE));
      return { response, isEnd: response.length === 0 };
    },
    { isFresh: true, refreshDependencies: [themeId] },
  );

  // The header lies outside the condition, so the title stays up while the goods load or have
  // failed.
  return (
    <View style={styles.page}>
      <GoodsHeader title={title} />

      {pages.data ? (
        <RecyclingList
          pages={pages}
          data={pages.data}
          numColumns={2}
          keyExtractor={goodsKey}
          renderItem={({ item }) => (
            <GoodsTwoColumns
              item={item}
              themeId={themeId}
              ditc={ditc}
              from="relativeGoods"
              place="RelativeGoods"
            />
          )}
          contentContainerStyle={styles.grid}
          ListFooterComponent={<Blank size={unit2x(isIPhoneX() ? 40 : 20)} />}
          showsVerticalScrollIndicator={false}
          onEndReachedThreshold={0.5}
        />
      ) : (
        <View style={[layout.flex, pages.hasFailed && bg.white]}>
          <Waiting error={pages.hasFailed} onRetry={pages.retry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.black5 },
  grid: { paddingLeft: unit2x(12) },
});
