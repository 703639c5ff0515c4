/*
 * Shows what is attached to a draft in a dark bar, with a button to remove it. The component holds
 * no state: the attachment comes from its owner, and a press on the button only calls back, so the
 * bar goes when the owner clears the attachment.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { CosmeticsIcon } from '../../cosmetic/GoodsImage';
import { keyOfCosmetic } from '../../cosmetic/identity';
import { Emoticon } from '../emoticon/Emoticon';
import type { ComposerAttachment } from './draft';

type AttachmentPreviewProps = { attachment?: ComposerAttachment; onClickClose: () => void };

export function AttachmentPreview({ attachment, onClickClose }: AttachmentPreviewProps) {
  // Without an attachment the bar takes up no room.
  if (!attachment) return null;
  // Taken apart in one const, so that a check of type also narrows content in the branches below.
  const { type, content } = attachment;
  // The photo is drawn from its local path and therefore appears before it is uploaded. Several
  // cosmetics stand side by side.
  return (
    <View style={styles.bar}>
      {type === 'Emoticon' && <Emoticon group={content.emoticonGroup} index={content.emoticonIndex} />}
      {type === 'Photo' && <Image source={{ uri: content.photo.path }} style={styles.photo} />}
      {type === 'Cosmetics' &&
        content.cosmetics.map(({ id }) => (
          <CosmeticsIcon key={keyOfCosmetic(id)} cosmeticsId={id} style={styles.cosmetic} />
        ))}
      <Pressable
        role="button"
        aria-label={t('comments/removeAttachment')}
        hitSlop={layout.hitSlop}
        style={styles.close}
        onPress={onClickClose}
      >
        <Image source={images.event_close_button} style={styles.cross} />
      </Pressable>
    </View>
  );
}

/**
 * The button is placed absolutely, so it does not push the attachment out of the centre.
 */
const styles = StyleSheet.create({
  bar: {
    ...layout.flexRow,
    justifyContent: 'center',
    minHeight: unit2x(44),
    paddingVertical: unit2x(10),
    gap: unit2x(10),
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  photo: { width: unit2x(120), height: unit2x(120), borderRadius: unit2x(10) },
  cosmetic: { width: unit2x(40), height: unit2x(40), borderRadius: unit2x(5) },
  close: { position: 'absolute', right: unit2x(12), bottom: unit2x(10) },
  cross: { width: unit2x(24), height: unit2x(24) },
});
