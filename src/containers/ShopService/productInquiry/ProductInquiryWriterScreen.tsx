/*
 * Lets the user write a question about a product and sends it to the shop. Title and content are
 * held here, and the content is checked on each render to steer both the button and the sending.
 * After a success the inquiry lists are marked outdated and the screen closes with a message;
 * after a failure it stays open with the text intact.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { registerProductInquiry } from '@/api/shop';
import { BarButton, ButtonBar } from '@/components/Form/BarButton';
import { Page } from '@/components/Page';
import type { ScreenProps } from '@/components/screens';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { tellDone } from '@/shared/toasts';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useLeaveGuard } from '@/store/navigation/leaving';
import { useScreen } from '@/store/navigation/screen';
import { outdate } from '@/store/queryCache';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { checkContent } from '../checkContent';
import { inquiriesKey } from '../history/useMyInquiries';
import { Field, Notice } from '../parts';

export default function ProductInquiryWriterScreen({ route }: ScreenProps<'ProductInquiryWriter'>) {
  const screen = useScreen();
  const [title, setTitle] = useState('');
  const [content, setContent] = useState('');
  // Only the content is checked, so the title may stay empty. The first value enables the button,
  // the second is the reason shown when sending is stopped.
  const { isValid, message } = checkContent(content);

  const [isBusy, send] = useBusyCallback(async () => {
    // Stops before the request, so content with a complaint does not reach the shop.
    if (message) {
      alertWithOK(message);
      return;
    }
    const result = await registerProductInquiry(route.params.productId, content, title);
    if (!result.isOk()) return;
    // Not awaited, so closing the screen does not wait for the lists to load again.
    void outdate(inquiriesKey);
    // The finish starts at once, and its promise is handed over together with the message and the
    // step back.
    await tellDone(screen.finish(), t('oneToOneInquiry/sent'), () => screen.goBack());
  });
  // Joining the two texts tests both at once: a single character in either one, even a space,
  // makes the form worth guarding.
  useLeaveGuard(title + content !== '', { isSending: isBusy });

  // With "handled", a tap on a control inside the scroll view works at once while the keyboard is
  // open, instead of being spent on closing it.
  return (
    <Page title={t('productInquiryWriter/title')} showHeaderBottom={false}>
      <AboveKeyboard style={layout.flex}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          <Notice text={t('productInquiryWriter/desc')} />
          <Field
            value={title}
            onChangeText={setTitle}
            placeholder={t('productInquiryMaker/titlePlaceholer')}
          />
          <Field
            multiline
            value={content}
            onChangeText={setContent}
            placeholder={t('productInquiryMaker/contentPlaceHolder')}
          />
          <Text style={styles.note}>{t('productInquiryMaker/noti')}</Text>
        </ScrollView>
      </AboveKeyboard>
      <ButtonBar>
        <BarButton label={t('complete')} disabled={!isValid} isBusy={isBusy} onPress={() => void send()} />
      </ButtonBar>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: unit2x(16), paddingTop: unit2x(8), rowGap: unit2x(12) },
  note: { ...font.baseR24, ...line2x(18), color: color.primary_skyblue },
});
