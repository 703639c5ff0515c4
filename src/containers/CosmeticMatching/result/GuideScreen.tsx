import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderBar } from '@/components/Header';
import { DynamicHeightImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getCosmeticMatchingGuide } from '@/store/urls/media';
import { bottomSpace } from '@/theme';
import { images } from '@/theme/images';
import { IconButton, look } from '../parts';

const pages = ['cosmeticMatching_info_1', 'cosmeticMatching_info_2', 'cosmeticMatching_info_3'];

export default function CosmeticMatchingGuide() {
  const navigation = useNavigation();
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
      <ScrollView
        aria-label={t('cosmeticMatching/guide')}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.pages}
      >
        {pages.map((name) => (
          <DynamicHeightImage key={name} uri={getCosmeticMatchingGuide(name)} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ pages: { paddingBottom: bottomSpace } });
