/*
 * Lets people write a comment with one kind of attachment: a photo, tagged cosmetics or an
 * emoticon. Text, attachment and sending live in `useDraft`; this component looks after what is on
 * screen below the list, either the keyboard or the emoticon picker. Two flags drive that,
 * `isTyping` and `isPickerOpen`, and the composer counts as active while one of them is set.
 * Focusing the field closes the picker, and opening the picker blurs the field, so the two take
 * turns. Photos and cosmetics come from other screens, after which the field is focused again.
 * Hosts start a reply or close the picker through the ref.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet, View, type TextInput } from 'react-native';
import { openImgPicker } from '@/api/media';
import { KeyboardBar, useDeviceKeyboardHeight, useKeyboardHide } from '@/components/Layout';
import { redDotNames, useRedDot } from '@/components/RedDot';
import { staysInside } from '@/platform/focus';
import { orientation } from '@/platform/orientation';
import { BIG_COMMENT_CROP_SIZE, COMMENT_CROP_SIZE } from '@/store/constants/app';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { debounceDefaultTime } from '@/store/utils/debounce';
import { bottomSpace, color, layout, unit2x } from '@/theme';
import type { LegacyCosmetics } from '../cosmetic/record';
import type { AddComment } from './board/types';
import type { CommentIndex } from './comment';
import { AttachmentPreview } from './composer/AttachmentPreview';
import { CommentTextInput } from './composer/CommentTextInput';
import { pickerConfig, type ComposerAttachment } from './composer/draft';
import { useDraft } from './composer/useDraft';
import { defaultEmoticonGroup, getActiveGroups } from './emoticon/catalogue';
import { EmoticonPicker } from './emoticon/EmoticonPicker';

export interface CommentInputHandle {
  /** Begins a comment under this parent, addressed to this person. */
  focusCommentInput: (parentIndex?: CommentIndex, nickname?: string, focus?: boolean) => void;
  hideEmoticonPicker: () => void;
}

interface CommentInputProps {
  ref?: Ref<CommentInputHandle>;
  /** Tells this board or thread from all others. */
  board: string;
  addComment: AddComment;
  /** What every text begins with. */
  prefix?: string;
  isReply?: boolean;
  /** Cosmetics can be tagged. */
  canSearch?: boolean;
  isBiggerCommentImageSize?: boolean;
  /** Out of view until somebody writes. */
  hideAtKeyboardHiding?: boolean;
  /**
   * Goes straight to the text input, so a host can adapt the room it leaves below its list.
   */
  onChangeInputHeight?: (height: number) => void;
  onChangeInputable?: (isActive: boolean) => void;
  onClickAdd?: () => void;
}

const MAX_COSMETICS = 5;
/** Within this time the second of two quick presses falls. */
const SECOND_PRESS = 700;
/** Until the picker has left the screen. */
const REFOCUS_DELAY = 300;

/** The composer. It lies over the bottom of its parent, so the list there needs room below its last row. */
export function CommentInput({
  ref,
  board,
  addComment,
  prefix = '',
  canSearch = false,
  ...host
}: CommentInputProps) {
  const field = useRef<TextInput>(null);
  // Not the same as the field having focus: it stays true while focus moves within the bar, and
  // false in landscape.
  const [isTyping, setTyping] = useState(false);
  const [isPickerOpen, setPickerOpen] = useState(false);
  const [group, setGroup] = useState(defaultEmoticonGroup);
  // The emoticon groups that were active when the picker was last toggled. The button is marked as
  // new when that list differs from today's, in its members or their order.
  const [seenGroups, setSeenGroups] = useRedDot<number[]>(redDotNames.commentEmoticonButton, []);
  const isActive = isTyping || isPickerOpen;

  const focus = () => field.current?.focus();
  // The flag is cleared here as well, without waiting for the bar's blur event.
  function blur() {
    field.current?.blur();
    setTyping(false);
  }
  // Back to the resting state, with neither keyboard nor picker. The draft is not touched;
  // `useDraft` gets this function too.
  function rest() {
    blur();
    setPickerOpen(false);
  }
  const { text, attachment, setText, attach, answer, isSending, send } = useDraft(
    board,
    prefix,
    addComment,
    rest,
  );

  // The picker will be as tall as the first keyboard.
  useDeviceKeyboardHeight();
  useKeyboardHide(() => field.current?.blur(), isTyping);
  // Reads the host's latest callback without making it a dependency. The effect therefore runs on
  // mount, where it reports false, and when the active state changes, but not each time the host
  // passes a new function.
  const tellActive = useEffectEvent((is: boolean) => host.onChangeInputable?.(is));
  useEffect(() => {
    tellActive(isActive);
  }, [isActive]);

  useImperativeHandle(ref, () => ({
    // Called without arguments it addresses the parent '0' and nobody by name, and it leaves the
    // keyboard down unless the third argument asks for it.
    focusCommentInput(parentIndex = '0', nickname = '', shouldFocus = false) {
      answer(parentIndex, nickname);
      if (shouldFocus) focus();
    },
    hideEmoticonPicker: () => setPickerOpen(false),
  }));

  async function onFocus() {
    // The orientation is answered later, and the field may have lost focus by then. That is why
    // focus is checked after the wait; otherwise the composer could stay active with no keyboard.
    const isUpright = (await orientation.current()) !== 'LANDSCAPE';
    setPickerOpen(false);
    setTyping(isUpright && !!field.current?.isFocused());
  }

  // Once the send button has gone, the emoticons' one lies under the finger that pressed it.
  const sendLeftAt = useRef(0);
  useEffect(() => {
    if (!isSending) return undefined;
    // The cleanup runs when sending ends, which is the moment to remember; unmounting while
    // sending runs it too.
    return () => void (sendLeftAt.current = Date.now());
  }, [isSending]);

  function togglePicker() {
    // A press 400 ms after sending ended is taken for the second half of a double press and
    // dropped; one after 900 ms counts. The ref starts at 0, so before the first sending nothing
    // is held back.
    if (Date.now() - sendLeftAt.current < SECOND_PRESS) return;
    setSeenGroups(getActiveGroups());
    setPickerOpen(!isPickerOpen);
    // `isPickerOpen` is still the value from before the press: an open picker gives way to the
    // keyboard, and a closed one needs the keyboard gone first, as it is shown only while nobody
    // is typing.
    if (isPickerOpen) focus();
    else blur();
  }

  function attachPicked(picked: ComposerAttachment) {
    attach(picked);
    // If the composer is gone by the time this fires, `focus` finds no field and does nothing.
    setTimeout(focus, REFOCUS_DELAY);
  }

  async function pickPhoto() {
    const croppingSize = host.isBiggerCommentImageSize ? BIG_COMMENT_CROP_SIZE : COMMENT_CROP_SIZE;
    // Without an answer from the picker the list is empty, `photo` is undefined and the draft
    // stays as it was.
    const [photo] = (await openImgPicker({ ...pickerConfig, croppingSize })) ?? [];
    if (photo) attachPicked({ type: 'Photo', content: { photo } });
  }

  // The popup may return items of several types; only the cosmetics are kept and attached
  // together. The press is debounced so that a quick second one doesn't push the popup again.
  const pickCosmetics = useDebouncedPress(() => {
    const onComplete = (items: readonly { type: string; contents: LegacyCosmetics }[]) => {
      const cosmetics = items.filter(({ type }) => type === 'Cosmetics').map(({ contents }) => contents);
      attachPicked({ type: 'Cosmetics', content: { cosmetics } });
    };
    blur();
    navigation.push('SearchPopup', { onComplete, limitForSelecting: MAX_COSMETICS });
  }, debounceDefaultTime());

  // A draft holds one type of attachment at a time: with a photo attached, the photo button still
  // works to replace it, while cosmetics and emoticons are off until it is removed. During sending
  // all three are off.
  const allows = (type: ComposerAttachment['type']) =>
    !isSending && (!attachment || attachment.type === type);

  return (
    <KeyboardBar
      alwaysVisible
      style={styles.layer}
      // By keys the send button is reached from the field, and must still be there.
      onBlur={(event) => !staysInside(event) && setTyping(false)}
    >
      {isActive && (
        <Pressable
          role="button"
          aria-label={t('close')}
          style={layout.flex}
          onPress={() => {
            // A press above the composer puts it to rest and drops the attachment; the text is not
            // cleared here.
            rest();
            attach(undefined);
          }}
        />
      )}
      <View style={!isActive && host.hideAtKeyboardHiding && styles.away}>
        <AttachmentPreview attachment={attachment} onClickClose={() => attach(undefined)} />
        <CommentTextInput
          ref={field}
          comment={text}
          placeholder={t(host.isReply ? 'replyPlaceHolder' : 'commentPlaceHolder')}
          isVisibleSendButton={isActive}
          isSending={isSending}
          isVisibleSearchButton={canSearch}
          isActivePhoto={allows('Photo')}
          isActiveSearch={allows('Cosmetics')}
          isActiveEmoticon={allows('Emoticon')}
          hasNewEmoticons={seenGroups.join() !== getActiveGroups().join()}
          onChangeText={setText}
          onFocus={() => void onFocus()}
          onClickPhoto={() => void pickPhoto()}
          onClickSearch={pickCosmetics}
          onClickEmoticonIcon={togglePicker}
          onClickSend={() => {
            // Not awaited: the host hears of the press at once, before it is known whether the
            // comment was accepted.
            void send();
            host.onClickAdd?.();
          }}
          onChangeInputHeight={host.onChangeInputHeight}
        />
        {isPickerOpen && !isTyping && (
          <EmoticonPicker
            selectedGroup={group}
            onSelectGroup={setGroup}
            onSelectEmoticon={(emoticonIndex) =>
              attach({ type: 'Emoticon', content: { emoticonGroup: group, emoticonIndex } })
            }
          />
        )}
        {!isActive && <View style={styles.homeBar} />}
      </View>
    </KeyboardBar>
  );
}

/**
 * `box-none` lets touches through to the list wherever the layer has no child of its own. `away`
 * moves the resting composer down by 100 units, and the layer's hidden overflow cuts it off there.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  away: { transform: [{ translateY: unit2x(100) }] },
  homeBar: { height: bottomSpace, backgroundColor: color.white },
});
