/*
 * Draws the header of an editor screen: a title with the way back, and a save button at the right
 * when asked for. The button is a `HeaderAction`, exported so that other headers can hold the same
 * one; neither keeps any state.
 */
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
  /**
   * While this is false, `rightButton` gets `false` and no button is drawn, whatever `editable`
   * says.
   */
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
    rightButton={showButton && <HeaderAction label={t('save')} isActive={editable} onPress={onClick} />}
  />
);

interface HeaderActionProps {
  label: string;
  isActive: boolean;
  onPress?: () => void;
}

/**
 * The label is drawn as it comes, so the caller translates it. An inactive button is disabled as
 * well as grey, so `onPress` can't run then.
 */
export const HeaderAction = ({ label, isActive, onPress }: HeaderActionProps) => (
  <Pressable
    role="button"
    disabled={!isActive}
    hitSlop={getHitslop(10, 10, 10, 10)}
    onPress={() => onPress?.()}
  >
    <Text style={[styles.action, isActive ? c.primary_skyblue : c.gray_400]}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({ action: { ...font.baseR28, lineHeight: unit2x(20) } });
