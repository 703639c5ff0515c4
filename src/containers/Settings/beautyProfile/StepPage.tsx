/*
 * Lays out one step of the beauty profile: content that scrolls, with a button bar below it that
 * stays in place. The caller passes a text key for the button, and the other props go to the
 * button untouched. The text styles exported as words keep headings alike across the steps.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';

interface StepPageProps {
  button: string;
  disabled?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * Whatever is left after button and children are taken out reaches BarButton, so a prop added to
 * StepPageProps lands there without further wiring.
 */
export const StepPage = ({ button, children, ...press }: StepPageProps) => (
  <>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <ButtonBar>
      <BarButton label={t(button)} {...press} />
    </ButtonBar>
  </>
);

export const words = StyleSheet.create({
  title: { ...font.baseB44, lineHeight: unit2x(32), color: color.gray_850 },
  desc: { ...font.baseR28, lineHeight: unit2x(21), marginTop: unit2x(10), color: color.gray_400 },
  centred: { textAlign: 'center' },
});

/**
 * With flexGrow the content fills at least the height of the scroll area, which lets a child with
 * flex: 1 centre itself while longer content still scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: unit2x(20), paddingVertical: unit2x(30) },
});
