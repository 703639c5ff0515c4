/*
 * Runs a short dialogue in up to two steps out of three. The first step asks for an opinion; its
 * picture leads to step 1, which offers to write a review, and its text to step 2, which offers
 * the question form. Whether the dialogue is open is shared state in `dialog.storeReview`, while
 * the current step is local to the component. The ways out also start a pause in which likes don't
 * count, either through `rest` or inside `writeReview`.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import { hideStoreReview } from '@/store/actions';
import { useAppSelector } from '@/store/hooks/state';
import { useIsShown } from '@/store/hooks/useIsShown';
import { dispatchStore } from '@/store/rootStore';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images, type ImageName } from '@/theme/images';
import { stickerAction } from '../mission/stickers';
import { CommonOverlay } from './CommonOverlay';
import { rest, writeReview } from './options';

/**
 * `title`, `label` and `text` are text keys; they are translated only when the step is drawn.
 */
interface Step {
  title: string;
  image: ImageName;
  /** What the picture of the button says. */
  label: string;
  onPressImage: () => void;
  text: string;
  onPressText: () => void;
}

const hide = () => dispatchStore(hideStoreReview());

/**
 * Asks whether people like the app, and leads them to the store or to the question form. More than one screen may
 * have it: it is the one in front that asks.
 */
export function StoreReview() {
  const navigation = useNavigation();
  const isOpen = useAppSelector((state) => state.dialog.storeReview === true);
  // The hook stands on the left of `&&` so that it runs on every render. Behind `isOpen` it would
  // be skipped while the dialogue is closed, which breaks the order of hooks.
  const isShown = useIsShown() && isOpen;
  const [step, setStep] = useState(0);

  // Depends on `isShown` alone, so moving between steps logs nothing more, but returning to the
  // screen with the question still open logs again.
  useEffect(() => {
    if (isShown) logEvent('show_store_review_popup');
  }, [isShown]);

  const leave = (days: number) => {
    rest(days);
    // The component keeps its state while it draws nothing, so without this the next question
    // would open at the step where this one ended.
    setStep(0);
    hide();
  };
  // The two ways out differ only in the length of the pause, 14 days or 60.
  const close = () => leave(14);
  const closeForever = () => leave(60);

  // The tuple type guarantees a first step, which makes `steps[0]` below a sound fallback for an
  // index out of range.
  const steps: [Step, Step, Step] = [
    {
      title: 'reviewText1',
      image: 'btn_review_like',
      label: 'storeReview/like',
      onPressImage() {
        setStep(1);
        logEvent('click_btn_like_in_store_review_popup');
      },
      text: 'reviewText2',
      onPressText() {
        setStep(2);
        logEvent('click_btn_donno_in_store_review_popup');
      },
    },
    {
      title: 'reviewText3',
      image: 'btn_review_write',
      label: 'storeReview/write',
      onPressImage() {
        // Sets the pause of 60 days itself, so `rest` isn't called here.
        writeReview();
        hide();
        logEvent('click_btn_write_review');
        void stickerAction('appstore_review');
      },
      text: 'reviewText5',
      onPressText: close,
    },
    {
      title: 'reviewText4',
      image: 'btn_review_ask',
      label: 'storeReview/ask',
      onPressImage() {
        navigation.navigate('Question', { type: 'A' });
        hide();
        rest(60);
        logEvent('click_btn_suggest_in_store_review_popup');
      },
      text: 'reviewText5',
      onPressText() {
        logEvent('click_btn_next_in_store_review_popup');
        close();
      },
    },
  ];

  // Has to stay below all the hooks, which must run on hidden renders too.
  if (!isShown) return null;
  const { title, image, label, onPressImage, text, onPressText } = steps[step] ?? steps[0];
  return (
    <CommonOverlay
      label={t(title)}
      closeForever={closeForever}
      close={close}
      renderContent={() => (
        <View style={styles.box}>
          <Text style={styles.title}>{t(title)}</Text>
          <Pressable role="button" aria-label={t(label)} onPress={onPressImage}>
            <Image source={images[image]} style={styles.button} />
          </Pressable>
          <Pressable role="button" hitSlop={unit2x(10)} onPress={onPressText}>
            <Text style={styles.text}>{t(text)}</Text>
          </Pressable>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    width: unit2x(310),
    paddingHorizontal: unit2x(25),
    paddingVertical: unit2x(30),
    borderRadius: unit2x(10),
    alignItems: 'center',
    backgroundColor: color.white,
  },
  title: {
    ...font.baseB36,
    lineHeight: unit2x(24),
    color: color.gray_800,
    textAlign: 'center',
    marginBottom: unit2x(20),
  },
  button: { width: unit2x(160), height: unit2x(50), marginBottom: unit2x(25) },
  text: { ...font.baseR30, lineHeight: unit2x(20), textAlign: 'center', color: color.gray_400 },
});
