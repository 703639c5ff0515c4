/*
 * Loads the matching result for the route's params and shows a loading view, an error or the
 * result. Whether the person had no skin type of their own is fixed at mount and goes into both
 * the load and the result. When a skin type turns up later, the screen replaces itself with a new
 * matching of the same cosmetic.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { useScreen } from '@/store/navigation/screen';
import { look } from '../parts';
import { CosmeticMatchingError, CosmeticMatchingResultLoading } from './frames';
import { Result } from './Result';
import { useCosmeticMatchingResult } from './useCosmeticMatchingResult';

export default function CosmeticMatchingResult({ route: { params } }: ScreenProps<'CosmeticMatchingResult'>) {
  const navigation = useNavigation();
  const screen = useScreen();
  const isFocused = useIsFocused();
  const hasOwnType = useKeptSkinType() !== undefined;
  // A result for a guessed skin type stays one, whatever a test finds out meanwhile.
  const [isGuess] = useState(!hasOwnType);
  const { dataLoading, error, report, ...more } = useCosmeticMatchingResult(params, isGuess);

  const cosmetic = report?.info.cosmetic;
  // A result opened without a skin type has isGuess true; once a test on a screen above yields
  // one, hasOwnType turns true, but the replacement waits for focus so that it doesn't happen
  // underneath that screen. Opened with a type, this stays false.
  const isOutdated = isGuess && hasOwnType && isFocused;
  useEffect(() => {
    // Shop and goods numbers come from the report, so an outdated screen shows the loading view
    // until the report is there.
    if (!isOutdated || !cosmetic) return;
    const { shopId, goodsNo } = cosmetic;
    screen.replace('GoingCosmeticMatching', { shopId, goodsNo, isAd: params?.isAd });
  }, [isOutdated, cosmetic, params, screen]);

  if (error) return <CosmeticMatchingError onClickClose={() => navigation.goBack()} />;
  return (
    <View style={look.page}>
      {dataLoading || !report || isOutdated ? (
        <CosmeticMatchingResultLoading />
      ) : (
        <Result {...more} report={report} isTempSkinMatchedUser={isGuess} isAd={Boolean(params?.isAd)} />
      )}
    </View>
  );
}
