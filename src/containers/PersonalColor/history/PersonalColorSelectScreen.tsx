/*
 * Lets people choose their own colour from those that the tests have found, and saves it. The rows
 * come with the route, or are loaded when it brings none. After the choice, keep saves it,
 * announces a success and tells the outcome by a toast.
 */
import { logEvent } from '@/api/logging/analytics';
import { ChooseResult } from '@/components/History/ChooseResult';
import type { ScreenProps } from '@/components/screens';
import { resultsChanged } from '@/entities/matching/changes';
import { savePersonalColor } from '@/entities/person/beautyProfile/model';
import { commonToast, showToast } from '@/shared/toasts';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { uniqueBy } from '@/store/utils/lists';
import { bottomSpace, unit2x } from '@/theme';
import { canShow, type NamedColor } from './items';
import { Empty, PersonalColor } from './parts';
import { usePersonalColorHistory } from './usePersonalColorHistory';

/** Which of the colours that the tests have found is the person's own. */
export default function PersonalColorSelect({ route }: ScreenProps<'PersonalColorSelect'>) {
  const screen = useScreen();
  const given = route.params?.histories;
  // With rows from the route the hook is told not to load, and they stand in for as long as it has
  // none of its own.
  const { histories = given, myPersonalColor, hasFailed, reload } = usePersonalColorHistory(!given);

  async function keep({ colorCate, name }: NamedColor) {
    // A colour without a number can't be saved and the present one needn't be, so both end without
    // a toast.
    if (!colorCate || colorCate === myPersonalColor?.colorCate) return;
    const ok = await savePersonalColor(colorCate, name);
    if (ok) {
      resultsChanged('personal_color');
      logEvent('colormatch_save_color', { from: 'PersonalColorSelect' });
    }
    // Success and failure alike wait for this before the toast.
    await screen.isBack();
    const title = t(ok ? 'personalColor/result/setColorComplete' : 'error/setMatching');
    showToast(commonToast({ title, bottomOffset: unit2x(20) + bottomSpace }));
  }

  // Tests may find the same colour repeatedly: rows with colorCate 3, 5 and 3 give two choices.
  return (
    <ChooseResult
      title={t('personalColor/select/title')}
      description={t('personalColor/select/desc')}
      choices={histories && uniqueBy(histories, ({ colorCate }) => colorCate).filter(canShow)}
      hasFailed={hasFailed}
      onRetry={reload}
      renderItem={({ name, image }) => <PersonalColor name={name} image={image} />}
      empty={<Empty />}
      onComplete={keep}
    />
  );
}
