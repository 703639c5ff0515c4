/*
 * Lets the user add and remove the attachments of an inquiry and previews each as a tile. The list
 * belongs to the parent: adding and removing both hand a new array to `onChange`, and the tiles
 * follow from the `attached` that comes back. What may be picked, and the limits, are settled in
 * `pickAttachment`, which gives nothing when there is no file to add.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { useOwnCopy } from '@/platform/photos';
import { VideoView } from '@/platform/video';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { pickAttachment, type QuestionAttachment } from './attachments';

interface AttachmentProps {
  file: QuestionAttachment;
  /**
   * An ID card is fitted whole into its tile instead of filling and cropping it.
   */
  isIdCard: boolean;
  onRemove: () => void;
}

interface ImageFormProps {
  /**
   * Paths must differ: they are the tiles' keys, and a removal drops each entry with the same
   * path.
   */
  attached: QuestionAttachment[];
  onChange: (attached: QuestionAttachment[]) => void;
  isIdCard: boolean;
}

/**
 * A video tile is a paused, muted player under a dark veil with a play icon; the veil has no press
 * handler, so it doesn't start playback. The remove button comes last in the tile and so lies
 * above the picture or veil.
 */
function Attachment({ file, isIdCard, onRemove }: AttachmentProps) {
  const { type, path } = file;
  useOwnCopy(path);
  return (
    <View style={styles.tile}>
      {type === 'image' ? (
        <CachedImage source={{ uri: path }} contentFit={isIdCard ? 'contain' : 'cover'} style={layout.flex} />
      ) : (
        <>
          <VideoView source={{ uri: path }} paused muted resizeMode="cover" style={layout.flex} />
          <View style={styles.veil}>
            <Image source={images.icon_40_px_play} style={styles.play} />
          </View>
        </>
      )}
      <Pressable
        role="button"
        aria-label={t(`question/remove/${type}`)}
        onPress={onRemove}
        style={styles.remove}
      >
        <Image source={images.icon_rozoza_review_photo_remove} style={styles.icon} />
      </Pressable>
    </View>
  );
}

export function ImageForm({ attached, onChange, isIdCard }: ImageFormProps) {
  const add = useSingleRunCallback(async () => {
    const picked = await pickAttachment(attached, isIdCard);
    // A cancelled or refused pick leaves the list as it was; a refusal has already shown its
    // toast.
    if (picked) onChange([...attached, picked]);
  });

  return (
    <View style={styles.form}>
      <Pressable role="button" onPress={() => void add()} style={styles.button}>
        <Image source={images.ic_24_photo} style={styles.icon} />
        <Text style={styles.buttonText}>
          {t(isIdCard ? 'upload_id_card/attachment' : 'mediaReviewInput/uploadFile/button')}
        </Text>
      </Pressable>
      {attached.length > 0 && (
        <View style={styles.row}>
          {attached.map((file) => (
            <Attachment
              key={file.path}
              file={file}
              isIdCard={isIdCard}
              onRemove={() => onChange(attached.filter(({ path }) => path !== file.path))}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { rowGap: unit2x(12), marginBottom: unit2x(24) },
  button: {
    ...layout.center,
    flexDirection: 'row',
    columnGap: unit2x(6),
    height: unit2x(46),
    borderWidth: 1,
    borderColor: color.gray_800,
    borderRadius: unit2x(5),
  },
  buttonText: { ...font.baseM28, color: color.gray_800 },
  icon: { width: unit2x(24), height: unit2x(24) },
  row: { flexDirection: 'row', columnGap: unit2x(10) },
  tile: {
    width: unit2x(102),
    height: unit2x(102),
    borderRadius: unit2x(5),
    overflow: 'hidden',
    backgroundColor: color.gray_50,
  },
  veil: { ...layout.center, position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  play: { width: unit2x(40), height: unit2x(40) },
  remove: { position: 'absolute', right: 0, bottom: 0, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});
