/*
 * Offers each skin type found by the tests once and keeps the one that is chosen. Several tests
 * with the same type number become a single choice.
 */
import { ChooseResult } from '@/components/History/ChooseResult';
import type { ScreenProps } from '@/components/screens';
import { t } from '@/store/texts';
import { uniqueBy } from '@/store/utils/lists';
import { keepChosenSkinType } from '../model/keep';
import { useSkinMatchingHistory } from './history';
import { Empty, SkinMatch } from './SkinMatch';

/** Which of the skin types that the tests have found is the person's own. */
export default function SkinMatchingSelect({ route }: ScreenProps<'SkinMatchingSelect'>) {
  const given = route.params?.histories;
  // A list from the route switches the read off and fills in while the hook has no data.
  // mySkinMatch does not depend on that read.
  const { histories = given, mySkinMatch, hasFailed, reload } = useSkinMatchingHistory({ enabled: !given });

  return (
    <ChooseResult
      title={t('skinMatching/select/title')}
      description={t('skinMatching/select/desc')}
      choices={histories && uniqueBy(histories, ({ skinTypeNo }) => skinTypeNo)}
      hasFailed={hasFailed}
      onRetry={reload}
      renderItem={({ skinTypeNo, skinConcern }) => (
        <SkinMatch skinTypeNo={skinTypeNo} skinConcern={skinConcern} />
      )}
      empty={<Empty />}
      onComplete={async ({ skinTypeNo }) => {
        // Choosing the type already kept writes nothing; with none kept, any choice is written.
        if (skinTypeNo !== mySkinMatch?.skinTypeNo) await keepChosenSkinType(skinTypeNo, 'SkinMatchSelect');
      }}
    />
  );
}
