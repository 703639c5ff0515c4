/*
 * Shows one past deal with its products in a two-column grid. The deal arrives whole in the route
 * params and is drawn by Item above the grid, while its id is used to fetch the products page by
 * page through getProductsInSection. A product cell either opens the product's own page or sends
 * an encore request, and the outcome of that request is told in a toast.
 */
import { useRef } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { graphqlApi } from '@/api/graphql';
import { Page } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { RecyclingList } from '@/components/RecyclingList';
import type { ScreenProps } from '@/components/screens';
import { IsIOS } from '@/config/environment';
import { useOpenLink } from '@/shared/links/useOpenLink';
import { commonToast, showToast, tellRefusal } from '@/shared/toasts';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { usePaginationQuery, withoutRepeats } from '@/store/hooks/usePaginationQuery';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import navigation from '@/store/navigation';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, font, getBottomSpaceForIPhoneX, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Item } from './Item';
import { getProductsInSection, type SectionProduct } from './model';

/**
 * Serves both as the size asked for and as the measure of a full page, so the two can't drift
 * apart.
 */
const PAGE_SIZE = 20;

function ProductItem({ id: productId, thumbnail, name, soldOut }: SectionProduct) {
  const screen = useScreen();
  // Remembers a granted request while the cell stays mounted. The cell is keyed by product id, so
  // another product in the same place starts with a fresh ref.
  const isAsked = useRef(false);
  const open = useDebouncedPress(() => navigation.push('ProductDetail', { productId }));
  const askForEncore = useSingleRunCallback(async () => {
    // Once granted, `||=` skips the request, and a further press only repeats the toast. A falsy
    // answer leaves the ref open for another try.
    isAsked.current ||= await graphqlApi.shopEncoreProduct(productId);
    const title = isAsked.current ? 'deal/encore/toast' : 'alert/exceptionTitle';
    // commonToast takes the text key, whereas tellRefusal below is given the translated text as
    // well as this callback.
    const tell = () => showToast(commonToast({ title, bottomOffset: unit2x(IsIOS ? 40 : 20) }));
    if (isAsked.current) screen.whenBack(tell);
    else tellRefusal(screen, t(title), tell);
  });
  return (
    <View style={styles.card}>
      <Pressable role="link" onPress={open}>
        <CachedImage source={thumbnail} style={styles.picture} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.soldOut}>{soldOut ? 'SOLD OUT' : ''}</Text>
      </Pressable>
      <Pressable role="button" onPress={useDebouncedPress(askForEncore)} style={styles.encore}>
        <Image source={images.icon_expect_on} style={styles.icon} />
        <Text style={styles.encoreText}>{t('eventHistory/requestEncore')}</Text>
      </Pressable>
    </View>
  );
}

export default function EventHistoryDetail({ route }: ScreenProps<'EventHistoryDetail'>) {
  const { shopEventItem: deal } = route.params;
  // Serves the deal row above the grid; a deal without a link ignores the press.
  const openLink = useOpenLink('EventHistoryDetail');
  // Products are told apart by id across pages, because a list that shifts between two requests
  // can bring the same one twice.
  const pages = usePaginationQuery<SectionProduct>(
    async (page) => {
      // A rejection passes straight through, so a failed page is not mistaken for an empty last
      // one.
      const response = await getProductsInSection(deal.id, page, PAGE_SIZE);
      // With 33 products the second page brings 13 and ends the list. With exactly 40 it takes a
      // third, empty page to find the end.
      return { response, isEnd: response.length < PAGE_SIZE };
    },
    {},
    withoutRepeats(({ id }) => id),
  );

  return (
    <Page title={t('deal/past')} showHeaderBottom={false}>
      <RecyclingList
        pages={pages}
        data={pages.data}
        numColumns={2}
        renderItem={({ item, index }) => (
          <View style={index % 2 ? styles.right : styles.left}>
            <ProductItem key={item.id} {...item} />
          </View>
        )}
        above={[
          <View key="deal">
            <Item item={deal} isSmall onPress={() => deal.link && openLink(deal.link)} />
          </View>,
        ]}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

/**
 * With columns of 180, the left card takes 16 + 156 and the right one 8 + 156, which leaves 16 at
 * both edges and 16 between them. The fixed heights of the name and the sold-out line hold their
 * space even when short or empty, so the encore buttons of a row line up.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: getBottomSpaceForIPhoneX(30) },
  left: { paddingLeft: unit2x(16) },
  right: { paddingLeft: unit2x(8) },
  card: { width: unit2x(156), marginBottom: unit2x(16) },
  picture: { width: unit2x(156), height: unit2x(156), borderRadius: unit2x(8) },
  name: {
    ...font.baseR28,
    height: unit2x(40),
    marginTop: unit2x(8),
    lineHeight: unit2x(20),
    color: color.black3,
  },
  soldOut: { ...font.baseB26, height: unit2x(18), lineHeight: unit2x(18), color: color.gray3 },
  encore: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(4),
    height: unit2x(36),
    marginTop: unit2x(16),
    borderWidth: 1,
    borderColor: color.gray_150,
    borderRadius: unit2x(5),
  },
  icon: { width: unit2x(18), height: unit2x(18) },
  encoreText: { ...font.baseM26, color: color.black3 },
});
