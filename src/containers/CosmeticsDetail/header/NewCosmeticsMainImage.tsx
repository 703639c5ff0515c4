/*
 * Shows the main picture of a cosmetic or of one option, with an optional tag and a heart to like
 * the option. The picture grows when nothing stands beside it. A grey ground fills its place and
 * the heart is held back until loading has ended.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { OptionHeart } from '@/entities/cosmetic/options/OptionHeart';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { attachWebCache } from '@/store/webCache';
import { bg, color, font, layout, unit2x } from '@/theme';

interface MainImageProps {
  imageUrl: string;
  /**
   * REP_OPTION gets no heart, as there is no single option to like.
   */
  optionId: number;
  likeStatus: boolean;
  tagName?: string;
  /**
   * True gives a width of 330, false one of 200 to leave room for reviews and video.
   */
  isEmptyExtraContent: boolean;
  onClickLikeOption: (optionId: number) => void;
}

export function NewCosmeticsMainImage({
  imageUrl,
  optionId,
  likeStatus,
  tagName,
  isEmptyExtraContent,
  onClickLikeOption,
}: MainImageProps) {
  // Nothing here sets this back to false, so a new imageUrl alone does not bring the grey ground
  // back. The header relies on its key to mount a fresh copy for another option.
  const [hasLoaded, setLoaded] = useState(false);
  return (
    <View
      style={[
        styles.main,
        layout.center,
        !hasLoaded && bg.gray_50,
        { width: unit2x(isEmptyExtraContent ? 330 : 200) },
      ]}
    >
      <CachedImage
        role="img"
        aria-label={t('cosmetics/picture')}
        source={attachWebCache({ uri: imageUrl })}
        contentFit="contain"
        onLoadEnd={() => setLoaded(true)}
        style={isEmptyExtraContent ? styles.widePicture : styles.picture}
      />
      <View style={styles.frame} />
      {tagName && <Text style={styles.tag}>{t(tagName)}</Text>}
      {hasLoaded && optionId !== REP_OPTION && (
        <OptionHeart isOn={likeStatus} onPress={() => onClickLikeOption(optionId)} style={styles.heart} />
      )}
    </View>
  );
}

/**
 * The picture's width has to match that of the box around it, 330 or 200. In the 320 high header
 * row the wide picture is 10 too tall, and the hidden overflow trims it.
 */
const styles = StyleSheet.create({
  main: { borderRadius: unit2x(8), overflow: 'hidden' },
  widePicture: { width: unit2x(330), height: unit2x(330) },
  picture: { width: unit2x(200), height: unit2x(200) },
  frame: {
    ...StyleSheet.absoluteFill,
    borderRadius: unit2x(8),
    borderWidth: 1,
    borderColor: color.alpha_5,
  },
  tag: {
    ...font.baseB24,
    position: 'absolute',
    top: unit2x(10),
    left: unit2x(10),
    paddingHorizontal: unit2x(7),
    paddingVertical: unit2x(4),
    borderRadius: unit2x(4),
    overflow: 'hidden',
    color: color.white,
    backgroundColor: color.gray_850,
  },
  heart: { position: 'absolute', right: unit2x(15), bottom: unit2x(15) },
});
