/*
 * Draws three kinds of block for the shop's home: a group of product sections, an exhibition with
 * its banner, and a themed grid. Each builds a log record from its content and binds that record
 * to its presses, so a press reports the block it came from. The products flow on to ProductRow or
 * ProductGrid, and the image priority is handed down with them. No state is held here.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { SeeAllButton, StoreSectionHeader } from '@/entities/product/SectionHeader';
import navigation from '@/store/navigation';
import { color, font, unit2x } from '@/theme';
import { ProductGrid, ProductRow, type ImagePriority } from '../products/layouts';
import type { ContentOf } from './contents';
import { logHomeClick, usePress, useProductPress } from './presses';

type Loading = { imageLoadingPriority?: ImagePriority };

function Section({
  id,
  title,
  products,
  imageLoadingPriority,
}: ContentOf<'ProductSection'>[number] & Loading) {
  // One record serves the see-all button and the cards, so both log the same section. The id is
  // logged as a string, while the route below takes it as a number.
  const logged = { type: 'section_md', section_id: String(id), section_name: title };
  const seeAll = usePress(() => {
    logHomeClick(logged);
    navigation.push('ProductSection', { sectionNo: id });
  });
  return (
    <View>
      <StoreSectionHeader title={title} rightComponent={<SeeAllButton onClick={seeAll} />} />
      <ProductRow
        products={products}
        onPressItem={useProductPress(logged)}
        imageLoadingPriority={imageLoadingPriority}
      />
    </View>
  );
}

/**
 * The first section alone gets the given priority. With 'high' and three sections the rows get
 * 'high', 'low' and 'low', so pictures further down don't compete with the top ones.
 */
export const ProductSectionGroup = ({
  productSections,
  imageLoadingPriority,
}: { productSections: ContentOf<'ProductSection'> } & Loading) => (
  <View style={styles.block}>
    {productSections.map((section, index) => (
      <Section
        key={section.id}
        {...section}
        imageLoadingPriority={index === 0 ? imageLoadingPriority : 'low'}
      />
    ))}
  </View>
);

/**
 * The type leaves out the content's own id, so the caller has to pass the number as exhibitionId.
 */
export function ExhibitionSection({
  exhibitionId,
  mainImage,
  mainTitle,
  products,
  imageLoadingPriority,
}: Omit<ContentOf<'Exhibition'>, 'id'> & { exhibitionId: number } & Loading) {
  // The same number and title stand under the section and the promotion keys: exhibition 12 logs
  // '12' twice.
  const logged = {
    type: 'section_banner',
    section_id: String(exhibitionId),
    promotion_id: String(exhibitionId),
    section_name: mainTitle,
    promotion_name: mainTitle,
  };
  const open = usePress(() => {
    logHomeClick(logged);
    navigation.push('ShopEvent', { eventNo: exhibitionId });
  });
  return (
    <View style={styles.block}>
      <Pressable role="link" onPress={open} style={styles.teaser}>
        <CachedImage
          source={{ ...mainImage, priority: imageLoadingPriority }}
          style={StyleSheet.absoluteFill}
        />
        <Text style={styles.teaserTitle}>{mainTitle}</Text>
      </Pressable>
      <ProductRow
        products={products}
        onPressItem={useProductPress(logged)}
        imageLoadingPriority={imageLoadingPriority}
      />
    </View>
  );
}

export function StoreThemeSection({
  title,
  products,
  sectionId,
  imageLoadingPriority,
}: ContentOf<'ProductList'> & Loading) {
  // Without a section id the record holds null, where String() would have logged the word
  // 'undefined'.
  const press = useProductPress({
    type: 'section_theme',
    section_id: sectionId?.toString() ?? null,
    section_name: title,
  });
  return (
    <View style={styles.block}>
      <StoreSectionHeader title={title} />
      <ProductGrid
        products={products}
        perRow={2}
        onPressItem={press}
        imageLoadingPriority={imageLoadingPriority}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: unit2x(28) },
  teaser: {
    width: unit2x(328),
    height: unit2x(328),
    alignSelf: 'center',
    justifyContent: 'flex-end',
    marginTop: unit2x(28),
    marginBottom: unit2x(16),
    padding: unit2x(20),
    borderRadius: unit2x(10),
    overflow: 'hidden',
    // Its words are white, also before the picture comes.
    backgroundColor: color.gray_700,
  },
  teaserTitle: { ...font.baseB52, lineHeight: unit2x(30), color: color.white },
});
