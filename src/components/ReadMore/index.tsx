import { useState } from 'react';
import { Pressable, StyleSheet, Text, View, type TextProps } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { useRowState } from '../RecyclingList/rowState';
import { ClampedText } from './ClampedText';

interface ReadMoreTextProps extends TextProps {
  /** What the text belongs to: a list remembers by it which texts were opened. */
  owner: string | number;
  moreText?: string;
  /** In place of showing the whole text. */
  onPressMore?: () => void;
}

/** A text cut to `numberOfLines`, with a way to the rest where there is one. */
export function ReadMoreText({
  owner,
  moreText = t('readMore'),
  onPressMore,
  numberOfLines,
  ...text
}: ReadMoreTextProps) {
  const [isCut, setCut] = useState(false);
  const [isOpen, setOpen] = useRowState(`text/${owner}`, false);
  const limit = isOpen ? undefined : numberOfLines;
  return (
    <View>
      <ClampedText {...text} numberOfLines={limit} onCut={setCut} />
      {isCut && !!limit && (
        <Pressable role="button" style={styles.button} onPress={onPressMore ?? (() => setOpen(true))}>
          <Text style={styles.more}>{moreText}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', paddingVertical: unit2x(4) },
  more: { ...font.baseR28, color: color.gray_400 },
});
