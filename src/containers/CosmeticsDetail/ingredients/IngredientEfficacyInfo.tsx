/*
 * Explains the effects of a cosmetic and the ingredients behind them. The leading effects become
 * coloured bars and the others share one line; below, a legend of the colours stands over the
 * tagged ingredients. A long ingredient list starts collapsed, and a toggle switches it through
 * the state held here.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Efficacy } from '@/entities/cosmetic/efficacy';
import { TaggedIngredients } from '@/entities/cosmetic/TaggedIngredients';
import { EFFICACY_WIDTH, SHOW_MAX_INFO } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { c, color, font, unit2x } from '@/theme';
import { convertIngredientTags, getExtraEfficacyNames, type Ingredients } from './rules';
import { Section, Toggle } from './Section';

/**
 * Effects up to this place get a bar of their own; the ones after it are joined into the extra
 * line.
 */
const RANKED = 3;
/**
 * A single tag of dots, added to a collapsed list to show that it goes on.
 */
const MORE_TAGS = [{ name: '・ ・ ・' }];

interface EfficacyInfoProps {
  skinEfficacyInfo: readonly Efficacy[];
  /**
   * The parent passes an empty list while the ingredients are not there, so the bars and the
   * legend can show first.
   */
  goodsIngredients: Ingredients['goodsIngredients'];
}

export function IngredientEfficacyInfo({ skinEfficacyInfo, goodsIngredients }: EfficacyInfoProps) {
  const [isOpen, setOpen] = useState(false);
  const tags = convertIngredientTags(goodsIngredients);
  // A list of exactly SHOW_MAX_INFO tags is shown whole and gets no toggle, as folding it would
  // hide nothing.
  const isLong = tags.length > SHOW_MAX_INFO;
  // The widths are looked up by rank, which starts at 1, hence index + 1. With five effects there
  // are three bars, a line naming the fourth and fifth, and a legend of all five; with three
  // effects the line is left out.
  return (
    <Section title={t('cosmetics/ingredient/efficacy/title')}>
      <View style={styles.bars}>
        {skinEfficacyInfo.slice(0, RANKED).map(({ efficacyName, color: backgroundColor }, index) => (
          <View
            key={efficacyName}
            style={[styles.bar, { backgroundColor, width: EFFICACY_WIDTH[index + 1] }]}
          >
            <Text style={[font.numberB28, c.gray_850]}>{index + 1}</Text>
            <Text style={[font.baseM28, c.gray_850]}>{efficacyName}</Text>
          </View>
        ))}
        {skinEfficacyInfo.length > RANKED && (
          <View style={[styles.bar, styles.extra]}>
            <Text numberOfLines={1} style={[font.baseR26, c.gray_700]}>
              <Text style={font.baseM26}>{t('cosmetics/ingredient/extra/efficacy/title')}</Text>
              {`  ${getExtraEfficacyNames(skinEfficacyInfo.slice(RANKED))}`}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.box}>
        <View style={styles.legend}>
          {skinEfficacyInfo.map(({ efficacyName, color: backgroundColor }) => (
            <View key={efficacyName} style={styles.entry}>
              <View style={[styles.square, { backgroundColor }]} />
              <Text style={[font.baseR24, c.gray_700]}>{efficacyName}</Text>
            </View>
          ))}
        </View>
        <IngredientTags ingredients={tags} moreTags={MORE_TAGS} isCollapsed={isLong && !isOpen} />
      </View>
      {isLong && (
        <Toggle
          isOpen={isOpen}
          text={t(`cosmetics/ingredient/efficacy/${isOpen ? 'fold' : 'showAll'}`)}
          onPress={() => setOpen(!isOpen)}
        />
      )}
    </Section>
  );
}

/**
 * Read from the component's own props, so the two cannot drift apart; NonNullable drops the
 * undefined of an optional prop.
 */
type Tags = NonNullable<ComponentProps<typeof TaggedIngredients>['tags']>;

interface IngredientTagsProps {
  ingredients: Tags;
  /** They stand for what a collapsed list leaves out. */
  moreTags: Tags;
  isCollapsed: boolean;
}

/**
 * Collapsed, the list has SHOW_MAX_INFO + 1 tags, the last being the dots. Without ingredients the
 * result is false, which React draws as nothing.
 */
const IngredientTags = ({ ingredients, moreTags, isCollapsed }: IngredientTagsProps) =>
  ingredients.length > 0 && (
    <TaggedIngredients
      tags={isCollapsed ? [...ingredients.slice(0, SHOW_MAX_INFO), ...moreTags] : ingredients}
    />
  );

/**
 * The extra line sets no width, unlike the ranked bars, and so takes the full width of its column.
 */
const styles = StyleSheet.create({
  bars: { gap: unit2x(6) },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(10),
    height: unit2x(38),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(5),
  },
  extra: { backgroundColor: color.gray_10 },
  box: {
    gap: unit2x(12),
    padding: unit2x(14),
    borderRadius: unit2x(8),
    borderWidth: 1,
    borderColor: color.gray_100,
  },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: unit2x(12), rowGap: unit2x(6) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  square: { width: unit2x(12), height: unit2x(12), borderRadius: unit2x(2) },
});
