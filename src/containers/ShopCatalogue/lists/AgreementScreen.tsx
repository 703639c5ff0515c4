/*
 * Shows the title and text of one agreement, both taken from the route's params, in a page that
 * scrolls.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { color, font, unit2x } from '@/theme';

export default function AgreementScreen({ route }: ScreenProps<'DetailAgreementInformation'>) {
  // Nothing is loaded here: the caller hands over the whole text. Opened without params or
  // content, the page shows with both texts empty.
  const agreement = route.params?.content;
  return (
    <Page>
      <ScrollView contentContainerStyle={styles.page}>
        <Text role="heading" style={styles.title}>
          {agreement?.mainTitle}
        </Text>
        <Text style={styles.text}>{agreement?.content}</Text>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { padding: unit2x(20), rowGap: unit2x(16) },
  title: { ...font.baseB36, color: color.defaultFontColor },
  text: { ...font.baseR28, lineHeight: unit2x(22), color: color.gray_800 },
});
