import { useNavigation } from '@react-navigation/native';
import { NavigationTitleCenter } from '@/components/Header';
import { t } from '@/store/texts';
import { images } from '@/theme/images';

/** The header of a form that is closed rather than left. */
export const CloseHeader = ({
  title,
  hasLine = true,
  onClickClose,
}: {
  title: string;
  hasLine?: boolean;
  onClickClose: () => void;
}) => (
  <NavigationTitleCenter
    navigation={useNavigation()}
    title={title}
    showLeftButton={false}
    showHeaderBottom={hasLine}
    showRightIcon={images.ic_24_close}
    rightIconLabel={t('close')}
    onClickRightIcon={onClickClose}
  />
);
