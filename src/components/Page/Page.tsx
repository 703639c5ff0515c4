import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '@/theme';
import { NavigationTitleCenterWithButtons } from '../Header';

interface PageProps {
  title?: string;
  /** At the right of the header. */
  buttons?: readonly ReactNode[];
  /** Draws a line under the header. */
  showHeaderBottom?: boolean;
  /** In place of leaving the screen. */
  onClickBackButton?: () => void;
  children: ReactNode;
}

/** What most screens are: a header that leads back, whatever lies below it. */
export function Page({ title = '', buttons, showHeaderBottom, onClickBackButton, children }: PageProps) {
  const navigation = useNavigation();
  const isTab = navigation.getState()?.type === 'tab';
  return (
    <View style={styles.page}>
      <NavigationTitleCenterWithButtons
        navigation={navigation}
        title={title}
        buttons={buttons}
        hideBackButton={isTab || !navigation.canGoBack()}
        showHeaderBottom={showHeaderBottom}
        onClickBackButton={onClickBackButton}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.white } });
