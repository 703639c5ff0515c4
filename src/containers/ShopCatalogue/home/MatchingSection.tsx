/*
 * Draws the home block of personally discounted products as a looping carousel of cards. Each card
 * works out its own price and standing, and offers a button to issue the discount while that
 * standing is open. The section owns the logging and navigation and passes them down as callbacks,
 * so a card press logs and then opens the product, while the button logs and then starts the
 * matching.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { LoadingWindow } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { moneyWon } from '@/entities/product/formats';
import type { MatchingEventItem } from '@/entities/product/matchingDiscount';
import { useOwnItemPrice } from '@/entities/product/matchingOffers';
import { openProduct } from '@/entities/product/openProduct';
import { SeeAllButton, StoreSectionHeader } from '@/entities/product/SectionHeader';
import { ProductSticker } from '@/entities/product/stickers';
import { useItemMatching } from '@/entities/product/useItemMatching';
import { appNavigator, follow } from '@/shared/links/navigator';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import type { ImagePriority } from '../products/layouts';
import type { ContentOf } from './contents';
import { logHomeClick, usePress } from './presses';

/**
 * Cards are 280 wide in a window of 360, which leaves 40 at either side for the neighbours. Both
 * scales are 1, so neighbours are not shrunk.
 */
const parallax = { type: 'parallax', offset: unit2x(73), scale: 1, adjacentScale: 1 } as const;

interface MatchingSectionProps {
  banners: ContentOf<'MatchingSection'>;
  imageLoadingPriority?: ImagePriority;
}

/**
 * `onMatch` only reports the press to the section; the card runs the matching itself.
 */
interface MatchingCardProps {
  item: MatchingEventItem;
  priority: 'high' | 'normal';
  onOpen: () => void;
  onMatch: () => void;
}

function MatchingCard({ item, priority, onOpen, onMatch }: MatchingCardProps) {
  const { price, rate, standing } = useOwnItemPrice(item);
  // An open standing marks the rate as an upper bound and shows the button: a rate of 30 reads
  // "~30%" while open and "30%" otherwise. A rate of 0 is left out. The sticker has its own rule
  // and stays until the standing is 'gone'.
  const isOpen = standing === 'open';
  const [isBusy, match] = useItemMatching(item, { type: 'shop_home' });
  // The button lies inside the card's own Pressable. The inner one takes the touch, so issuing a
  // discount does not open the product as well.
  const pressMatch = usePress(() => {
    onMatch();
    void match();
  });
  return (
    <Pressable role="link" onPress={onOpen} style={styles.card}>
      <CachedImage source={item.thumbnail && { ...item.thumbnail, priority }} style={styles.picture} />
      <ProductSticker isMatchingDiscount={standing !== 'gone'} />
      <View style={styles.foot}>
        <View style={layout.flex}>
          <Text style={styles.price}>
            {rate > 0 && <Text style={styles.rate}>{`${isOpen ? '~' : ''}${rate}% `}</Text>}
            {moneyWon(price)}
          </Text>
          <Text numberOfLines={1} style={styles.name}>
            <Text style={font.baseB26}>{item.brandName}</Text>
            {` ${item.name}`}
          </Text>
        </View>
        {isOpen && (
          <Pressable role="button" onPress={pressMatch} style={styles.button}>
            <Text style={styles.buttonText}>{t('matchingDiscount/issue')}</Text>
            {isBusy && <LoadingWindow size="small" />}
          </Pressable>
        )}
      </View>
    </Pressable>
  );
}

/** Products that cost less the better they suit a person. */
export function MatchingSection({
  banners: { item: items, link, title },
  imageLoadingPriority,
}: MatchingSectionProps) {
  // Without an item the event names the section alone, as for "see all"; with one it also carries
  // the product.
  const log = (item?: MatchingEventItem) =>
    logHomeClick({
      type: 'section_matchdiscount',
      section_name: title,
      ...(item && { product_id: item.productId, product_name: item.productNameForLog }),
    });

  const seeAll = usePress(() => {
    // A block written without a link arrives with an empty object, and then the press neither logs
    // nor navigates.
    if (Object.keys(link).length === 0) return;
    // The link's name is taken out because the target is fixed to 'EventDetail'; what remains
    // becomes the route's parameters.
    const { link: _name, ...params } = link;
    log();
    follow(appNavigator, 'push', 'EventDetail', params);
  });
  const open = usePress((item: MatchingEventItem) => {
    log(item);
    openProduct(item);
  });
  // This return has to stay below the hooks, which React needs to run in the same order at each
  // render.
  if (items.length === 0) return null;

  // Cards know two priorities only, so 'low' and a missing value both become 'normal'.
  const priority = imageLoadingPriority === 'high' ? 'high' : 'normal';
  return (
    <View style={styles.block}>
      <StoreSectionHeader title={title} rightComponent={<SeeAllButton onClick={seeAll} />} />
      <Carousel
        loop
        data={items}
        width={unit2x(360)}
        height={unit2x(335)}
        layout={parallax}
        renderWindowSize={5}
        renderItem={({ item }) => (
          <MatchingCard item={item} priority={priority} onOpen={() => open(item)} onMatch={() => log(item)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: unit2x(24) },
  card: {
    flex: 1,
    width: unit2x(280),
    alignSelf: 'center',
    borderRadius: unit2x(10),
    borderWidth: 1,
    borderColor: color.gray_90,
    overflow: 'hidden',
  },
  picture: { width: unit2x(280), height: unit2x(262) },
  foot: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: unit2x(8),
    paddingHorizontal: unit2x(14),
  },
  price: { ...font.baseB34, lineHeight: unit2x(24), color: color.defaultFontColor },
  rate: { color: color.primary_pink },
  name: { ...font.baseR26, lineHeight: unit2x(18), color: color.gray_800 },
  button: {
    height: unit2x(32),
    paddingHorizontal: unit2x(12),
    justifyContent: 'center',
    borderRadius: unit2x(16),
    backgroundColor: color.gray_800,
  },
  buttonText: { ...font.baseB24, color: color.white },
});
