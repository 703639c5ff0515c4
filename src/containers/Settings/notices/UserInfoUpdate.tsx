/*
 * Explains the ID card request on one scrolling page: heading, sample picture, short manual, the
 * button to the upload form, and the notices below a band. The texts all come from keys under one
 * common prefix, and the only control flow is the button, which opens the form and gives it a
 * callback for the time after a successful upload.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import { Band } from '@/components/Layout';
import { Page } from '@/components/Page';
import { RichText } from '@/components/RichText';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { bottomSpace, color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** Tells winners why their prize needs an ID card, and leads to the form for it. */
export default function UserInfoUpdate() {
  const navigation = useNavigation();
  // The form is given the way back as a callback, so this screen decides what follows success.
  // Without a success the callback has no reason to run, and the user can return here and press
  // the button again.
  const upload = useDebouncedPress(() =>
    navigation.navigate('UploadIdCard', { onSuccess: () => navigation.goBack() }),
  );

  return (
    <Page title={t('update/user/info/header')}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.section}>
          <Text role="heading" style={styles.title}>
            {t('update/user/info/title')}
          </Text>
          <Text style={styles.subTitle}>{t('update/user/info/subTitle')}</Text>
          <Image source={images.id_img} style={styles.card} />
          <IdCardUpdateManual />
          <View style={layout.flexRow}>
            <BarButton label={t('update/user/info/button')} onPress={upload} />
          </View>
        </View>
        <Band />
        <NoticeView />
      </ScrollView>
    </Page>
  );
}

/**
 * Declared below the page that uses it, which works because the page reads the constant only when
 * it renders, after the whole module has run.
 */
const IdCardUpdateManual = () => (
  <View style={styles.manual}>
    <Text style={styles.manualTitle}>{t('update/user/info/manual/title')}</Text>
    <RichText text={t('update/user/info/manual/1')} style={styles.manualLine} />
    <RichText text={t('update/user/info/manual/2')} style={styles.manualLine} />
  </View>
);

const NoticeView = () => (
  <View style={styles.section}>
    {['title', 0, 1, 'subTitle', 2, 3, 4].map((entry) => (
      <Text key={entry} style={typeof entry === 'string' ? styles.heading : styles.entry}>
        {t(`update/user/info/desc/${entry}`)}
      </Text>
    ))}
  </View>
);

/**
 * Margins add to the row gap: a heading has 10 + 8 = 18 units above it, and the card 10 + 14 = 24
 * on either side.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: bottomSpace },
  section: { paddingHorizontal: unit2x(16), paddingVertical: unit2x(24), rowGap: unit2x(10) },
  title: { ...font.baseB40, textAlign: 'center', color: color.gray_800 },
  subTitle: { ...font.baseR26, textAlign: 'center', color: color.gray_400 },
  card: { alignSelf: 'center', width: unit2x(207), height: unit2x(126), marginVertical: unit2x(14) },
  manual: {
    padding: unit2x(16),
    marginBottom: unit2x(10),
    rowGap: unit2x(6),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_50,
  },
  manualTitle: { ...font.baseB28, color: color.black6 },
  manualLine: { ...font.baseR24, color: color.gray4 },
  heading: { ...font.baseB36, marginTop: unit2x(8), color: color.gray_800 },
  entry: { ...font.baseR28, lineHeight: unit2x(21), color: color.gray_800 },
});
