/*
 * Shows a guide of three pictures below each other in one scroll view, with a close button that
 * stays in reach. If a single picture fails, an error page replaces the whole list.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Waiting } from '@/components/Page';
import { AutoHeightFastImage } from '@/components/Pictures/proportions';
import { getSkinTypeGuide } from '@/store/urls/media';
import { bg, bottomSpace, color, getStatusBarHeight, unit2x } from '@/theme';
import { CloseButton } from './parts';

/**
 * Shown in this order; each name also serves as the React key, so none may appear twice.
 */
const pictures = ['skinTypeGuide_1_v2', 'skinTypeGuide_2_v1', 'skinTypeGuide_3_v2'];

export default function SkinTypeGuide() {
  const navigation = useNavigation();
  // Clearing this is the whole retry: the failed list was unmounted, so all three pictures mount
  // afresh.
  const [hasFailed, setFailed] = useState(false);
  return (
    <View style={[styles.page, hasFailed && bg.white]}>
      {hasFailed ? (
        <Waiting error onRetry={() => setFailed(false)} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.end}>
          {pictures.map((name) => (
            <AutoHeightFastImage
              key={name}
              source={{ uri: getSkinTypeGuide(name) }}
              style={styles.picture}
              onError={() => setFailed(true)}
            />
          ))}
        </ScrollView>
      )}
      <CloseButton onPress={() => navigation.goBack()} />
    </View>
  );
}

/**
 * The minimum height keeps a picture from collapsing to nothing.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: getStatusBarHeight() + unit2x(56), backgroundColor: color.primary_skyblue },
  end: { paddingBottom: bottomSpace },
  picture: { width: '100%', minHeight: 1 },
});
