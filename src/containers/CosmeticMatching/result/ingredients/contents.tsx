/*
 * Fills the two tabs of the ingredients sheet. The first lists all ingredients as coloured tags,
 * offers a link for requesting an edit and names the source; it also passes on the signal that its
 * tags have loaded. The second groups the ingredients to be careful with by category and adds the
 * clinical tests. Both open with the same kind of hint bubble, and category and test names come
 * from code rows, not from the ingredients themselves.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Separator } from '@/components/Layout';
import { BulletText } from '@/components/RichText';
import { convertClinicalTestList } from '@/entities/cosmetic/ingredients';
import { TaggedIngredients } from '@/entities/cosmetic/TaggedIngredients';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { t } from '@/store/texts';
import { groupBy } from '@/store/utils/lists';
import { c, color, font, getHitslop, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Icon, look } from '../../parts';
import { ClinicalLines } from '../efficacy/sections';
import type { EfficaciesIngredients } from '../load';

/**
 * Null is ruled out here because the popup turns an absent list into an empty one before passing
 * it on.
 */
type Warned = NonNullable<EfficaciesIngredients['goodsWarnIngredients']>;

/**
 * Each text is also its React key, so the texts of one bubble must differ.
 */
const InfoBubble = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.bubble}>
    <View style={styles.mark}>
      <Icon source={images.exclamation_red} size={6} height={20} />
    </View>
    <View style={layout.flex}>
      {texts.map((text) => (
        <BulletText key={text} style={styles.point}>
          {text}
        </BulletText>
      ))}
    </View>
  </View>
);

interface IngredientsTabProps {
  ingredients: NonNullable<EfficaciesIngredients['goodsIngredients']>;
  /**
   * Handed straight to the tag list. The popup keeps its content transparent until this is called
   * or its time limit runs out.
   */
  onLoad: () => void;
  onRequestEdit: () => void;
}

/**
 * The hints come from three text keys that end in 1, 2 and 3; a further hint needs its number
 * added here as well as its text. `tag` becomes the colour of an ingredient's tag.
 */
export const IngredientsTab = ({ ingredients, onLoad, onRequestEdit }: IngredientsTabProps) => (
  <>
    <View style={look.sides}>
      <InfoBubble texts={[1, 2, 3].map((n) => t(`cosmeticsDetail/popup/ingredient/ingredient/info/${n}`))} />
      <TaggedIngredients
        tags={ingredients.map(({ ingredNm, tag }) => ({ name: ingredNm, color: tag }))}
        onLoad={onLoad}
      />
      <Pressable
        role="link"
        hitSlop={getHitslop(10, 10, 20, 10)}
        onPress={onRequestEdit}
        style={styles.request}
      >
        <Text style={styles.link}>{t('requestEdit')}</Text>
      </Pressable>
    </View>
    <Separator />
    <View style={[look.sides, styles.source]}>
      <Text style={[font.baseB26, styles.dark]}>{t('cosmeticsDetail/popup/ingredient/source/title')}</Text>
      <Text style={[look.note, styles.dark]}>{t('cosmeticsDetail/popup/ingredient/source/info')}</Text>
    </View>
  </>
);

/**
 * Warnings and clinical tests are decided separately: a cosmetic without warnings shows the empty
 * notice and may still list its tests, while the tests block vanishes, heading included, when
 * there are none.
 */
export function WarnIngredientsTab({
  ingredients,
  clinicalIds,
}: {
  ingredients: Warned;
  clinicalIds?: readonly number[] | null;
}) {
  // The ids are turned into displayable tests with the help of the code rows. They may be null or
  // left out, as the conversion is given them unchecked.
  const tests = convertClinicalTestList(useCodeRows(contentCode.cosmeticClinicalTest), clinicalIds);
  return (
    <View style={look.sides}>
      {ingredients.length > 0 ? (
        <View style={styles.warnings}>
          <InfoBubble
            texts={[1, 2].map((n) => t(`cosmeticsDetail/popup/ingredient/warnIngredient/info/${n}`))}
          />
          <WarnIngredients ingredients={ingredients} />
        </View>
      ) : (
        <Text style={[look.text, look.centred, c.gray_400, styles.warnings, styles.none]}>
          {t('cosmeticsDetail/popup/ingredient/warnIngredient/empty')}
        </Text>
      )}
      {tests.length > 0 && (
        <View style={styles.tests}>
          <Text role="heading" style={[look.title, styles.testsTitle]}>
            {t('cosmetic/matching/result/clinical/title')}
          </Text>
          <ClinicalLines tests={tests} icon={<Icon source={images.check_blue} size={12} />} />
        </View>
      )}
    </View>
  );
}

/**
 * Draws one row per category, with the category's name at the left and its ingredients joined by
 * blanks at the right. Ingredients with `cateId` 3, 1 and 3 give two rows: category 1 with one
 * name, then category 3 with two.
 */
function WarnIngredients({ ingredients }: { ingredients: Warned }) {
  const rows = useCodeRows(contentCode.warningEfficacy);
  // A record lists keys that are whole numbers in ascending order.
  return Object.entries(groupBy(ingredients, ({ cateId }) => cateId)).map(([cateId, group]) => {
    // Keys from `Object.entries` are strings, so `cdId` has to be a string too for the strict
    // comparison to match. A category with no row or an empty name is skipped together with its
    // ingredients, and nothing is drawn as long as there are no code rows.
    const name = rows.find(({ cdId }) => cdId === cateId)?.cdNm;
    return name ? (
      <View key={cateId} style={styles.group}>
        <View style={[look.row, styles.kind]}>
          <Icon source={images.check_red} size={12} />
          <Text style={styles.kindName}>{name}</Text>
        </View>
        <Text style={styles.names}>{group.map(({ ingredient }) => ingredient.ingredNm).join(' ')}</Text>
      </View>
    ) : null;
  });
}

/**
 * `kind`, `kindName` and `names` share a line height of 18. With `alignItems: 'flex-start'` this
 * keeps a category level with the first line of its ingredients, however many lines those take.
 */
const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    columnGap: unit2x(8),
    padding: unit2x(8),
    marginBottom: unit2x(14),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_10,
  },
  mark: { width: unit2x(24), alignItems: 'center', paddingTop: unit2x(7) },
  point: { ...font.baseR22, lineHeight: unit2x(16), color: color.defaultFontColor },
  request: { alignSelf: 'flex-start', marginVertical: unit2x(20) },
  link: { ...font.baseR26, color: color.gray_400, textDecorationLine: 'underline' },
  source: { rowGap: unit2x(6), marginTop: unit2x(20) },
  dark: { color: '#444' },
  warnings: { marginBottom: unit2x(30) },
  none: { paddingVertical: unit2x(21), borderRadius: unit2x(5), backgroundColor: color.gray_10 },
  group: { flexDirection: 'row', alignItems: 'flex-start', columnGap: unit2x(10), marginBottom: unit2x(5) },
  kind: { width: unit2x(90), minHeight: unit2x(18), columnGap: unit2x(4) },
  kindName: { ...font.baseM24, flex: 1, lineHeight: unit2x(18), color: '#ff0000' },
  names: { ...font.baseR26, flex: 1, lineHeight: unit2x(18), color: color.defaultFontColor },
  tests: { rowGap: unit2x(10) },
  testsTitle: { marginBottom: unit2x(4) },
});
