/*
 * Shows a set of review files on a black screen, between a bar with a close button and a page
 * counter. The files from the route are turned into pages for `MediaPager`. `usePlayback` holds
 * the current index, which feeds the counter, and the rest of what it returns goes to the pager.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { HeaderBar, HeaderIcon } from '@/components/Header';
import type { ScreenProps } from '@/components/screens';
import { pictureOf } from '@/entities/review/media/MediaTile';
import { fileNameOf } from '@/entities/review/record';
import { t } from '@/store/texts';
import { getVideoOutputUrl } from '@/store/urls/media';
import { color, font, getHitslop, isIPhoneX, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { MediaPager } from './MediaPager';
import { usePlayback } from './usePlayback';

export default function ReviewMediaDetail({ route }: ScreenProps<'ReviewMediaDetail'>) {
  const { reviewUploadFiles: files = [], initItem } = route.params;
  const navigation = useNavigation();
  // Compared by type and file name, so `initItem` need not be the same object as the one in the
  // list. Without a match -1 becomes 0, and the first file opens.
  const startIndex = Math.max(
    0,
    files.findIndex((file) => file.type === initItem?.type && fileNameOf(file) === fileNameOf(initItem)),
  );
  const { index, ...pager } = usePlayback(startIndex);
  const pages = files.map((file) => ({
    uri: pictureOf(file),
    videoUrl: file.type === 'video' ? getVideoOutputUrl(file.video) : undefined,
  }));

  // The index starts at 0, so index 2 of 5 files reads `3/5`. A single file has no counter, but
  // the footer keeps its fixed height, and the pager gets the same space in both cases.
  return (
    <View style={styles.screen}>
      <HeaderBar
        barStyle="light-content"
        containerStyle={styles.header}
        rightComponent={
          <HeaderIcon
            source={images.ic_24_close_white}
            label={t('close')}
            hitSlop={getHitslop(10, 20, 20, 20)}
            onPress={() => navigation.goBack()}
          />
        }
      />
      <MediaPager {...pager} pages={pages} startIndex={startIndex} />
      <View style={styles.footer}>
        {files.length > 1 && <Text style={styles.counter}>{`${index + 1}/${files.length}`}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingBottom: unit2x(isIPhoneX() ? 30 : 0), backgroundColor: color.black },
  header: { paddingHorizontal: unit2x(15), backgroundColor: color.black },
  footer: { height: unit2x(30), marginVertical: unit2x(15), alignItems: 'center' },
  counter: {
    ...font.numberR26,
    ...line2x(30),
    paddingHorizontal: unit2x(14),
    borderRadius: unit2x(15),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: color.gray_800,
  },
});
