/*
 * Draws the two dressed parts of a fortune-cookie page, the header and the body, from the settings
 * file. Sizes and styles pass through the scaling helpers on their way to the screen. The body
 * moves between two states: the cookie's animation, and the paper with the message. The page
 * starts the animation through the play handle once a message is drawn; its end marks the cookie
 * as broken, and the two fade into each other. Both parts share EventButton, for drawing and for
 * liking.
 */
import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View, type ImageStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useAppearance } from '@/components/Animation';
import { Announced } from '@/components/Layout';
import { ActivitySpinner } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { RichText } from '@/components/RichText';
import { VectorAnimation, type VectorAnimationHandle } from '@/components/VectorAnimation';
import type { FortuneCookieHistory } from '@/entities/event/fortuneCookieHistory';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import {
  isValidImage,
  normalizeStyleSizeOf as scaled,
  sizeOf,
  type ButtonDefinition,
  type FortuneCookieMeta,
  type ImageEntry,
} from './meta';

/**
 * Later styles win: first the place given by the caller, then the size, then the entry's own
 * style, which may therefore override both. Without a url or a size nothing is drawn.
 */
const Picture = ({ image, style }: { image?: ImageEntry; style?: ImageStyle }) =>
  isValidImage(image) && (
    <CachedImage source={{ uri: image.url }} style={[style, sizeOf(image), scaled(image.style)]} />
  );

interface EventButtonProps {
  button: ButtonDefinition;
  activated: boolean;
  /**
   * Set for the header's button, which is dead once the cookie is drawn. The like button leaves it
   * out: its inactive look means liked, and it has to stay pressable to take the like back.
   */
  preventPressOnInactivated?: boolean;
  loading?: boolean;
  onPress: () => void;
}

/** Its inactive look is laid over the active one. */
function EventButton({
  button: { active, inactive },
  activated,
  preventPressOnInactivated,
  loading,
  onPress,
}: EventButtonProps) {
  // The look picks text and picture, while styles are merged from both looks.
  const look = activated ? active : inactive;
  // With an active look of height 60 on pink and an inactive one that names just grey, the
  // inactive button is grey and keeps its scaled height of 60.
  const styleOf = (part: 'container' | 'text') => [scaled(active.style?.[part]), scaled(look.style?.[part])];
  // A picture is used when both looks have an image entry, otherwise the text. The inactive
  // picture brings its own url and style but keeps the active one's width and height, so the
  // button doesn't jump when it changes. A picture can't be read aloud, so the look's text then
  // becomes the label.
  const content =
    active.image && inactive.image ? (
      <Picture
        image={{
          ...active.image,
          url: look.image?.url,
          style: { ...active.image.style, ...look.image?.style },
        }}
      />
    ) : (
      <RichText text={look.text} style={[font.baseB28, styleOf('text')]} />
    );
  return (
    <Pressable
      role="button"
      aria-label={active.image && look.text}
      disabled={preventPressOnInactivated && !activated}
      onPress={onPress}
      style={[layout.center, styleOf('container')]}
    >
      {loading ? <ActivitySpinner size="small" color={color.white} /> : content}
    </Pressable>
  );
}

interface DrawProps {
  /** Whether today's cookie is still whole. */
  activated: boolean;
  onPressFetchFortuneCookieButton: () => void;
}

export function Header({
  activated,
  loading,
  onPressFetchFortuneCookieButton,
  ...header
}: FortuneCookieMeta['header'] & DrawProps & { loading: boolean }) {
  // The animation is held to the same test as a picture: it needs a url, a width and a height.
  const { backgroundLottie: lottie, desc } = header;
  return (
    <View style={[styles.block, scaled(header.style)]}>
      <Picture image={header.backgroundImage} style={styles.behind} />
      {isValidImage(lottie) && (
        <VectorAnimation
          autoPlay
          loop={header.backgroundLottieLoop}
          source={{ uri: lottie.url }}
          style={[styles.behind, sizeOf(lottie)]}
        />
      )}
      <Picture image={header.mainImage} />
      <Text style={[font.baseR28, scaled(desc.style)]}>{desc.content}</Text>
      <EventButton
        preventPressOnInactivated
        button={header.button}
        activated={activated}
        loading={loading}
        onPress={onPressFetchFortuneCookieButton}
      />
    </View>
  );
}

/**
 * The outer view has the size of the image, which lies behind and takes no room itself, so the
 * content is centred on the paper.
 */
const Paper = ({ image, content }: { image: ImageEntry; content: ReactNode }) => (
  <View style={[layout.center, sizeOf(image)]}>
    <Picture image={image} style={styles.behind} />
    {content}
  </View>
);

export type FortuneCookieBodyHandle = { play: () => void };

type BodyProps = FortuneCookieMeta['body'] &
  DrawProps & {
    /**
     * Gives the page the play handle and not a view.
     */
    ref: Ref<FortuneCookieBodyHandle>;
    /**
     * Undefined until today's message is drawn.
     */
    fortuneCookieMessage?: FortuneCookieHistory;
    onLikePress: () => void;
  };

/** The cookie waits on its first frame. When it has broken, the paper takes its place. */
export function FortuneCookieBody({
  ref,
  fortuneCookieMessage: drawn,
  activated,
  onLikePress,
  onPressFetchFortuneCookieButton,
  ...body
}: BodyProps) {
  // The title's {nickname} is replaced through a function, so a $ in the nickname is inserted as
  // it is and not read as a replacement pattern. Just the first {nickname} is replaced.
  const { backgroundLottie: lottie, invisibleButton, title } = body;
  const animation = useRef<VectorAnimationHandle>(null);
  // Read at mounting alone. Who comes back with a message already drawn starts with a broken
  // cookie and sees the paper at once; who has none starts with a whole one, and a later draw
  // doesn't change this by itself.
  const [isBroken, setBroken] = useState(drawn !== undefined);
  // After a draw the message is there while isBroken is still false, so the paper waits for
  // onAnimationFinish. Without a valid animation nothing would ever finish, so the message alone
  // is enough.
  const showsPaper = drawn !== undefined && (isBroken || !isValidImage(lottie));
  // One progress drives both opacities: at 0.3 the cookie shows at 0.3 and the paper at 0.7. Once
  // isGone is true the animation is taken out, and the invisible button over it goes too.
  const { progress, isGone } = useAppearance({ isVisible: !showsPaper, duration: 1000 });
  const leaving = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const entering = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));
  // The page's one way to start the animation, called after the message is stored.
  useImperativeHandle(ref, () => ({
    play() {
      // Keeps the paper back until this run of the animation ends. Without a valid animation the
      // ref is empty and the next line does nothing.
      setBroken(false);
      animation.current?.play();
    },
  }));

  return (
    <View style={[styles.block, scaled(body.style)]}>
      <Picture image={body.backgroundImage} style={styles.behind} />
      {isValidImage(lottie) && !isGone && (
        <Animated.View style={[styles.behind, layout.center, leaving]}>
          <VectorAnimation
            ref={animation}
            source={{ uri: lottie.url }}
            loop={body.backgroundLottieLoop}
            onAnimationFinish={() => setBroken(true)}
            style={sizeOf(lottie)}
          />
          {invisibleButton && (
            <Pressable
              role="button"
              aria-label={t('event/fortuneCookie')}
              disabled={!activated}
              onPress={onPressFetchFortuneCookieButton}
              style={[styles.over, sizeOf(invisibleButton), scaled(invisibleButton.style)]}
            />
          )}
        </Animated.View>
      )}
      {showsPaper && (
        <Animated.View style={[styles.paper, entering]}>
          <Paper
            image={body.paperImage}
            content={
              <>
                <Text numberOfLines={1} style={[styles.line, scaled(title.style)]}>
                  {title.content.replace('{nickname}', getNickname)}
                </Text>
                <Announced role="status" style={styles.message}>
                  <RichText
                    text={drawn.message}
                    numberOfLines={4}
                    style={[styles.line, scaled(body.messageStyle)]}
                  />
                </Announced>
                <EventButton button={body.button} activated={!drawn.like} onPress={onLikePress} />
              </>
            }
          />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The absolute styles give no left or right, so these children take their horizontal place from
 * the parent's alignItems: centred in a block, and at its lower edge where bottom is set.
 */
const styles = StyleSheet.create({
  block: { ...layout.overlapped, alignItems: 'center' },
  behind: { position: 'absolute', bottom: 0 },
  over: { position: 'absolute' },
  paper: { position: 'absolute', bottom: unit2x(48) },
  line: { ...font.baseB30, width: unit2x(240), textAlign: 'center' },
  message: { ...layout.center, width: unit2x(360), height: unit2x(110) },
});
