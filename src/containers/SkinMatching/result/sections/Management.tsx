/*
 * Shows what care suits the user's skin: a title, a row of pictures for the recommended effects, a
 * line of advice and the ad banners. It keeps no state and draws straight from the result. The
 * type's name may be empty, and the title and the banner filter both allow for that.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AdBanners } from '@/components/AdBanners';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText/RichText';
import { getSkinConcernTextFromSkinType } from '@/entities/skinType/skinType';
import { SKIN_RESULT } from '@/store/constants/ads';
import { t } from '@/store/texts';
import { getSkinMatchingEfficacyImage } from '@/store/urls/media';
import { unit2x } from '@/theme';
import type { SectionProps } from '../data';
import { sectionStyles } from './parts';

/**
 * The effect name is both the source of the picture's address and the list key, so the names
 * should be distinct. The growing content container centres a short row and still lets a long one
 * scroll.
 */
const ManagementItemImages = ({ efficacyLists }: { efficacyLists: string[] }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.wide}
    contentContainerStyle={styles.row}
  >
    {efficacyLists.map((name) => (
      <CachedImage
        key={name}
        source={{ uri: getSkinMatchingEfficacyImage(name) }}
        contentFit="contain"
        style={styles.efficacy}
      />
    ))}
  </ScrollView>
);

/**
 * Without a name the title switches to a general text, so no empty coloured span is left in it.
 * The filter then becomes undefined and not an empty string, while the plain name is still passed
 * on as it is.
 */
export const SkinMatchingResultManagement = ({
  result: { typeMeans, efficacyLists, skinType },
}: SectionProps) => (
  <View style={styles.section}>
    <RichText
      role="heading"
      text={
        typeMeans.name
          ? t(
              'skinMatching/result/management/title',
              `${typeMeans.call}[[color=#23b3ff]] ${typeMeans.name}[[/color]]`,
            )
          : t('skinMatching/result/management/any')
      }
      style={sectionStyles.title}
    />
    <ManagementItemImages efficacyLists={efficacyLists} />
    <Text style={sectionStyles.text}>{t('skinMatching/result/management/desc')}</Text>
    <AdBanners
      location={SKIN_RESULT}
      filter={typeMeans.name || undefined}
      skinTypeName={typeMeans.name}
      skinConcernName={getSkinConcernTextFromSkinType(skinType)}
    />
  </View>
);

const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: unit2x(16) },
  wide: { alignSelf: 'stretch' },
  row: { flexGrow: 1, justifyContent: 'center', gap: unit2x(8), paddingHorizontal: unit2x(15) },
  efficacy: { width: unit2x(104), height: unit2x(104) },
});
