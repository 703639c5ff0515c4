/*
 * Small parts of the profile card: the name with its partner badge, the tags and a count with its
 * caption. Only the tags keep state, namely whether the full list is open.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { convertNumber } from '../model';

/**
 * The double negation turns an empty name into false. The empty string itself would reach the
 * surrounding View as text outside a Text.
 */
export const Nickname = ({ nickname, isPartner }: { nickname: string; isPartner: boolean }) =>
  !!nickname && (
    <View style={styles.line}>
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {nickname}
      </Text>
      {isPartner && <Image source={images.icon_partner} style={styles.partner} />}
    </View>
  );

const SHOWN_TAGS = 3;

export function Tags({ tags }: { tags: string }) {
  const [isExpanded, setExpanded] = useState(false);
  // Must stay below useState: tags can change between renders, and hooks have to run in the same
  // order each time.
  if (!tags) return null;
  const all = tags.split(',').map((tag) => `#${tag}`);
  // "a,b,c,d" shows as "#a #b #c" with an arrow, and a press adds "#d". Exactly three tags fit
  // already, so they get a plain view that can't be pressed.
  const hasMore = all.length > SHOWN_TAGS;
  const text = <Text style={styles.tags}>{(isExpanded ? all : all.slice(0, SHOWN_TAGS)).join(' ')}</Text>;
  if (!hasMore) return <View style={[styles.line, styles.tagLine]}>{text}</View>;
  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      style={[styles.line, styles.tagLine]}
      onPress={() => setExpanded(!isExpanded)}
    >
      {text}
      <Image source={isExpanded ? images.ic_8_next_up : images.ic_8_next} style={styles.arrow} />
    </Pressable>
  );
}

/**
 * convertNumber leaves counts below 950 as they are and lifts 950 to 999 to 1000 before
 * formatting.
 */
export const UserActivity = ({ title, count }: { title: string; count: number }) => (
  <View style={styles.activity}>
    <Text style={styles.count}>{convertNumber(count)}</Text>
    <Text style={styles.title}>{title}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { ...layout.flexRow, maxWidth: unit2x(310), gap: unit2x(4) },
  name: { ...font.baseB40, flexShrink: 1, color: color.black3, textAlign: 'center' },
  partner: { width: unit2x(16), height: unit2x(16) },
  tagLine: { marginTop: unit2x(4) },
  tags: { ...font.baseR26, ...line2x(19), flexShrink: 1, color: color.gray_400, textAlign: 'center' },
  arrow: { width: unit2x(8), height: unit2x(8) },
  activity: { width: unit2x(70), alignItems: 'center', gap: 4 },
  count: { ...font.numberB28, fontSize: unit2x(17), color: color.black3 },
  title: { ...font.baseR24, color: color.gray_400 },
});
