import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import type { ScreenProps } from '@/components/screens';
import { useKeptSkinType } from '@/entities/skinType/useSkinType';
import { look } from '../parts';
import { CosmeticMatchingError, CosmeticMatchingResultLoading } from './frames';
import { Result } from './Result';
import { useCosmeticMatchingResult } from './useCosmeticMatchingResult';

export default function CosmeticMatchingResult({ route: { params } }: ScreenProps<'CosmeticMatchingResult'>) {
  const navigation = useNavigation();
  const isTempSkinMatchedUser = useKeptSkinType() === undefined;
  const { dataLoading, error, report, ...more } = useCosmeticMatchingResult(params, isTempSkinMatchedUser);

  if (error) return <CosmeticMatchingError onClickClose={() => navigation.goBack()} />;
  return (
    <View style={look.page}>
      {dataLoading || !report ? (
        <CosmeticMatchingResultLoading />
      ) : (
        <Result
          {...more}
          report={report}
          isTempSkinMatchedUser={isTempSkinMatchedUser}
          isAd={Boolean(params?.isAd)}
        />
      )}
    </View>
  );
}
