/*
 * Lays out the Store's home as one recycling list in which each item is a whole block. The type of
 * a block picks the section that draws it, and its content goes there as props. The same
 * scroll-to-top action serves the floating button and the press on the Store tab. When the shop
 * did not answer in full, the list ends in a footer that offers a retry.
 */
import { View } from 'react-native';
import { AnimatedTopButton } from '@/components/Header';
import { Band } from '@/components/Layout';
import { ListEnd, RecyclingList } from '@/components/RecyclingList';
import { SCROLL_OFFSET, useTopButton } from '@/components/Scroll';
import { memo } from '@/platform/memo';
import { useTabPress } from '@/store/buses/tabs';
import { layout } from '@/theme';
import { StoreMainBanner, StoreShortcuts } from './banners';
import type { StoreHomeContent } from './contents';
import { MatchingSection } from './MatchingSection';
import { SaleSection } from './SaleSection';
import { ExhibitionSection, ProductSectionGroup, StoreThemeSection } from './sections';

function Block({ block }: { block: StoreHomeContent }) {
  const loading = { imageLoadingPriority: block.imagePriority };
  switch (block.type) {
    case 'MainBanner':
      return <StoreMainBanner banners={block.content} {...loading} />;
    case 'Shortcut':
      return <StoreShortcuts banners={block.content} {...loading} />;
    case 'MatchingSection':
      return <MatchingSection banners={block.content} {...loading} />;
    case 'ProductSection':
      return <ProductSectionGroup productSections={block.content} {...loading} />;
    case 'Exhibition':
      return <ExhibitionSection exhibitionId={block.content.id} {...block.content} {...loading} />;
    case 'ProductList':
      return <StoreThemeSection {...block.content} {...loading} />;
    case 'Sale':
      // A sale has no content of its own, so the block object itself is handed over, and its
      // identity matters to the draws kept with it.
      return <SaleSection block={block} {...loading} />;
    default:
      return null;
  }
}

/**
 * A band parts a block from the one above, except before shortcuts. With a banner, shortcuts and a
 * sale, the only band stands above the sale.
 */
const renderBlock = ({ item, index }: { item: StoreHomeContent; index: number }) => (
  <>
    {index > 0 && item.type !== 'Shortcut' && <Band />}
    <Block block={item} />
  </>
);

/**
 * Tells the list which cells are alike, so that a cell can be reused for a block of the same kind.
 */
const typeOf = ({ type }: StoreHomeContent) => type;

interface StoreHomeListProps {
  contents: StoreHomeContent[];
  /** The shop did not answer. */
  isCutOff: boolean;
  /**
   * Reaches the screen only through the footer, so it has no effect unless `isCutOff` is set.
   */
  isLoading: boolean;
  retry: () => void;
}

export const StoreHomeList = memo(function StoreHomeList(props: StoreHomeListProps) {
  const { contents, isCutOff, isLoading, retry } = props;
  const { list, button } = useTopButton<StoreHomeContent>(SCROLL_OFFSET);
  useTabPress('Store', button.onScrollToTop);
  return (
    <View style={layout.flex}>
      <RecyclingList
        {...list}
        data={contents}
        screensAhead={6}
        renderItem={renderBlock}
        getItemType={typeOf}
        ListFooterComponent={
          isCutOff ? <ListEnd pages={{ isNextDataFetching: isLoading, isError: true, retry }} /> : null
        }
        showsVerticalScrollIndicator={false}
      />
      <AnimatedTopButton {...button} />
    </View>
  );
});
