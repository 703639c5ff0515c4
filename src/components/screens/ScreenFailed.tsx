/*
 * Draws an error message whose retry is left to the caller, and below it a way back. It takes the
 * navigation from context, so it has to be drawn inside a navigator's screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { CommonError } from '../Loading';

/** In place of a screen that can't be shown: another try, and the way back. */
export function ScreenFailed({ onRetry }: { onRetry: () => void }) {
  // On the first screen of a stack there is nothing to go back to, and only the retry is offered.
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <CommonError error="badRequest" onRetry={onRetry} />
      {navigation.canGoBack() && (
        <Text role="button" onPress={navigation.goBack} style={styles.back}>
          {t('system/back')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: color.white },
  back: { ...font.baseR28, alignSelf: 'center', padding: unit2x(12), color: color.gray3 },
});
