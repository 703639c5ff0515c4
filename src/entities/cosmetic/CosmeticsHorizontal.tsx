import { type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CachedImage, type ImageSource } from '@/components/Pictures/CachedImage';
import { memo } from '@/platform/memo';
import { attachWebCache } from '@/store/webCache';
import { c, font, unit2x } from '@/theme';
import { CosmeticOptionIcon, type CosmeticOption } from './CosmeticOptionIcon';

export const contentHeight = unit2x(64);

interface CosmeticsHorizontalProps {
  cosmetics: {
    thumbnail?: ImageSource | null;
    /** Lies over the thumbnail, as the option's own picture does. */
    coverImage?: ImageSource | null;
    brandName: string;
    name: string;
    option?: CosmeticOption | null;
  };
  theme?: 'light' | 'dark';
  rightComponent?: ReactNode;
}

/** A cosmetic in one row: picture, brand, name and option. */
export const CosmeticsHorizontal = memo(function CosmeticsHorizontal({
  cosmetics: { thumbnail, coverImage, brandName, name, option },
  theme = 'light',
  rightComponent = null,
}: CosmeticsHorizontalProps) {
  const isLight = theme === 'light';
  const textColor = isLight ? c.defaultFontColor : c.white;
  return (
    <View style={styles.row}>
      <View style={styles.picture}>
        <CachedImage source={attachWebCache(thumbnail)} style={StyleSheet.absoluteFill} />
        {coverImage && <CachedImage source={attachWebCache(coverImage)} style={StyleSheet.absoluteFill} />}
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.brand, textColor]}>
          {brandName}
        </Text>
        <Text numberOfLines={1} style={[styles.name, textColor]}>
          {name}
        </Text>
        {option && (
          <CosmeticOptionIcon
            option={option}
            optionNameStyle={isLight ? undefined : [font.baseR26, c.gray6]}
            iconTextContainerStyle={styles.option}
          />
        )}
      </View>
      {rightComponent && <View style={styles.right}>{rightComponent}</View>}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  picture: {
    width: contentHeight,
    height: contentHeight,
    borderRadius: unit2x(3),
    overflow: 'hidden',
    marginRight: unit2x(14),
  },
  veil: { backgroundColor: '#11111107' },
  texts: { flex: 1, justifyContent: 'center', top: unit2x(-1) },
  option: { marginTop: unit2x(4) },
  right: { alignSelf: 'center' },
  brand: { ...font.baseB26, lineHeight: unit2x(18) },
  name: { ...font.baseR26, lineHeight: unit2x(18) },
});
