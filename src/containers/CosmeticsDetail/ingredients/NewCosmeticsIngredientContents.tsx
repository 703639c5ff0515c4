/*
 * Builds the ingredients page of a cosmetic. The effects come with the detail that is passed in,
 * while ingredients, warnings and clinical tests are loaded here, so the upper part can show
 * before the load ends. The load has three outcomes, each with its own display: an answer, null
 * for nothing known, and undefined while waiting or after a failure. An invitation to the skin
 * test closes the page whatever the outcome.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { logError } from '@/api/logging/errors';
import { Carousel } from '@/components/Carousel';
import { Band } from '@/components/Layout';
import { Waiting } from '@/components/Page';
import { NothingHere } from '@/components/Page/NothingHere';
import { CachedImage } from '@/components/Pictures';
import { Icon } from '@/components/Pictures/Icon';
import { RichText } from '@/components/RichText';
import { convertClinicalTestList, fetchEfficaciesAndIngredients } from '@/entities/cosmetic/ingredients';
import { cosmeticKey } from '@/entities/cosmetic/keys';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { contentCode } from '@/store/constants/codes';
import { useCodeRows } from '@/store/hooks/useCodeRows';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useLoad } from '@/store/hooks/useLoad';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { getSkinTypeCosmeticGuide } from '@/store/urls/media';
import { debounceShortTime } from '@/store/utils/debounce';
import { attachWebCache } from '@/store/webCache';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { CosmeticsSkinMatchingButton } from '../header/NewCosmeticsSkinInfo';
import { useGoToMatching } from '../page/useGoToMatching';
import type { Detail } from '../page/useNewCosmetics';
import { IngredientEfficacyInfo } from './IngredientEfficacyInfo';
import { IngredientWarningInfo } from './IngredientWarningInfo';
import { getIngredientHeaderTitle } from './rules';
import { Section } from './Section';

/** Null for a cosmetic of which no ingredients are known. */
function useCosmeticsIngredient({ shopId, goodsNo }: GoodsKey) {
  const { data, ...reading } = useLoad(
    async () => {
      // A failed request becomes undefined here so that it reaches the same log call as an empty
      // answer; the two part again below.
      const answer = await fetchEfficaciesAndIngredients(shopId, goodsNo).catch(() => undefined);
      // One filled list is enough: an answer with clinical tests but no ingredients still counts
      // as found.
      if (answer && Object.values(answer).some((rows) => rows?.length)) return answer;
      logError('Cosmetics_Ingredient_fetch_error');
      // Throwing marks the load as failed, which leads to the retry display. Returning null
      // instead would tell the reader that nothing is known, although the request merely failed.
      if (!answer) throw new Error('The ingredients could not be read');
      return null;
    },
    true,
    cosmeticKey({ shopId, goodsNo }, 'ingredients'),
  );
  // The loading state and retry are passed through as they are; just data gets a new name.
  return { ...reading, efficaciesIngredients: data };
}

export function NewCosmeticsIngredientContents({ detail }: { detail: Detail }) {
  const { cosmetics } = detail;
  const { skinEfficacyInfo, isPossibleCosmeticMatching } = detail.cosmeticOptionStates;
  const goToMatching = useGoToMatching(cosmetics);
  // Compare found with null and undefined separately: a plain falsy test would mix up "nothing
  // known" with "not there yet".
  const { efficaciesIngredients: found, hasFailed, retry } = useCosmeticsIngredient(cosmetics);
  // The code rows supply the names of the warning kinds and tests; the cosmetic's own data is
  // matched against them.
  const warningEfficacy = useCodeRows(contentCode.warningEfficacy);
  const clinicalTests = useCodeRows(contentCode.cosmeticClinicalTest);
  // The effects section depends on skinEfficacyInfo alone and gets an empty ingredient list until
  // found is there. An empty skinEfficacyInfo still draws the headline, with an empty name in it.
  // Of the three blocks that look at found, exactly one is drawn.
  return (
    <>
      <View style={styles.head}>
        {skinEfficacyInfo && (
          <RichText
            style={styles.headline}
            text={getIngredientHeaderTitle(
              skinEfficacyInfo[0]?.efficacyName ?? '',
              cosmetics.goodsCateId ?? 0,
            )}
          />
        )}
        {isPossibleCosmeticMatching && (
          <CosmeticsSkinMatchingButton
            onClickGoToCosmeticMatching={goToMatching}
            text={t('cosmetics/matching/result/button/text')}
          />
        )}
      </View>
      {skinEfficacyInfo && (
        <IngredientEfficacyInfo
          skinEfficacyInfo={skinEfficacyInfo}
          goodsIngredients={found?.goodsIngredients ?? []}
        />
      )}
      {found && (
        <>
          <IngredientWarningInfo
            warningEfficacy={warningEfficacy}
            goodsWarnIngredients={found.goodsWarnIngredients ?? []}
          />
          <IngredientClinicalInfo
            clinicalTexts={convertClinicalTestList(clinicalTests, found.goodsClinical)}
          />
        </>
      )}
      {/* Somebody with an allergy would read counts of 0 as "none". */}
      {found === null && <NothingHere title={t('cosmetics/ingredient/unknown')} />}
      {found === undefined && <Waiting error={hasFailed} onRetry={retry} />}
      <Band />
      <IngredientSkinMatch />
    </>
  );
}

/**
 * The text itself is the key, so the list must not hold the same one twice. Without tests the
 * section disappears along with its title.
 */
const IngredientClinicalInfo = ({ clinicalTexts }: { clinicalTexts: readonly string[] }) =>
  clinicalTexts.length > 0 && (
    <Section title={t('cosmetic/matching/result/clinical/title')}>
      {clinicalTexts.map((text) => (
        <View key={text} style={styles.test}>
          <Icon name="check_blue" size={16} />
          <Text style={[font.baseR28, c.gray_850]}>{t('cosmetic/matching/result/clinical/desc', text)}</Text>
        </View>
      ))}
    </Section>
  );

/**
 * The carousel makes one guide picture from each number, eight in all.
 */
const BASE_SKIN_TYPES = [0, 1, 2, 3, 4, 5, 6, 7];

function IngredientSkinMatch() {
  // The press is debounced, since a quick double tap on a push could otherwise stack the
  // introduction twice.
  const start = useDebouncedPress(() => navigation.push('SkinMatchingIntroduction'), debounceShortTime());
  // The item size of 190 is the picture's width of 180 plus its left margin of 10, and the height
  // of 218 is the picture's own. Change these together with the guide style, or the slides no
  // longer line up with the carousel's steps.
  return (
    <View style={styles.invitation}>
      <Text role="heading" style={styles.headline}>
        {t('cosmetics/skinMatching/title')}
      </Text>
      <RichText style={styles.text} text={t('cosmetics/skinMatching/desc')} />
      <Pressable role="button" onPress={() => start()} style={[styles.button, layout.center]}>
        <Text style={[font.baseB28, c.white]}>{t('cosmetics/skinMatching/button/title')}</Text>
      </Pressable>
      <Carousel
        data={BASE_SKIN_TYPES}
        width={unit2x(360)}
        height={unit2x(218)}
        itemSize={unit2x(190)}
        loop
        autoplayInterval={1500}
        renderItem={({ item }) => (
          <CachedImage
            source={attachWebCache({ uri: getSkinTypeCosmeticGuide(item) })}
            style={styles.guide}
          />
        )}
      />
    </View>
  );
}

/**
 * The headline style serves both the title about the effects and the heading of the skin test, so
 * a change shows in both places.
 */
const styles = StyleSheet.create({
  head: {
    gap: unit2x(18),
    marginHorizontal: unit2x(15),
    marginBottom: unit2x(30),
    paddingVertical: unit2x(30),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  headline: { ...font.baseB36, ...line2x(27), color: color.gray_850, textAlign: 'center' },
  test: { flexDirection: 'row', alignItems: 'center', gap: unit2x(8) },
  invitation: { alignItems: 'center', gap: unit2x(8), paddingVertical: unit2x(36) },
  text: { ...font.baseR28, ...line2x(21), color: color.gray_700, textAlign: 'center' },
  button: {
    height: unit2x(40),
    marginTop: unit2x(10),
    marginBottom: unit2x(18),
    paddingHorizontal: unit2x(24),
    borderRadius: unit2x(20),
    backgroundColor: color.gray_850,
  },
  guide: { width: unit2x(180), height: unit2x(218), marginLeft: unit2x(10), borderRadius: unit2x(12) },
});
