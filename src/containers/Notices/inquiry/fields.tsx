/*
 * Supplies the page frame and the fields that the inquiry forms are built from. The fields hold no
 * state: values and setters come from the form, and the phone and email fields adjust the typed
 * text before passing it on. `FormPage` hands its busy flag to the header as a prop and to the
 * inputs through a context, so that a form need not pass it to its fields.
 */
import { createContext, use, type ComponentProps, type ReactNode } from 'react';
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  View,
  type TextInputProps,
} from 'react-native';
import { QuestionHeader } from '@/components/Header';
import { RichText } from '@/components/RichText';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { t } from '@/store/texts';
import { removeSpace, typedPhone } from '@/store/utils/text';
import { color, font, layout, line2x, unit, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';

type FormPageProps = ComponentProps<typeof QuestionHeader> & {
  /** Room below the fields, in per cent of the screen's height. */
  room: number;
  children: ReactNode;
};

/**
 * False by default, so an `Input` outside a `FormPage` can be edited.
 */
const IsBusy = createContext(false);

/** While it is sent, a form takes no changes: they would be lost. */
export const FormPage = ({ room, children, ...header }: FormPageProps) => (
  <AboveKeyboard style={layout.safeArea}>
    <QuestionHeader {...header} />
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.column, { paddingBottom: vh(room) }, header.isBusy && styles.busy]}
    >
      <IsBusy value={header.isBusy ?? false}>{children}</IsBusy>
    </ScrollView>
  </AboveKeyboard>
);

/**
 * An empty or false note leaves only the text.
 */
export const Label = ({ text, note }: { text: string; note?: string | false }) => (
  <Text style={styles.label}>
    {text} {!!note && <Text style={styles.note}>{note}</Text>}
  </Text>
);

/**
 * The spread comes after the defaults, so a caller can replace the label, the colour or
 * `editable`. `style` is taken out first and put last, so it adds to the built-in styles instead
 * of replacing them.
 */
export const Input = ({ style, ...input }: TextInputProps) => (
  <TextInput
    aria-label={input.placeholder}
    placeholderTextColor={color.placeholderDefaultColor}
    editable={!use(IsBusy)}
    {...input}
    style={[styles.dafaultInput, styles.text, input.multiline && styles.lines, style]}
  />
);

export const TipView = ({ text }: { text?: string }) => (
  <View style={styles.tip}>
    <RichText text={text} style={styles.tipText} />
  </View>
);

/** Without `onPress` the type is fixed. */
export const TypeForm = ({ name, onPress }: { name: string; onPress?: () => void }) => (
  <>
    <Label text={t('questionType')} />
    <Pressable
      role="button"
      aria-label={`${t('questionType')} ${name}`}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.dafaultInput, styles.type]}
    >
      <Text style={styles.text}>{name}</Text>
      {onPress && <Image source={images.icon_question_more_icon} resizeMode="contain" style={styles.more} />}
    </Pressable>
  </>
);

interface DescriptionFormProps {
  title: string;
  setTitle: (title: string) => void;
  desc: string;
  setDesc: (desc: string) => void;
}

/**
 * The title drops its bottom margin, so the gap between the two inputs is just the top margin of
 * the second.
 */
export const DescriptionForm = ({ title, setTitle, desc, setDesc }: DescriptionFormProps) => (
  <>
    <Label text={t('questionDesc')} />
    <Input value={title} onChangeText={setTitle} placeholder={t('titlePlaceholder')} style={styles.title} />
    <Input multiline value={desc} onChangeText={setDesc} placeholder={t('descPlaceholder')} />
  </>
);

/**
 * `typedPhone` gets both the new text and the current value, and its result, not the raw text, is
 * stored.
 */
export const TelForm = ({ tel, setTel }: { tel: string; setTel: (tel: string) => void }) => (
  <>
    <Label text={t('phoneNumber')} note={t('inquiry/phone/guide')} />
    <Input
      value={tel}
      onChangeText={(text) => setTel(typedPhone(text, tel, 16))}
      placeholder={t('telPlaceholder')}
      keyboardType="phone-pad"
    />
  </>
);

interface EmailFormProps {
  email: string;
  setEmail: (email: string) => void;
  hideEmailDesc?: boolean;
}

/**
 * Spaces are removed as they are typed or pasted. The label is given explicitly because `Input`
 * would otherwise take it from a placeholder, and there is none here.
 */
export const EmailForm = ({ email, setEmail, hideEmailDesc = false }: EmailFormProps) => (
  <>
    <Label text={t('email')} note={!hideEmailDesc && t('emailHelper')} />
    <Input
      aria-label={t('email')}
      value={email}
      onChangeText={(text) => setEmail(removeSpace(text))}
      keyboardType="email-address"
      autoCapitalize="none"
    />
  </>
);

/**
 * `busy` also blocks touches, which the context alone wouldn't do for the type row or the
 * attachment buttons. `lines` aligns its text to the top because Android centres it vertically in
 * a tall input.
 */
const styles = StyleSheet.create({
  column: { padding: unit2x(15), paddingTop: unit2x(20) },
  busy: { opacity: 0.5, pointerEvents: 'none' },
  label: { ...font.baseB28, color: color.black1 },
  note: { ...font.baseR24, color: color.primary_pink },
  dafaultInput: {
    width: '100%',
    padding: unit(24),
    marginTop: unit(24),
    marginBottom: unit(40),
    borderWidth: 1,
    borderColor: '#ddd',
    borderRadius: unit(10),
  },
  text: { ...font.baseR28, ...line2x(20), color: color.black1 },
  title: { marginBottom: 0 },
  lines: { height: unit(400), textAlignVertical: 'top' },
  type: { ...layout.flexRow, justifyContent: 'space-between', minHeight: unit2x(46) },
  more: { width: unit2x(12), height: unit2x(12) },
  tip: {
    padding: unit2x(15),
    marginBottom: unit2x(20),
    borderRadius: unit2x(5),
    backgroundColor: color.gray_10,
  },
  tipText: { ...font.baseR26, ...line2x(20), color: color.gray_700 },
});
