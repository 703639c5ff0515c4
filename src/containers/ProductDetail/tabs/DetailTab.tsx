/*
 * Renders the seller's HTML and, under it, titled rows that unfold on a press. The HTML block
 * reports its size, and the stored height decides whether the fade and the fold button are
 * offered. Whether the HTML is open is state of the tab, while each row keeps its own, so rows
 * open and close independently.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Gradient } from '@/components/Drawing/Gradient';
import { HtmlBlock } from '@/platform/pageFrame/HtmlBlock';
import { t } from '@/store/texts';
import { color, font, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import type { DescriptionGroup, ProductDetailData } from '../page/detail';

/**
 * Used both as the height of the folded block and as the limit for calling it long. If the two
 * differed, content could be cut off with no button to open it.
 */
const FOLD_HEIGHT = vh(200);
/**
 * Goes to the HTML block as CSS. The !important flags beat fixed sizes written inline in the
 * seller's markup, and the automatic height lets images keep their proportions.
 */
const fitted = '* { width: 100% !important; height: auto !important; }';

const Chevron = ({ isOpen }: { isOpen: boolean }) => (
  <Image source={isOpen ? images.ic_8_expand_more_close : images.ic_8_expand_more} style={styles.chevron} />
);

/**
 * The entries are mounted only while the row is open.
 */
function Row({ descriptionGroup: { title, descriptions } }: { descriptionGroup: DescriptionGroup }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.group}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.head}>
        <Text style={styles.label}>{title}</Text>
        <Chevron isOpen={isOpen} />
      </Pressable>
      {isOpen &&
        descriptions.map((entry, index) => (
          <View key={index} style={styles.entry}>
            <Text style={styles.entryTitle}>{entry.title}</Text>
            <Text style={styles.entryText}>{entry.content}</Text>
          </View>
        ))}
    </View>
  );
}

/**
 * The title is the key, so titles have to be unique within a product for each row to keep its own
 * open state.
 */
const FoldableDescriptions = ({ descriptions }: { descriptions: DescriptionGroup[] }) =>
  descriptions.map((group) => <Row key={group.title} descriptionGroup={group} />);

/** The seller's own description, folded when it is long, and what the law asks to be said. */
export function DetailTab({ product, onFold }: { product: ProductDetailData; onFold: () => void }) {
  // Stays 0 until the first size report, so no fold button shows before then. Sizes are rounded up
  // and equality counts as long: with a limit of 600, a height of 599.2 becomes 600 and is long,
  // while 598.7 becomes 599 and is not.
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const isLong = height >= FOLD_HEIGHT;

  // Here isOpen is still the value from before the press, so onFold runs only when the block is
  // being closed, not when it opens.
  function toggle() {
    if (isOpen) onFold();
    setOpen(!isOpen);
  }

  return (
    <View>
      <View style={styles.content}>
        <HtmlBlock
          aria-label={t('productDetail/tab/detail')}
          html={product.productHeaderHtml + product.productDetailHtml + product.productFooterHtml}
          css={fitted}
          onSize={(size) => setHeight(Math.ceil(size.height))}
          style={!isOpen && styles.folded}
        />
        {isLong && !isOpen && (
          <Gradient colors={['rgba(255, 255, 255, 0)', color.white]} direction="down" style={styles.fade} />
        )}
      </View>
      {isLong && (
        <Pressable role="button" aria-expanded={isOpen} onPress={toggle} style={styles.fold}>
          <Text style={styles.label}>
            {t(isOpen ? 'goodsDetail/more/image/close' : 'goodsDetail/more/image')}
          </Text>
          <Chevron isOpen={isOpen} />
        </Pressable>
      )}
      <FoldableDescriptions descriptions={product.productInfos} />
    </View>
  );
}

/**
 * With pointerEvents off, the HTML and its links take no touches. The fold button lies outside
 * that wrapper and stays pressable.
 */
const styles = StyleSheet.create({
  content: { pointerEvents: 'none' },
  folded: { maxHeight: FOLD_HEIGHT },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: unit2x(120) },
  fold: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: unit2x(6),
    height: unit2x(44),
    margin: unit2x(15),
    borderRadius: unit2x(6),
    borderWidth: 1,
    borderColor: color.gray_800,
  },
  label: { ...font.baseB28, color: color.defaultFontColor },
  chevron: { width: unit2x(8), height: unit2x(8) },
  group: { paddingHorizontal: unit2x(15), borderTopWidth: 1, borderTopColor: color.gray_50 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: unit2x(52) },
  entry: { marginBottom: unit2x(14) },
  entryTitle: { ...font.baseM26, lineHeight: unit2x(20), color: color.gray_800 },
  entryText: { ...font.baseR26, lineHeight: unit2x(20), color: color.gray_400 },
});
