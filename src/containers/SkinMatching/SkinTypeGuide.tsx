import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AutoHeightFastImage } from '@/components/Pictures/proportions';
import { t } from '@/store/texts';
import { getSkinTypeGuide } from '@/store/urls/media';
import { bottomSpace, color, font, getStatusBarHeight, unit2x } from '@/theme';
import { CloseButton } from './parts';

const pictures = ['skinTypeGuide_1_v2', 'skinTypeGuide_2_v1', 'skinTypeGuide_3_v2'];

export default function SkinTypeGuide() {
  const navigation = useNavigation();
  const [hasFailed, setFailed] = useState(false);
  return (
    <View style={styles.page}>
      {hasFailed && <Text style={styles.failed}>{t('alertError')}</Text>}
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
      <CloseButton onPress={() => navigation.goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: getStatusBarHeight() + unit2x(56), backgroundColor: color.primary_skyblue },
  end: { paddingBottom: bottomSpace },
  picture: { width: '100%', minHeight: 1 },
  failed: { ...font.baseM28, padding: unit2x(30), color: color.white, textAlign: 'center' },
});
