/*
 * Shows a titled block with a few recommended cosmetics and, outside a search without results, a
 * button that asks for others. The content arrives through props and nothing is kept here: a
 * refresh hands `refreshInfo` back to the owner, which has to supply the new cards. Pressing a
 * card records it, logs it and then opens its page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { RefreshButton } from '@/components/HomeBlock';
import { RichText } from '@/components/RichText';
import { memo } from '@/platform/memo';
import { recordContentGoods } from '@/shared/contentActions';
import { gotoCosmeticsDetail } from '@/shared/links/helpers';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { CosmeticsHorizontalCard } from './CosmeticsHorizontalCard';
import { toCosmeticsLog, type HomeCosmetics } from './homeCosmetics';
import { keyOfCosmetic } from './identity';
import {
  SUGGEST_HOME_GOODS_SLICE,
  type RecommendedCosmeticsContent,
  type RefreshInfo,
} from './recommendations';
import { generateGoodsId } from './wishing';

/** The same for any number of cards. */
export const getRecommendedCosmeticsHeight = () => unit2x(620);

/**
 * The refresh button is drawn even if `refreshInfo` or `onChangeContent` is missing; pressing it
 * then asks for nothing.
 */
interface RecommendedCosmeticsProps extends RecommendedCosmeticsContent {
  refreshInfo?: RefreshInfo;
  onChangeContent?: (refreshInfo: RefreshInfo) => Promise<void>;
  /** False below a search without results: round corners and no refresh button. */
  isNotSearchResult?: boolean;
}

export const RecommendedCosmetics = memo(function RecommendedCosmetics({
  contextForRecommend,
  parentCosmetic: parent,
  cosmetics,
  title,
  refreshInfo,
  onChangeContent,
  isNotSearchResult = true,
}: RecommendedCosmeticsProps) {
  const navigation = useNavigation();

  // The context is spread after the cosmetic's own fields, so it wins where both have the same
  // key. The `ref_` fields are added only when the recommendation has a parent cosmetic, and its
  // option name may still be undefined. Logging comes before the move to the page, so the event
  // does not depend on how navigation goes.
  function open(cosmetic: HomeCosmetics) {
    recordContentGoods(keyOfCosmetic(cosmetic.id));
    logEvent('Home_click_cosmetics', {
      type: 'personal',
      ...toCosmeticsLog(cosmetic),
      ...contextForRecommend,
      ...(parent && {
        ref_goods_id: generateGoodsId(parent.id),
        ref_goods_name: parent.name,
        ref_option_name: parent.option?.name,
      }),
    });
    gotoCosmeticsDetail(cosmetic.id, navigation);
  }

  return (
    <View style={[styles.box, !isNotSearchResult && styles.round]}>
      <RichText role="heading" numberOfLines={2} text={title} style={styles.title} />
      <View style={styles.cards}>
        {cosmetics.slice(0, SUGGEST_HOME_GOODS_SLICE).map((cosmetic) => (
          <CosmeticsHorizontalCard
            key={generateGoodsId(cosmetic.id)}
            cosmetics={cosmetic}
            onClick={() => open(cosmetic)}
          />
        ))}
      </View>
      {isNotSearchResult && (
        <RefreshButton
          label={t('button/refresh/contents')}
          onRefresh={() => refreshInfo && onChangeContent?.(refreshInfo)}
          style={styles.refresh}
        />
      )}
    </View>
  );
});

/**
 * The box takes its height from the exported function, so a list that reserves room with that
 * function and the drawn block cannot drift apart. More cards or a larger gap need a new number
 * there.
 */
const styles = StyleSheet.create({
  box: { height: getRecommendedCosmeticsHeight(), backgroundColor: color.white },
  round: { borderRadius: unit2x(10) },
  title: { ...font.baseB36, lineHeight: unit2x(24), margin: unit2x(20), color: color.black3 },
  cards: { marginHorizontal: unit2x(15), rowGap: unit2x(12) },
  refresh: { marginTop: unit2x(16), marginHorizontal: unit2x(16) },
});
