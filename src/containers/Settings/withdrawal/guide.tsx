/*
 * Gives the steps of leaving an account their common frame. Guide puts a step's content between a
 * heading and two buttons, one going back and one pushing the next step; inside it, NoticeBox
 * groups lines of GuideText under a heading of their own. Titles and texts are passed as keys and
 * translated here, so callers hand over no finished wording.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BarButton } from '@/components/Form/BarButton';
import { useAppSelector } from '@/store/hooks/state';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import app from '@/store/navigation';
import { t } from '@/store/texts';
import { c, color, font, layout, unit2x } from '@/theme';

interface GuideProps {
  title: string;
  /**
   * The only routes a step may lead to; a further step has to be added to this type first.
   */
  next: 'WithdrawalTextGuide' | 'UnSubscribe';
  children: ReactNode;
}

/** A step on the way out: staying is the loud button. */
export function Guide({ title, next, children }: GuideProps) {
  const navigation = useNavigation();
  // Falls back to a string, so that t is not handed null or undefined for the title.
  const nickname = useAppSelector(({ auth }) => auth.nickname ?? '');
  // Goes back one screen, not out of the whole flow: from a step that another Guide has pushed,
  // staying returns to that earlier step.
  const stay = useDebouncedPress(() => navigation.goBack());
  // Pushes on top of the current step, which therefore remains beneath for goBack to return to.
  const goOn = useDebouncedPress(() => app.push(next));
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {t(title, nickname)}
      </Text>
      {children}
      <View style={styles.buttons}>
        <BarButton label={t('withdrawal/newcancel')} onPress={stay} />
        <BarButton label={t('withdrawal/withdrawal')} look="outline" onPress={goOn} />
      </View>
    </ScrollView>
  );
}

/**
 * The heading stands outside the tinted box, and the fragment adds no view around the two, so both
 * are laid out directly in Guide's scrolling content. The box's rowGap spaces the lines, so
 * GuideText needs no margins.
 */
export const NoticeBox = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <Text role="heading" style={styles.heading}>
      {t(title)}
    </Text>
    <View style={styles.box}>{children}</View>
  </>
);

/** Of three keys, the middle one is stressed. */
export const GuideText = ({ text, showBullet = true }: { text: string | string[]; showBullet?: boolean }) => (
  <View style={styles.line}>
    {showBullet && <View style={styles.bullet} />}
    <Text style={[layout.flex, styles.text]}>
      {[text].flat().map((key, index) => (
        <Text key={key} style={index === 1 && c.primary_pink}>
          {t(key)}
        </Text>
      ))}
    </Text>
  </View>
);

/**
 * The bullet starts 10 units down, half of the text's line height of 20, so it sits at about the
 * middle of the first line even when the text wraps. Change the two numbers together.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(20) },
  title: { ...font.baseB40, lineHeight: unit2x(28), color: color.gray_800 },
  heading: { ...font.baseB30, marginTop: unit2x(30), marginBottom: unit2x(10), color: color.gray_800 },
  box: { padding: unit2x(10), rowGap: unit2x(10), backgroundColor: color.gray_10 },
  line: { flexDirection: 'row', columnGap: unit2x(8) },
  bullet: { width: unit2x(2), height: unit2x(2), marginTop: unit2x(10), backgroundColor: color.gray_800 },
  text: { ...font.baseR26, lineHeight: unit2x(20), color: color.gray_800 },
  buttons: { flexDirection: 'row', columnGap: unit2x(14), marginTop: unit2x(20) },
});
