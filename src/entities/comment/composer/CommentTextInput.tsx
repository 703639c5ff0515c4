/*
 * Draws the input row of the comment composer: photo and cosmetics buttons, the growing text
 * field, the emoticon button and the place for sending. All state lives in the parent, which
 * passes the text and flags in and gets each press and change back through callbacks. While a
 * comment is being sent the field is locked and dimmed, and a spinner takes the place of the send
 * button.
 */
import type { ReactNode, Ref } from 'react';
import {
  Image,
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { ActivitySpinner } from '@/components/Loading';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { images, type PackagedImage } from '@/theme/images';

/**
 * The isVisible flags decide whether a button is there at all; the isActive flags leave it in
 * place, but dimmed and deaf to presses.
 */
interface CommentTextInputProps extends Pick<TextInputProps, 'placeholder' | 'onChangeText' | 'onFocus'> {
  /**
   * An ordinary prop that is handed on to the field, so the parent can focus it.
   */
  ref: Ref<TextInput>;
  comment: string;
  isVisibleSendButton: boolean;
  /** The text is on its way, and stays until it has arrived. */
  isSending: boolean;
  isVisibleSearchButton: boolean;
  isActivePhoto: boolean;
  isActiveSearch: boolean;
  isActiveEmoticon: boolean;
  /**
   * Puts a red dot on the emoticon button.
   */
  hasNewEmoticons: boolean;
  onClickPhoto: () => void;
  onClickSearch: () => void;
  onClickEmoticonIcon: () => void;
  onClickSend: () => void;
  /**
   * Gets the height of the text content, which can go on growing after the field has reached its
   * maximum.
   */
  onChangeInputHeight?: (height: number) => void;
}

/**
 * The field grows up to this many lines and scrolls after that.
 */
const MAX_LINES = 6;
const LINE = 20;
/**
 * One line of 20 with the field's padding of 9 above and below. Six lines make 38 + 5 × 20 = 138,
 * the maximum height.
 */
const ONE_LINE = 38;

// Phones grow a field by themselves. React Native has no type for how browsers do.
const growing = { fieldSizing: 'content' } as TextStyle;
// Not every browser does. A phone would grow no further than this.
const rowsOf = (text: string) =>
  Platform.OS === 'web' ? Math.min(MAX_LINES, text.split('\n').length) : undefined;

/** The composer's row: the field and its buttons. */
export const CommentTextInput = ({ ref, comment, placeholder, ...row }: CommentTextInputProps) => (
  <View style={styles.row}>
    <Tool
      icon={images.ic_24_photo}
      label="addPhoto"
      isActive={row.isActivePhoto}
      onPress={row.onClickPhoto}
    />
    {row.isVisibleSearchButton && (
      <Tool
        icon={images.icon_search_cosmetics}
        label="addCosmetics"
        isActive={row.isActiveSearch}
        onPress={row.onClickSearch}
      />
    )}
    <View style={styles.pill}>
      <TextInput
        ref={ref}
        multiline
        numberOfLines={rowsOf(comment)}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={color.placeholderDefaultColor}
        value={comment}
        editable={!row.isSending}
        style={[styles.field, growing, row.isSending && styles.dimmed]}
        onChangeText={row.onChangeText}
        onFocus={row.onFocus}
        onContentSizeChange={({ nativeEvent }) => row.onChangeInputHeight?.(nativeEvent.contentSize.height)}
      />
      <Tool
        icon={images.ic_24_my}
        size={22}
        label="addEmoticon"
        isActive={row.isActiveEmoticon}
        onPress={row.onClickEmoticonIcon}
      >
        {row.hasNewEmoticons && <Image source={images.icon_red_dot} style={styles.dot} />}
      </Tool>
      <SendButton {...row} />
    </View>
  </View>
);

type SendButtonProps = Pick<CommentTextInputProps, 'isVisibleSendButton' | 'isSending' | 'onClickSend'>;

/**
 * Sending is checked first, so the spinner shows whatever the visibility flag says.
 */
function SendButton({ isVisibleSendButton, isSending, onClickSend }: SendButtonProps) {
  if (isSending) return <ActivitySpinner aria-label={t('comments/sending')} style={styles.sending} />;
  // An empty view still counts as a child of the pill, so the gap of 10 before it remains and the
  // emoticon button keeps its distance from the edge.
  if (!isVisibleSendButton) return <View />;
  // As large as the spinner, so the row does not shift when sending starts or ends.
  return <Tool icon={images.ic_20_send} size={28} label="send" isActive onPress={onClickSend} />;
}

interface ToolProps {
  icon: PackagedImage;
  size?: number;
  /**
   * The last part of a text key under comments/, not the words themselves.
   */
  label: string;
  isActive: boolean;
  onPress: () => void;
  children?: ReactNode;
}

/**
 * The size is in design units and is scaled here. Children are drawn over or beside the icon and
 * belong to the same press area.
 */
const Tool = ({ icon, size = 24, label, isActive, onPress, children }: ToolProps) => (
  <Pressable
    role="button"
    aria-label={t(`comments/${label}`)}
    disabled={!isActive}
    hitSlop={layout.hitSlop}
    style={!isActive && styles.dimmed}
    onPress={onPress}
  >
    <Image source={icon} style={{ width: unit2x(size), height: unit2x(size) }} />
    {children}
  </Pressable>
);

/**
 * The pill's radius of 19 is half the height of a single line, which gives round ends until the
 * field grows.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.flexRow,
    minHeight: unit2x(56),
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(9),
    gap: unit2x(12),
    borderTopWidth: 1,
    borderTopColor: color.gray_90,
    backgroundColor: color.white,
  },
  pill: {
    ...layout.flexRow,
    flex: 1,
    paddingRight: unit2x(5),
    gap: unit2x(10),
    borderRadius: unit2x(19),
    backgroundColor: color.gray_50,
  },
  field: {
    ...font.baseR28,
    ...line2x(LINE),
    flex: 1,
    minHeight: unit2x(ONE_LINE),
    maxHeight: unit2x(ONE_LINE + (MAX_LINES - 1) * LINE),
    paddingVertical: unit2x(9),
    paddingLeft: unit2x(15),
    color: color.black3,
  },
  dimmed: { opacity: 0.3 },
  sending: { width: unit2x(28), height: unit2x(28) },
  dot: { position: 'absolute', top: 0, right: unit2x(-2), width: unit2x(5), height: unit2x(5) },
});
