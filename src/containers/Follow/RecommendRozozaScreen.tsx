/*
 * Shows the recommended people at full size and opens a person's page on a click. Until the list
 * arrives, a waiting view offers to load it again after a failure.
 */
import { useNavigation } from '@react-navigation/native';
import { Page, Waiting } from '@/components/Page';
import { goToYourQiv } from '@/shared/links/helpers';
import { t } from '@/store/texts';
import { RecommendedRozozaSection } from './lists/sections';
import { useRecommandedRozozalist } from './lists/useFollowLists';

export default function RecommendRozoza() {
  const navigation = useNavigation();
  // `data` is tested before `hasFailed`, so a failure shows only while there is no list.
  const { data, hasFailed, reload } = useRecommandedRozozalist();
  const moveToYourQiv = (yourId: number) => goToYourQiv(navigation, yourId);
  return (
    <Page title={t('recommendRozozaTxt')}>
      {data ? (
        <RecommendedRozozaSection shouldShowFullSize recommendRozozalist={data} onClickUser={moveToYourQiv} />
      ) : (
        <Waiting error={hasFailed} onRetry={reload} />
      )}
    </Page>
  );
}
