/*
 * Shows the photo part of a return: a heading with the limit, a button to add a photo and, once
 * there is one, its preview with a remove button. It keeps no state. Both buttons only call the
 * parent, and the preview comes and goes with photoUrl.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { SectionHeading } from '@/components/CommerceSection';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';

interface AddPhotoProps {
  /**
   * Undefined means no photo, and the preview is then not drawn. The add button stays in either
   * case, which is how a photo is replaced.
   */
  photoUrl?: string;
  onClickAddPhoto: () => void;
  onClickDeletePhoto: () => void;
}

/** One photo at most: a new one takes the place of the old. */
export const OrderRefundAddPhoto = ({ photoUrl, onClickAddPhoto, onClickDeletePhoto }: AddPhotoProps) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <SectionHeading heading={t('photo')} />
      <Text style={styles.limit}>{t('order/refund/limit/photo')}</Text>
    </View>
    <Pressable role="button" onPress={onClickAddPhoto} style={[styles.row, styles.add]}>
      <Image source={images.ic_24_photo} style={styles.icon} />
      <Text style={styles.addText}>{t('rozozaReview/inputPageUploadPictureTitle')}</Text>
    </Pressable>
    {photoUrl !== undefined && (
      <AttachmentsPhoto photoUrl={photoUrl} onClickDeletePhoto={onClickDeletePhoto} />
    )}
  </View>
);

/**
 * The remove button comes after the image and is positioned absolutely, so it lies over the
 * photo's bottom right corner. It shows an icon without text, hence the aria-label, and hitSlop
 * widens a touch target that is drawn small.
 */
const AttachmentsPhoto = ({ photoUrl, onClickDeletePhoto }: Omit<AddPhotoProps, 'onClickAddPhoto'>) => (
  <View style={styles.photo}>
    <Image source={{ uri: photoUrl }} style={layout.flex} />
    <Pressable
      role="button"
      aria-label={t('order/refund/removePhoto')}
      hitSlop={unit2x(10)}
      onPress={onClickDeletePhoto}
      style={styles.remove}
    >
      <Image source={images.icon_rozoza_review_photo_remove} style={styles.removeIcon} />
    </Pressable>
  </View>
);

/**
 * The overflow setting in photo clips the square image to the rounded corners.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: unit2x(16), paddingBottom: unit2x(16), rowGap: unit2x(16) },
  row: { ...layout.flexRow, columnGap: unit2x(6) },
  limit: { ...font.baseR24, color: color.gray_400 },
  add: {
    justifyContent: 'center',
    height: unit2x(48),
    borderWidth: 1,
    borderRadius: unit2x(5),
    borderColor: color.gray_150,
  },
  icon: { width: unit2x(24), height: unit2x(24) },
  addText: { ...font.baseM28, color: color.gray_800 },
  photo: {
    ...layout.thumbBorder,
    width: unit2x(96),
    height: unit2x(96),
    borderRadius: unit2x(5),
    overflow: 'hidden',
  },
  remove: {
    ...layout.center,
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: unit2x(21),
    height: unit2x(21),
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  removeIcon: { width: unit2x(12), height: unit2x(12) },
});
