/*
 * Shows the two required consents of an application, each with a button that opens its policy.
 * Whether a consent is given is the parent's to keep: it passes 'Y' or 'N' and gets the key back
 * on a press. The state here is only the opened policy. It is filled once the file has been read
 * and the screen is still shown, which mounts the window, and closing clears it.
 */
import { useState, type ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { fetchText } from '@/api/ask';
import { CheckBox } from '@/components/Form/CheckBox';
import { HeaderIcon } from '@/components/Header';
import { PressGuard, TouchArea } from '@/components/Layout';
import { Modal } from '@/components/Modal';
import { settings } from '@/config/settings';
import { showShortToast } from '@/shared/toasts';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { bg, c, font, getHitslop, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import type { ApplyInfo, Consent } from './application';
import { Section } from './fields';

const hitSlop = getHitslop(10, 10, 10, 10);

/**
 * Each key is also the name of a field in `ApplyInfo`, so it both looks up the given value and
 * goes back through `onClickAgreeButton`. `as const` keeps the keys literal, which the types of
 * both uses need.
 */
const consents = [
  { key: 'agreeA', title: 'policy/privacyTitle', file: 'image/trend/policy.txt' },
  { key: 'agreeB', title: 'policy/provideInformationTitle', file: 'image/trend/policy_company.txt' },
] as const;

/** Nothing when the file can't be had. */
async function readPolicy(file: string) {
  // An unsuccessful answer and a thrown error both end as undefined, so the caller has a single
  // case to handle and `open` doesn't reject over a failed download.
  try {
    const bucket = settings.STORAGE_URL.replace('{bucket}', settings.IMAGE_BUCKET);
    const answer = await fetchText(`${bucket}/${file}`);
    return answer.ok ? await answer.text() : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The touch area fills the backdrop and comes before the window, so it lies beneath it: a press
 * beside the window closes the policy, while one on the window doesn't. Long text scrolls, because
 * the window's height is limited.
 */
const PolicyModal = ({
  title,
  onClose,
  renderContents,
}: {
  title: string;
  onClose: () => void;
  renderContents: ReactNode;
}) => (
  <Modal aria-label={title} transparent statusBarTranslucent onRequestClose={onClose}>
    <View style={styles.backdrop}>
      <TouchArea onPress={onClose} style={StyleSheet.absoluteFill} />
      <View style={styles.window}>
        <View style={layout.flexRow}>
          <Text role="heading" style={[font.baseB30, c.gray_800, layout.flex]}>
            {title}
          </Text>
          <HeaderIcon source={images.ic_24_close} label={t('close')} onPress={onClose} />
        </View>
        <ScrollView>{renderContents}</ScrollView>
      </View>
    </View>
    <PressGuard />
  </Modal>
);

interface ApplyAgreementProps extends Pick<ApplyInfo, Consent> {
  recipient: string;
  onClickAgreeButton: (key: Consent) => void;
}

/**
 * `given` collects what is left of the props, `agreeA` and `agreeB`, so that the rows can read
 * them by key.
 */
export function ApplyAgreement({ recipient, onClickAgreeButton, ...given }: ApplyAgreementProps) {
  const [policy, setPolicy] = useState<{ title: string; text: string }>();
  const screen = useScreen();
  async function open({ key, title, file }: (typeof consents)[number]) {
    const text = await readPolicy(file);
    // The person may have left while the file was loading. The check has to follow the await;
    // otherwise a toast or a window could turn up over another screen.
    if (!screen.isShown()) return;
    if (text === undefined) {
      showShortToast(t('error/share'));
      return;
    }
    // Only the text of 'agreeB' names the recipient, in place of the first 'OOOOO'. The
    // replacement is a function because a plain string gives `$` patterns a meaning: a name such
    // as 'A$&B' would come out as 'AOOOOOB'.
    setPolicy({ title: t(title), text: key === 'agreeB' ? text.replace('OOOOO', () => recipient) : text });
  }
  return (
    <Section title={t('trendApply/agreement')}>
      {consents.map((consent) => (
        <View key={consent.key} style={styles.row}>
          <Pressable
            role="checkbox"
            aria-checked={given[consent.key] === 'Y'}
            hitSlop={hitSlop}
            onPress={() => onClickAgreeButton(consent.key)}
            style={[styles.row, layout.flex]}
          >
            <CheckBox selected={given[consent.key] === 'Y'} />
            <Text
              style={[font.baseR28, c.gray_800]}
            >{`[${t('permissionRequired')}] ${t(consent.title)}`}</Text>
          </Pressable>
          <Pressable
            role="button"
            aria-label={t('trendApply/readPolicy', t(consent.title))}
            hitSlop={hitSlop}
            onPress={() => void open(consent)}
            style={styles.read}
          >
            <Image source={images.ic_12_next} style={styles.arrow} />
          </Pressable>
        </View>
      ))}
      {!!policy?.text && (
        <PolicyModal
          title={policy.title}
          onClose={() => setPolicy(undefined)}
          renderContents={<Text style={styles.policy}>{policy.text}</Text>}
        />
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.flexRow, gap: unit2x(10) },
  read: { paddingVertical: unit2x(8), paddingLeft: unit2x(16) },
  arrow: { width: unit2x(12), height: unit2x(12) },
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: unit2x(100) },
  window: {
    ...bg.white,
    gap: unit2x(12),
    width: unit2x(324),
    maxHeight: unit2x(400),
    padding: unit2x(16),
    borderRadius: unit2x(10),
    boxShadow: '0 4px 24px rgba(0, 0, 0, 0.25)',
  },
  policy: { ...font.baseR26, ...c.gray_700, ...line2x(20) },
});
