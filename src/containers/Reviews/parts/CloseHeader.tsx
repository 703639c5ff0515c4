/*
 * Puts a title bar on a form with a close icon on the right in place of the back button on the
 * left; pressing it goes one step back in the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { NavigationTitleCenter } from '@/components/Header';
import { t } from '@/store/texts';
import { images } from '@/theme/images';

/** The header of a form that is closed rather than left. */
export function CloseHeader({ title, hasLine = true }: { title: string; hasLine?: boolean }) {
  const navigation = useNavigation();
  return (
    <NavigationTitleCenter
      navigation={navigation}
      title={title}
      showLeftButton={false}
      showHeaderBottom={hasLine}
      showRightIcon={images.ic_24_close}
      rightIconLabel={t('close')}
      onClickRightIcon={() => navigation.goBack()}
    />
  );
}
