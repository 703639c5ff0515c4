/*
 * Loads the chosen cosmetic and looks for its discount side by side, then picks a path by whether
 * a skin type is kept. The cosmetic alone decides when the path appears; the discount may arrive
 * later. A blue page without content stands in when the params lack an id and, with a spinner,
 * while the cosmetic loads.
 */
import { View } from 'react-native';
import { ActivitySpinner } from '@/components/Loading';
import type { ScreenProps } from '@/components/screens';
import { getEventItemDetail } from '@/entities/product/matchingEvents';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { useLoad } from '@/store/hooks/useLoad';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertAndClose } from '@/store/utils/alerts';
import { timeOut } from '@/store/utils/wait';
import { color, layout } from '@/theme';
import type { GoingCosmeticMatchingParams } from '../params';
import { BlueHeader, look } from '../parts';
import { AlreadySkinMatchedUserPath } from './AlreadySkinMatchedUserPath';
import { LiteMatching } from './LiteMatching';
import { loadMatchingCosmetic, type EventItem, type MatchingCosmetic } from './matching';
import { useMatching } from './useMatching';

/** The step between choosing a cosmetic and its result. */
export default function GoingCosmeticMatching({ route: { params } }: ScreenProps<'GoingCosmeticMatching'>) {
  // A link may bring anything.
  return params?.shopId && params.goodsNo ? (
    <Going key={`${params.shopId}_${params.goodsNo}`} params={params} />
  ) : (
    <Blank />
  );
}

const Blank = ({ isLoading = false }) => (
  <View style={look.bluePage}>
    <BlueHeader hasWayBack />
    {isLoading && (
      <View style={[layout.flex, layout.center]}>
        <ActivitySpinner color={color.white} />
      </View>
    )}
  </View>
);

/** The result looks on for a discount that takes longer. */
const LOOK_UP = 5000;

function Going({ params }: { params: GoingCosmeticMatchingParams }) {
  const screen = useScreen();
  // A rejection becomes null instead of a failed load. As null is not undefined, isReady then
  // turns true, and people with a known skin type go on without a discount instead of being held
  // up.
  const { data: eventItem } = useLoad(() =>
    Promise.race([getEventItemDetail(`${params.shopId}_${params.goodsNo}`), timeOut(LOOK_UP)]).catch(
      () => null,
    ),
  );
  const { data: cosmetic } = useLoad(async () => {
    const loaded = await loadMatchingCosmetic(params);
    // Without a cosmetic the spinner stays behind the alert, as there is no path to draw.
    if (!loaded) alertAndClose(screen, t('error/cosmeticMatching'));
    return loaded;
  });
  return cosmetic ? <Path cosmetic={cosmetic} eventItem={eventItem} /> : <Blank isLoading />;
}

function Path({ cosmetic, eventItem }: { cosmetic: MatchingCosmetic; eventItem: EventItem | undefined }) {
  // Called before the choice of path, because a hook has to run on every render. Until the
  // discount is known it gets null.
  const match = useMatching(cosmetic, eventItem ?? null);
  // Compared with undefined because 0 is a skin type too, the first choice in LiteMatching; a
  // plain truth check would ask those people again.
  return useKeptSkinType() === undefined ? (
    <LiteMatching cosmetics={cosmetic} onClickSkinType={match} />
  ) : (
    <AlreadySkinMatchedUserPath
      cosmetics={cosmetic}
      isReady={eventItem !== undefined}
      onClickAnswer={() =>
        match(undefined, { product_name: [eventItem?.name], product_id: [eventItem?.productId] })
      }
    />
  );
}
