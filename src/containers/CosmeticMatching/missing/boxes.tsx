/*
 * Draws the two cards of the request page, each as a lookup from its state to the component for
 * that state. The cards keep no state: they get it from the state machine, and taps go out as
 * events or as the submit call, whose result comes back as a new state. Both use the same animated
 * frame, which is keyed by the state, so a change of state mounts fresh content and lets the old
 * content leave.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeInDown, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { PhoneForm } from '@/entities/person/phone/PhoneForm';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { NamedCosmetic } from '../params';
import { Button, GoodsPicture, Icon, IconButton, look } from '../parts';
import type { ContactBoxState, PageEvent, RequestBoxState } from './stateMachine';

/** A white card whose content comes in anew with each state. */
const Box = ({ state, children }: { state: string; children: ReactNode }) => (
  <Animated.View entering={FadeInDown} layout={LinearTransition} style={styles.box}>
    <Animated.View key={state} entering={FadeInDown} exiting={FadeOutUp}>
      {children}
    </Animated.View>
  </Animated.View>
);

/**
 * The folded look of either card. It is announced as not expanded; the open look is another
 * component, so the flag never changes here.
 */
const ClosedRow = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable role="button" aria-expanded={false} onPress={onPress} style={[look.ends, styles.row]}>
    <Text style={[look.text, font.baseM28]}>{title}</Text>
    <Icon source={images.ic_24_expand_more} size={24} />
  </Pressable>
);

/**
 * The finished look of a card, with nothing to press. The frame is used only where a changed phone
 * number is reported.
 */
const DoneRow = ({ title, isFramed }: { title: string; isFramed?: boolean }) => (
  <View style={[look.row, styles.row, isFramed && styles.framed]}>
    <Icon source={images.check_20_selected} size={20} />
    <Text style={[look.text, font.baseM28]}>{title}</Text>
  </View>
);

/**
 * Shared by the contents of all three states, so that RequestBox can pass its props on without
 * knowing which one it draws.
 */
interface RequestBoxProps {
  state: RequestBoxState;
  cosmetic: NamedCosmetic;
  isSending: boolean;
  onSubmit: () => void;
  triggerEvent: (event: PageEvent) => void;
}

/**
 * Pressing the button only starts the sending. The card stays open until the owner of the state
 * raises 'request', so a failed sending leaves it ready for another try. While isSending is true
 * the button is disabled.
 */
const RequestOpenBox = ({ cosmetic, isSending, onSubmit }: RequestBoxProps) => (
  <View style={styles.request}>
    <GoodsPicture cosmetic={cosmetic} size={100} style={styles.picture} />
    <Text numberOfLines={1} style={[look.text, look.centred, font.baseB28]}>
      {cosmetic.brandName}
    </Text>
    <Text style={[look.text, look.centred]}>{cosmetic.goodsName}</Text>
    <Button
      title={t('cosmeticsMatchingMissing/request/button')}
      fill={color.matching_blue}
      isBusy={isSending}
      onPress={onSubmit}
      style={styles.submit}
    />
  </View>
);

/**
 * Opening this card also folds the contact form: from modifyContactFirst, 'openRequest' leads to
 * startWithContact, where the request is open and the contact closed.
 */
const RequestClosedBox = ({ triggerEvent }: RequestBoxProps) => (
  <ClosedRow title={t('cosmeticsMatchingMissing/request')} onPress={() => triggerEvent('openRequest')} />
);

const RequestCompleteBox = () => <DoneRow title={t('cosmeticsMatchingMissing/request')} />;

/**
 * Needs a key for each RequestBoxState. A state without an entry here is a type error where the
 * map is indexed.
 */
const requestContents = { open: RequestOpenBox, close: RequestClosedBox, complete: RequestCompleteBox };

export function RequestBox(props: RequestBoxProps) {
  // Held under a capitalised name because JSX takes a lower-case one for a built-in element.
  const Content = requestContents[props.state];
  return (
    <Box state={props.state}>
      <Content {...props} />
    </Box>
  );
}

interface ContactBoxProps {
  state: ContactBoxState;
  /**
   * The button's text is left out because ContactFormBox picks it from the state; the rest is
   * passed straight through to the phone form.
   */
  form: Omit<ComponentProps<typeof PhoneForm>, 'buttonText'>;
  triggerEvent: (event: PageEvent) => void;
}

/**
 * Raises 'openContact', which folds the request card in the states that accept it.
 */
const ContactClosedBox = ({ triggerEvent }: ContactBoxProps) => (
  <ClosedRow
    title={t('cosmeticsMatchingMissing/contact/button')}
    onPress={() => triggerEvent('openContact')}
  />
);

/**
 * Serves both open states. With 'openClosable' there is a number to change, so the button offers a
 * modification and the form can be folded. With 'openFixed' the number is asked for the first time
 * after the request is complete, and no fold button is drawn.
 */
function ContactFormBox({ state, form, triggerEvent }: ContactBoxProps) {
  const isClosable = state === 'openClosable';
  return (
    <View style={styles.contact}>
      <Text role="heading" style={look.title}>
        {t('cosmeticsMatchingMissing/contact/title')}
      </Text>
      <Text style={[look.note, styles.reason]}>{t('cosmeticsMatchingMissing/contact/desc')}</Text>
      <PhoneForm
        {...form}
        buttonText={t(isClosable ? 'authPhoneNum/request/modify' : 'authPhoneNum/request/initial')}
      />
      {isClosable && (
        <IconButton
          source={images.ic_24_expand_more}
          size={24}
          label={t('cosmeticsMatchingMissing/contact/fold')}
          onPress={() => triggerEvent('closeContact')}
          style={styles.fold}
        />
      )}
    </View>
  );
}

const ContactRegisteredBox = () => <DoneRow title={t('cosmeticsMatchingMissing/contact/button/register')} />;

const ContactModifiedBox = () => (
  <DoneRow title={t('cosmeticsMatchingMissing/contact/button/modified')} isFramed />
);

/**
 * Has no entry for 'hide', which ContactBox handles before the lookup. The two open states share a
 * component but not a key in Box, so a move from one to the other would still mount the form anew.
 */
const contactContents = {
  close: ContactClosedBox,
  openClosable: ContactFormBox,
  openFixed: ContactFormBox,
  completeRegister: ContactRegisteredBox,
  completeModify: ContactModifiedBox,
};

export function ContactBox(props: ContactBoxProps) {
  // Must come before the lookup: it drops the frame as well as the content, and it narrows the
  // state to the keys that contactContents has.
  if (props.state === 'hide') return null;
  const Content = contactContents[props.state];
  return (
    <Box state={props.state}>
      <Content {...props} />
    </Box>
  );
}

/**
 * The fold button reuses the "expand more" arrow, turned by 180 degrees to point up, and is placed
 * absolutely so that it takes no room from the title. Hidden overflow keeps content that slides in
 * or out within the rounded card.
 */
const styles = StyleSheet.create({
  box: { width: unit2x(330), borderRadius: unit2x(10), overflow: 'hidden', backgroundColor: color.white },
  row: { height: unit2x(56), columnGap: unit2x(8), paddingHorizontal: unit2x(15) },
  framed: { borderWidth: 1, borderColor: color.gray_150, borderRadius: unit2x(10) },
  request: { padding: unit2x(15), paddingTop: unit2x(25) },
  picture: { alignSelf: 'center', marginBottom: unit2x(12) },
  submit: { marginTop: unit2x(20) },
  contact: { paddingHorizontal: unit2x(15), paddingVertical: unit2x(20) },
  reason: { marginTop: unit2x(4), marginBottom: unit2x(14) },
  fold: { position: 'absolute', top: unit2x(18), right: unit2x(15), transform: [{ rotate: '180deg' }] },
});
