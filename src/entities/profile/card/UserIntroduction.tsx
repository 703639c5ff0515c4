/*
 * Shows a person's introduction, folded to two lines until pressed, or a hint when there is none.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useIsShown } from '@/store/hooks/useIsShown';
import { t } from '@/store/texts';
import { c, color, font, layout, line2x } from '@/theme';
import { collapseIntro } from './look';

/**
 * Folded, the text is shortened by collapseIntro and also cut at two lines; open, it is shown as
 * written.
 */
function Expandable({ intro }: { intro: string }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Pressable role="button" aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={layout.flex}>
      <Text numberOfLines={isOpen ? undefined : 2} style={styles.text}>
        {isOpen ? intro : collapseIntro(intro)}
      </Text>
    </Pressable>
  );
}

export function UserIntroduction({ intro, isMyQiv = true }: { intro?: string | null; isMyQiv?: boolean }) {
  // Part of the key below: a change of focus or of the text mounts a new Expandable, whose isOpen
  // starts at false.
  const isFocused = useIsShown();
  // The key folds it up again.
  if (intro) return <Expandable key={`${isFocused}${intro}`} intro={intro} />;
  // An empty introduction lands here just like null.
  return (
    <Text style={[styles.text, layout.flex, isMyQiv ? styles.underlined : c.gray_400]}>
      {t(isMyQiv ? 'empty/myQiv/introduction' : 'empty/yourQiv/introduction')}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...font.baseR26, ...line2x(18), color: color.white },
  underlined: { textDecorationLine: 'underline' },
});
