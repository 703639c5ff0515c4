import { Pressable, StyleSheet, Text } from 'react-native';
import { NavigationTitleCenterWithTextButton } from '@/components/Header';
import { t } from '@/store/texts';
import { c, font, getHitslop, unit2x } from '@/theme';

interface EditPageHeaderProps {
  navigation: { goBack: () => void };
  /** A translation key. */
  title: string;
  /** Whether the save button is active. */
  editable?: boolean;
  showButton?: boolean;
  onClick?: () => void;
}

export const EditPageHeader = ({
  navigation,
  title,
  editable = false,
  showButton = false,
  onClick,
}: EditPageHeaderProps) => (
  <NavigationTitleCenterWithTextButton
    navigation={navigation}
    title={title}
    rightButton={
      showButton && (
        <Pressable
          role="button"
          disabled={!editable}
          hitSlop={getHitslop(10, 10, 10, 10)}
          onPress={() => onClick?.()}
        >
          <Text style={[styles.save, editable ? c.primary_skyblue : c.gray_400]}>{t('save')}</Text>
        </Pressable>
      )
    }
  />
);

const styles = StyleSheet.create({ save: { ...font.baseR28, lineHeight: unit2x(20) } });
