/*
 * Gives the shop service screens their common pieces: the badge for an answered question, the
 * answer itself as HTML, a coloured notice and a text field. SellerAnswer is HtmlAnswer with a
 * fixed colour and a styled mark. HtmlAnswer is the one piece with state, as it has to wait for
 * its HTML to load.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputProps } from 'react-native';
import { ActivitySpinner } from '@/components/Loading';
import { RichText } from '@/components/RichText';
import { HtmlBlock } from '@/platform/pageFrame/HtmlBlock';
import { t } from '@/store/texts';
import { bg, c, color, font, layout, line2x, unit2x } from '@/theme';

export const AnswerBadge = ({ isAnswered }: { isAnswered: boolean }) => (
  <View style={[styles.badge, isAnswered ? bg.primary_pink : bg.gray_50]}>
    <Text style={[font.baseM22, isAnswered ? c.white : c.gray_400]}>
      {t(isAnswered ? 'productInquiry/answerFinish' : 'productInquiry/answerWait')}
    </Text>
  </View>
);

interface HtmlAnswerProps {
  /** Nothing while it is on its way. */
  html: string | undefined;
  /**
   * Goes in after the base rules, so a rule of equal weight wins here: the body colour of
   * SellerAnswer adds to the body rule above it.
   */
  css: string;
  /** Stands before it once it has loaded. */
  mark?: ReactNode;
}

export function HtmlAnswer({ html, css, mark }: HtmlAnswerProps) {
  // Covers two waits with one spinner: for the html to arrive and for the block to load it. Once
  // true it stays true, so a later change of html does not bring the spinner back.
  const [isLoaded, setLoaded] = useState(false);
  // The block is mounted while the spinner still shows, because its onLoad is what ends the wait.
  // The mark is held back until then, so it does not stand alone beside an empty space.
  return (
    <View>
      {!isLoaded && <ActivitySpinner color={color.gray_400} style={styles.spinner} />}
      <View style={styles.answer}>
        {isLoaded && mark}
        {html !== undefined && (
          <View style={layout.flex}>
            <HtmlBlock
              aria-label={t('inquiry/answer/label')}
              html={html}
              css={`
                * {
                  background-color: #f8f8f8;
                  line-height: 1.5;
                }
                body {
                  margin: 0;
                  padding-right: 12px;
                  font-size: 14px;
                }
                p {
                  margin: 0 0 4px;
                }
                ${css}
              `}
              onLoad={() => setLoaded(true)}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/** What a seller answers to a question. */
export const SellerAnswer = ({ html, mark = t('inquiry/answer') }: { html: string; mark?: string }) => (
  <HtmlAnswer html={html} css="body { color: #3a3a3a; }" mark={<Text style={styles.mark}>{mark}</Text>} />
);

export const Notice = ({
  text,
  isPink = false,
  children,
}: {
  text: string;
  isPink?: boolean;
  /**
   * Stand below the text inside the same coloured box, such as a button that belongs to the
   * notice.
   */
  children?: ReactNode;
}) => (
  <View style={[styles.notice, isPink ? bg.pink2 : bg.gray_10]}>
    <RichText text={text} style={styles.noticeText} />
    {children}
  </View>
);

/**
 * The order of the props matters. The placeholder serves as the label unless the caller passes its
 * own, and the style is taken out of the rest so that it adds to the field's look instead of
 * replacing it. A multiline field takes its height of 170 from the later style, over the 44 of the
 * box.
 */
export const Field = ({ style, ...input }: TextInputProps) => (
  <TextInput
    aria-label={input.placeholder}
    placeholderTextColor={color.placeholderDefaultColor}
    {...input}
    style={[fieldStyles.box, fieldStyles.text, input.multiline && styles.lines, style]}
  />
);

export const fieldStyles = StyleSheet.create({
  box: {
    height: unit2x(44),
    paddingHorizontal: unit2x(12),
    borderWidth: 1,
    borderColor: color.gray_150,
    borderRadius: unit2x(5),
  },
  text: { ...font.baseR28, color: color.defaultFontColor },
});

/**
 * The badge's radius of 11 is half its height of 22, which makes its ends round.
 */
const styles = StyleSheet.create({
  badge: { ...layout.center, width: unit2x(57), height: unit2x(22), borderRadius: unit2x(11) },
  mark: { ...font.baseB30, ...line2x(20), width: unit2x(16), color: color.primary_pink },
  spinner: { height: unit2x(30) },
  answer: { flexDirection: 'row', columnGap: unit2x(4) },
  notice: { padding: unit2x(14), rowGap: unit2x(12), borderRadius: unit2x(10) },
  noticeText: { ...font.baseR26, ...line2x(20), textAlign: 'center', color: color.gray_700 },
  lines: { height: unit2x(170), paddingVertical: unit2x(12), textAlignVertical: 'top' },
});
