/*
 * Slides a write button in and out with `isShow` and, when pressed, opens a sheet whose rows are
 * built from `postTypes` at that moment. A choice is logged and then leads to the route of its
 * row. The button stays mounted while hidden.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { SimpleListModal, type ListModalHandle } from '@/components/SimpleListModal';
import { t } from '@/store/texts';
import { unit2x } from '@/theme';
import { images } from '@/theme/images';

/**
 * `type` picks the label and `post_type` goes to the log, and the two don't match: the row with
 * type "general" is logged as "question", while "general" in the log means the photo row.
 */
const postTypes = [
  { type: 'photo', icon: images.ic_24_photo, route: 'FeedWriterImage', post_type: 'general' },
  { type: 'general', icon: images.ic_24_q, route: 'FeedGeneralForm', post_type: 'question' },
  { type: 'vote', icon: images.ic_24_versus, route: 'FeedVoteForm', post_type: 'poll' },
] as const;

/**
 * Positive is downwards. Hidden, the button sits 40 below its place at the bottom, which is its
 * full height.
 */
const placeOf = (isShow: boolean) => unit2x(isShow ? -15 : 40);

/** Floats at the bottom of its host and offers the three kinds of post. `from` ends in the log of the post. */
export function FeedWrite({ isShow, from }: { isShow: boolean; from: string }) {
  const navigation = useNavigation();
  const sheet = useRef<ListModalHandle>(null);
  // Made once, at the place that fits the first `isShow`, so nothing slides on mounting.
  const [translateY] = useState(() => new Animated.Value(placeOf(isShow)));
  useEffect(() => {
    const move = Animated.timing(translateY, {
      toValue: placeOf(isShow),
      duration: 150,
      useNativeDriver: true,
    });
    move.start();
    // Stops a move still under way when `isShow` flips, so that two don't pull at the same value.
    return move.stop;
  }, [isShow, translateY]);

  function open() {
    logEvent('Feed_write_button_click');
    sheet.current?.open(
      postTypes.map(({ type, icon, route, post_type }) => ({
        label: t(`feed/modal/${type}`),
        icon,
        onClick: () => {
          logEvent('Feed_write_type_click', { post_type });
          navigation.navigate(route, { from });
        },
      })),
    );
  }

  return (
    <>
      <Animated.View style={[styles.place, { transform: [{ translateY }] }]}>
        <Pressable role="button" aria-label={t('feed/write')} onPress={open}>
          <Image source={images.feedWrite} style={styles.button} />
        </Pressable>
      </Animated.View>
      <SimpleListModal ref={sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: unit2x(130) },
  button: { width: unit2x(100), height: unit2x(40) },
});
