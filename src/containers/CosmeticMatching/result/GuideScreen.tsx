/*
 * Shows a guide made of picture pages in one scrolling column. The pictures are prefetched
 * together, and until that has succeeded a waiting view with a retry stands in their place.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { HeaderBar } from '@/components/Header';
import { Waiting } from '@/components/Page';
import { DynamicHeightImage } from '@/components/Pictures';
import { useLoad } from '@/store/hooks/useLoad';
import { t } from '@/store/texts';
import { getCosmeticMatchingGuide } from '@/store/urls/media';
import { bottomSpace } from '@/theme';
import { images } from '@/theme/images';
import { IconButton, look } from '../parts';

/**
 * Built once, so prefetching and drawing use the same addresses. As map also passes the index, a
 * second parameter added to getCosmeticMatchingGuide would be filled by it.
 */
const pages = ['cosmeticMatching_info_1', 'cosmeticMatching_info_2', 'cosmeticMatching_info_3'].map(
  getCosmeticMatchingGuide,
);

export default function CosmeticMatchingGuide() {
  const navigation = useNavigation();
  // All or nothing: one failed picture rejects the whole load. On success data is an array, which
  // is truthy whatever it holds.
  const guide = useLoad(() => Promise.all(pages.map((uri) => Image.prefetch(uri))));
  return (
    <View style={look.page}>
      <HeaderBar
        containerStyle={look.sides}
        rightComponent={
          <IconButton
            source={images.ic_24_close}
            size={24}
            label={t('close')}
            onPress={() => navigation.goBack()}
          />
        }
      />
      {guide.data ? (
        <ScrollView
          role="group"
          aria-label={t('cosmeticMatching/guide')}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.pages}
        >
          {pages.map((uri) => (
            <DynamicHeightImage key={uri} uri={uri} additionalHeight={1} />
          ))}
        </ScrollView>
      ) : (
        <Waiting error={guide.hasFailed} onRetry={guide.retry} />
      )}
    </View>
  );
}

/**
 * Lets the last page scroll clear of the bottom edge.
 */
const styles = StyleSheet.create({ pages: { paddingBottom: bottomSpace } });
