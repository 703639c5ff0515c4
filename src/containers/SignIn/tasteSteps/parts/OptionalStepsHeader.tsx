/*
 * Puts a back button and a text button into the common header bar.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { BackButton, HeaderBar } from '@/components/Header';
import { t } from '@/store/texts';
import { color, font, getHitslop, unit2x } from '@/theme';

interface OptionalStepsHeaderProps {
  /**
   * A key for t, not the text itself, so an already translated text must not be passed.
   */
  rightComponentText: string;
  onClickRightComponent: () => void;
  onClicLeftComponent: () => void;
  showLeftComponent?: boolean;
}

/**
 * The back button is there unless showLeftComponent is false, as on the first step of the flow.
 * The hit slop extends the touch area of the small text by 14 on each side.
 */
export const OptionalStepsHeader = ({
  rightComponentText,
  onClickRightComponent,
  onClicLeftComponent,
  showLeftComponent = true,
}: OptionalStepsHeaderProps) => (
  <HeaderBar
    containerStyle={styles.bar}
    leftComponent={showLeftComponent && <BackButton onClick={onClicLeftComponent} />}
    rightComponent={
      <Pressable role="button" hitSlop={getHitslop(14, 14, 14, 14)} onPress={onClickRightComponent}>
        <Text style={styles.right}>{t(rightComponentText)}</Text>
      </Pressable>
    }
  />
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: unit2x(14) },
  right: { ...font.baseR30, lineHeight: unit2x(20), color: color.gray_400 },
});
