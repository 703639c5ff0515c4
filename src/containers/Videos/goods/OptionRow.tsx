/*
 * Shows a cosmetic's options in one short line: round pictures or colour swatches, the name of an
 * option and a count of further ones. `summariseOptions` decides what appears, and the row draws
 * whatever parts it gets.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { t } from '@/store/texts';
import { getGoodsChasuColorUrl } from '@/store/urls/content';
import { color, font, layout, unit2x } from '@/theme';
import { summariseOptions, type PopupOption } from './options';

type OptionRowProps = { shopId: number; goodsNo: number; options: readonly PopupOption[] };

/** A glimpse of a cosmetic's options. */
export function OptionRow({ shopId, goodsNo, options }: OptionRowProps) {
  // A single picture that fails turns this off for the whole row, and it stays off while the row
  // is mounted. The summary is then made again with that knowledge.
  const [picturesLoad, setPicturesLoad] = useState(true);
  // Pictures and swatches may be absent from the summary; the empty defaults then draw nothing.
  const { pictures = [], swatches = [], named, more } = summariseOptions(options, picturesLoad);
  return (
    <View style={styles.row}>
      {pictures.map((chasu) => (
        <CachedImage
          key={chasu}
          source={{ uri: getGoodsChasuColorUrl(shopId, goodsNo, chasu) }}
          style={styles.chip}
          onError={() => setPicturesLoad(false)}
        />
      ))}
      {swatches.map((rgb, place) => (
        <View key={place} style={[styles.chip, { backgroundColor: `#${rgb}` }]} />
      ))}
      {!!named?.colorNm && (
        <Text numberOfLines={1} style={styles.text}>
          {named.colorNm + (named.useYn === 'D' ? t('EOL2') : '')}
        </Text>
      )}
      {more > 0 && <Text style={[styles.text, styles.more]}>+{more}</Text>}
    </View>
  );
}

/**
 * The chip's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  row: { ...layout.flexRow, marginTop: unit2x(4), gap: unit2x(4) },
  chip: { width: unit2x(18), height: unit2x(18), borderRadius: unit2x(9) },
  text: { ...font.baseR24, flexShrink: 1, color: color.gray_400 },
  more: { flexShrink: 0 },
});
