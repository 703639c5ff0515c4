/*
 * Tells that a search found nothing and offers ways on: a request for the product, the shop's
 * results, or recommended cosmetics below. The notice does not wait for the recommendations, which
 * appear once they have loaded.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getRefreshHomeUserGoods } from '@/entities/cosmetic/recommendations';
import { RecommendedCosmetics } from '@/entities/cosmetic/RecommendedCosmetics';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { Tap } from '../parts/Tap';

interface NoSearchResultProps {
  noticeText: string;
  /** Without recommendations. */
  onlyText?: boolean;
  /** With a button that asks for the missing cosmetic. */
  showProductRequest?: boolean;
  /**
   * Works only together with showProductRequest, which draws the button; if it is missing, a press
   * does nothing. onPressShopping needs no such flag, as its presence draws the button.
   */
  onPressProductRequest?: () => void;
  /** With a button that leads to what the shop found. */
  onPressShopping?: () => void;
}

export function NoSearchResult({
  noticeText,
  onlyText = false,
  showProductRequest = false,
  onPressProductRequest,
  onPressShopping,
}: NoSearchResultProps) {
  // With onlyText the second argument is false instead of 'mine', which is how this component does
  // without recommendations.
  const { data: item } = useLoad(getRefreshHomeUserGoods, !onlyText && 'mine');
  // The check of the type comes before the content is spread, as other types are not drawn here.
  // `isNotSearchResult` follows the spread, so it wins over a value in the content.
  return (
    <View>
      <View style={styles.notice}>
        <Text style={styles.text}>{noticeText}</Text>
        {showProductRequest && (
          <Tap onPress={() => onPressProductRequest?.()} style={styles.button}>
            <Text style={styles.label}>{t('search/goods')}</Text>
          </Tap>
        )}
        {onPressShopping && (
          <Tap onPress={onPressShopping} style={styles.button}>
            <Text style={styles.label}>{t('search/toShopping')}</Text>
          </Tap>
        )}
      </View>
      {item?.type === 'RecommendedCosmetics' && (
        <View style={styles.box}>
          <RecommendedCosmetics {...item.content} isNotSearchResult={false} />
        </View>
      )}
    </View>
  );
}

/**
 * `overflow` clips the recommendations to the rounded border of the box.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', rowGap: unit2x(16), paddingVertical: unit2x(50) },
  text: { ...font.baseM32, lineHeight: unit2x(24), textAlign: 'center', color: color.black3 },
  button: {
    height: unit2x(36),
    justifyContent: 'center',
    paddingHorizontal: unit2x(16),
    borderRadius: unit2x(18),
    backgroundColor: color.black3,
  },
  box: {
    marginHorizontal: unit2x(15),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(10),
    overflow: 'hidden',
  },
  label: { ...font.baseM26, color: color.white },
});
