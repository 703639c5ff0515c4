/*
 * Lays out one page: a header with a close button, a request card, a contact card, a note and an
 * error toast. It holds no state of its own beyond a reference to the scroll view. Everything
 * shown comes from useMissingRequest, and both cards send their events back through the same
 * triggerEvent. As the cards share one state, an event raised in one can change the other too.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import type { ScreenProps } from '@/components/screens';
import { InvalidToast } from '@/entities/person/editors/InvalidToast';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { t } from '@/store/texts';
import { font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { BlueHeader, IconButton, look } from '../parts';
import { ContactBox, RequestBox } from './boxes';
import { useMissingRequest } from './useMissingRequest';

/** Where people ask for a cosmetic that can't be matched yet. */
export default function CosmeticsMatchingMissing({ route }: ScreenProps<'CosmeticsMatchingMissing'>) {
  const { cosmetic, logParams } = route.params;
  const { state, triggerEvent, errorKey, close, isSending, handleSubmit, form } = useMissingRequest(
    cosmetic,
    logParams,
  );
  // Needed by handleFocus, which may fire after the page is gone. The reference is null by then
  // and the optional call does nothing.
  const page = useRef<ScrollView>(null);
  // By then the keyboard has taken its room.
  const handleFocus = () => setTimeout(() => page.current?.scrollToEnd(), 500);

  // With "handled", a tap on a button works while the keyboard is open instead of only closing it.
  // The focus handler is added to the form here because the scroll view lives here. An empty
  // errorKey goes to the toast as it is, without a lookup in the texts.
  return (
    <View style={look.bluePage}>
      <BlueHeader
        right={<IconButton source={images.icon_close_white} size={24} label={t('close')} onPress={close} />}
      />
      <AboveKeyboard style={layout.flex}>
        <ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
          <Text role="heading" style={look.whiteHeadline}>
            {t('cosmeticsMatchingMissing/request/title')}
          </Text>
          <Text style={[look.whiteText, styles.text]}>{t('cosmeticsMatchingMissing/request/desc')}</Text>
          <RequestBox
            state={state.request}
            cosmetic={cosmetic}
            isSending={isSending}
            onSubmit={handleSubmit}
            triggerEvent={triggerEvent}
          />
          <ContactBox
            state={state.contact}
            form={{ ...form, onFocus: handleFocus }}
            triggerEvent={triggerEvent}
          />
          <Animated.Text entering={FadeInDown} style={[look.whiteText, font.baseR24]}>
            {t('cosmeticsMatchingMissing/noti')}
          </Animated.Text>
        </ScrollView>
      </AboveKeyboard>
      <InvalidToast errText={errorKey && t(errorKey)} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', rowGap: unit2x(12), paddingTop: unit2x(20), paddingBottom: unit2x(30) },
  text: { marginBottom: unit2x(18) },
});
