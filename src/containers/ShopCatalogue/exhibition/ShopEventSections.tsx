/*
 * Draws one section of an exhibition: its header, then its products as a strip or as a grid that
 * is cut short until the reader asks for more. The number of items per row chooses the form. A
 * press on a product opens it and logs it under the exhibition's number and name, which are handed
 * down for that purpose. Whether a grid is open is kept outside the components, by section.
 */
import { useCallback } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Blank } from '@/components/Layout';
import { DynamicHeightImage } from '@/components/Pictures';
import { shopEventClickProductItemLog } from '@/entities/product/logs';
import { openProduct } from '@/entities/product/openProduct';
import type { Product } from '@/entities/product/product';
import { createRecordState } from '@/store/hooks/recordState';
import { t } from '@/store/texts';
import { color, font, line2x, unit2x } from '@/theme';
import { ProductGrid, ProductRow } from '../products/layouts';
import type { ShopEventSection } from './model';

function SectionHeader({
  imageUrl,
  title,
  subTitle,
}: {
  imageUrl: string | null;
  title: string;
  subTitle: string;
}) {
  // A picture takes the place of both lines of text, so the title is left as its label for screen
  // readers.
  if (imageUrl)
    return <DynamicHeightImage uri={imageUrl} role="img" aria-label={title} style={styles.sectionImage} />;
  // With a subtitle, the title becomes the small line and the subtitle the large one. A title
  // alone is the large line.
  return (
    <View role="heading" style={styles.heading}>
      {subTitle !== '' && (
        <Text numberOfLines={1} style={styles.smallTitle}>
          {title}
        </Text>
      )}
      <Text numberOfLines={1} style={styles.largeTitle}>
        {subTitle || title}
      </Text>
    </View>
  );
}

const SectionMoreButton = ({
  isShowButton,
  onClickButton,
}: {
  isShowButton: boolean;
  onClickButton: () => void;
}) =>
  isShowButton ? (
    <Pressable role="button" onPress={onClickButton} style={styles.more}>
      <Text style={styles.moreText}>{t('readMore')}</Text>
    </Pressable>
  ) : (
    <Blank size={unit2x(30)} />
  );

/**
 * Local state would be lost when the list unmounts the row. Nothing here sets a section back to
 * false.
 */
const expanded = createRecordState<ShopEventSection, boolean>(() => false);
const LINES_SHOWN = 3;

interface SectionProps {
  section: ShopEventSection;
  eventNo: number;
  eventName: string;
}

function ShopEventSectionBody({ section, eventNo, eventName }: SectionProps) {
  const { products, itemPerRow } = section;
  const isExpanded = expanded.use(section);
  // Stands before the early returns, as hooks must, and keeps its identity while the exhibition
  // stays the same.
  const press = useCallback(
    (product: Product) => {
      openProduct(product);
      shopEventClickProductItemLog(String(eventNo), eventName, product.productId, product.name);
    },
    [eventNo, eventName],
  );

  // This leaves out the body alone; the header is drawn by ShopEventSections and stays.
  if (products.length === 0) return null;
  if (itemPerRow === 4)
    return (
      <View style={styles.strip}>
        <ProductRow products={products} onPressItem={press} />
      </View>
    );
  // Any other number per row has no form here, and its products are not drawn.
  if (itemPerRow !== 2 && itemPerRow !== 3) return null;

  // Two per row show 6 products at first, three show 9. Of 7 products at two per row, 6 are shown
  // and the button appears; with exactly 6 a blank takes its place.
  const shown = isExpanded ? products : products.slice(0, itemPerRow * LINES_SHOWN);
  return (
    <>
      <ProductGrid products={shown} perRow={itemPerRow} onPressItem={press} />
      <SectionMoreButton
        isShowButton={shown.length < products.length}
        onClickButton={() => expanded.set(section, true)}
      />
    </>
  );
}

export const ShopEventSections = ({ section, ...event }: SectionProps) => (
  <>
    <SectionHeader
      imageUrl={section.sectionImageUrl}
      title={section.sectionTitle}
      subTitle={section.sectionSubTitle}
    />
    <ShopEventSectionBody section={section} {...event} />
  </>
);

const styles = StyleSheet.create({
  sectionImage: { marginBottom: unit2x(20) },
  heading: { alignItems: 'center', paddingVertical: unit2x(20), paddingHorizontal: unit2x(16) },
  smallTitle: { ...font.baseB32, ...line2x(24), color: color.gray_400 },
  largeTitle: { ...font.baseB60, color: color.defaultFontColor },
  strip: { paddingBottom: unit2x(30) },
  more: {
    height: unit2x(40),
    marginHorizontal: unit2x(16),
    marginVertical: unit2x(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.gray_150,
  },
  moreText: { ...font.baseM28, color: color.gray_800 },
});
