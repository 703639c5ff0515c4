/*
 * Shows a short notice in a keyboard bar, with a link that opens the review policy in a modal. One
 * flag in the bar's component decides whether the policy is mounted, and the link and the policy
 * only call back to change it. The policy's scroll position therefore starts anew each time it is
 * opened.
 */
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { KeyboardBar, PressGuard, TouchArea } from '@/components/Layout';
import { Modal } from '@/components/Modal';
import { t } from '@/store/texts';
import { c, color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';

/** The notice on top of the keyboard. The policy lies beside it, because the bar goes with the keyboard. */
export function RozozaReviewDoneBar(props: ViewProps) {
  // Held above the bar, so that the policy doesn't depend on what the bar renders. The caller's
  // props are spread before `style`, which means a style passed in is replaced by the bar's own.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <KeyboardBar {...props} style={styles.bar}>
        <Text style={styles.small}>{t('rozozaReview/notice')}</Text>
        <ReviewPolicyIcon onPress={() => setOpen(true)} />
      </KeyboardBar>
      {isOpen && <ReviewPolicy onClose={() => setOpen(false)} />}
    </>
  );
}

/**
 * Draws a text link, for all its name. It has no label of its own because the text already says
 * what it opens.
 */
const ReviewPolicyIcon = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" hitSlop={layout.hitSlop} onPress={onPress}>
    <Text style={[styles.small, styles.link]}>{t('rozozaReview/inputGuide')}</Text>
  </Pressable>
);

/**
 * Is rendered only while open and has three ways out, all ending in `onClose`: a press beside the
 * box, the cross, and the system's request to close, such as Android's back button.
 */
function ReviewPolicy({ onClose }: { onClose: () => void }) {
  // The order of the children counts. The touch area fills the modal and comes before the box, so
  // the box lies on top of it and a press inside the box doesn't reach it.
  return (
    <Modal aria-label={t('rozozaReview/policy/title')} transparent onRequestClose={onClose}>
      <TouchArea onPress={onClose} style={StyleSheet.absoluteFill} />
      <View style={styles.box}>
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {t('rozozaReview/policy/title')}
          </Text>
          <Pressable role="button" aria-label={t('close')} hitSlop={layout.largeHitSlop} onPress={onClose}>
            <Image source={images.icon_close_12_black} style={styles.cross} />
          </Pressable>
        </View>
        <ScrollView contentContainerStyle={styles.policy}>
          <Text style={styles.small}>{t('rozozaReview/policy/desc/top')}</Text>
          <Text style={[styles.small, styles.articles]}>{t('rozozaReview/policy/articles')}</Text>
          <Text style={styles.small}>{t('rozozaReview/policy/desc/bottom')}</Text>
          <Text style={styles.title}>{t('rozozaReview/policy/closing')}</Text>
        </ScrollView>
      </View>
      <PressGuard />
    </Modal>
  );
}

/**
 * The box begins at half the height and is pulled up by 130 units. Half of its own 200 would
 * centre it, so it sits 30 units above the middle. The articles alone are at least 310 units high,
 * more than the box, which is why its content has to scroll.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(5),
    height: unit2x(30),
    backgroundColor: color.pink2,
  },
  small: { ...font.baseR24, ...line2x(18), color: color.gray_800 },
  link: { ...c.primary_pink, textDecorationLine: 'underline' },
  box: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    width: unit2x(324),
    height: unit2x(200),
    marginTop: unit2x(-130),
    padding: unit2x(15),
    gap: unit2x(4),
    borderRadius: unit2x(5),
    backgroundColor: color.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...font.baseB26, ...line2x(20), color: color.black3 },
  cross: { width: unit2x(12), height: unit2x(12) },
  policy: { gap: unit2x(11) },
  articles: { minHeight: unit2x(310), padding: unit2x(12), backgroundColor: color.gray_10 },
});
