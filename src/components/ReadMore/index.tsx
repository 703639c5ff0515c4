import { useState } from 'react';
import { Pressable, StyleSheet, Text, View, type TextProps } from 'react-native';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { useRowState } from '../RecyclingList/rowState';
import { ClampedText } from './ClampedText';

/** What people write can be longer than all that stands below it: lists show this much. */
export const MAX_LINES = 20;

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
  numberOfLines = MAX_LINES,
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
          <Text style={[styles.more, { textAlign: StyleSheet.flatten(text.style)?.textAlign }]}>
            {moreText}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { paddingVertical: unit2x(4) },
  more: { ...font.baseR28, color: color.gray_400 },
});
