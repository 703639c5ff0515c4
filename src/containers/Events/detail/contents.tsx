/*
 * Turns the blocks of an event template into native views, choosing the component by the block's
 * type. Text, video and spacer blocks need only their contents, while an image gets the whole set
 * of handlers because it can act as a button. The handlers come from the screen, so this code
 * decides when they run but not what applying or following a link involves.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import type { EventTemplateItem } from '@/api/endpoints/events';
import { Blank } from '@/components/Layout';
import { DynamicHeightImage } from '@/components/Pictures';
import { getPropsForParsedText, ParsedText } from '@/components/RichText';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bg, c, font, unit2x } from '@/theme';
import { YouTubePlayerAdapter } from '@/video-player';

type Contents = EventTemplateItem['contents'];

export interface ItemProps {
  item: EventTemplateItem;
  onCopyText: (text: string) => unknown;
  /**
   * Returns a promise because the link step waits until the application has finished.
   */
  onClickPopupButton: (contents: Contents) => Promise<unknown>;
  linkHandler: (item: EventTemplateItem) => void;
}

/** One press may copy a code, apply and open a link, in this order. */
export function ImageContent({ item, onCopyText, onClickPopupButton, linkHandler }: ItemProps) {
  const screen = useScreen();
  const { uri, copyText, isPopup: isPopButton } = item.contents;
  // An empty link object counts as no link, just like a missing one.
  const hasLink = Object.keys(item.link ?? {}).length > 0;
  // The single run covers the whole sequence, including the wait for the application, while the
  // debounce below covers only the press. The link is followed only if isBack then resolves to
  // true, and a rejected application ends the sequence before it.
  const act = useSingleRunCallback(async () => {
    if (copyText) onCopyText(copyText);
    if (isPopButton) await onClickPopupButton(item.contents);
    if (hasLink && (await screen.isBack())) linkHandler(item);
  });
  const press = useDebouncedPress(() => void act());
  // A picture with nothing to do is not made a button, so neither touch nor a screen reader
  // presents it as one.
  if (!hasLink && !copyText && !isPopButton)
    return <DynamicHeightImage uri={uri} additionalHeight={1} showLoadingSpinner />;
  // Where several actions apply, the label names the weightiest: applying before copying, copying
  // before opening. A picture with both a code and isPopup is announced as 'event/apply'.
  return (
    <Pressable
      role="button"
      aria-label={t(isPopButton ? 'event/apply' : copyText ? 'event/copy' : 'event/open')}
      onPress={press}
    >
      <DynamicHeightImage uri={uri} additionalHeight={1} />
    </Pressable>
  );
}

function TextContent({ text = [], fontSize = 14, fontWeight, hideTextDecoration }: Contents) {
  const parse = getPropsForParsedText(useNavigation());
  // Everything else is derived from this size. At the default of 14 the line is 21 high, and the 4
  // high dot gets a top margin of (21 - 4) / 2 = 8.5, which centres it on the first line of its
  // paragraph.
  const size = unit2x(fontSize);
  const lineHeight = size * 1.5;
  return text.map((paragraph, index) => (
    <View key={index} style={[styles.paragraph, { marginBottom: size }]}>
      {!hideTextDecoration && <View style={[styles.dot, { marginTop: (lineHeight - unit2x(4)) / 2 }]} />}
      <ParsedText
        parse={parse}
        style={[fontWeight ? font.baseSB28 : font.baseR28, styles.text, { fontSize: size, lineHeight }]}
      >
        {paragraph}
      </ParsedText>
    </View>
  ));
}

/** The player goes with the screen's focus; its room stays. */
const VideoContent = ({ uri = '', autoPlay }: Contents) => (
  <View style={styles.video}>
    {useIsFocused() && (
      <YouTubePlayerAdapter videoId={uri} start={0} play={!!autoPlay} style={styles.video} />
    )}
  </View>
);

/**
 * A spacer without a height takes up no room.
 */
const SpacerContent = ({ height = 0 }: Contents) => <Blank size={unit2x(height)} />;

/**
 * The parts are rendered as components, not called as functions, so the hooks inside them belong
 * to each block and not to this choice.
 */
export function ContentsRenderer(props: ItemProps) {
  const { type, contents } = props.item;
  if (type === 'image') return <ImageContent {...props} />;
  if (type === 'text') return <TextContent {...contents} />;
  if (type === 'video') return <VideoContent {...contents} />;
  // An unknown type gives false, which React renders as nothing, so a new kind of block is left
  // out without an error.
  return type === 'spacer' && <SpacerContent {...contents} />;
}

const styles = StyleSheet.create({
  paragraph: { flexDirection: 'row', gap: unit2x(4), marginHorizontal: unit2x(15) },
  dot: { ...bg.black, width: unit2x(4), height: unit2x(4), borderRadius: unit2x(2) },
  text: { ...c.defaultFontColor, flex: 1 },
  video: { height: unit2x(202) },
});
