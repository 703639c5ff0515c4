/*
 * Draws the consent form: an optional title, a box for everything, one row for each term, an error
 * line and the confirm button. It holds no state: ticks come in through `consents`, presses go out
 * through the callbacks, and what the boxes and the button look like is worked out anew at each
 * draw.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { t } from '@/store/texts';
import { bg, color, font, getBottomSpaceForIPhoneX, getHitslop, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Announced } from '../Layout';
import { ConsentRows } from './ConsentRows';
import { hasAll, hasRequired, type Consents, type Term, type TermName } from './consents';

interface AgreePanelProps {
  title?: string;
  consents: Consents;
  /**
   * An empty string means no error, and the line is then not drawn.
   */
  error: string;
  toggle: (name: TermName) => void;
  toggleAll: () => void;
  /**
   * Gets the whole term, since the caller needs both its name and its page.
   */
  onOpen: (term: Term) => void;
  onConfirm: () => void;
}

/**
 * The size is in design points; the row scales it.
 */
const icons = { on: images.ic_12_checkmark, off: images.ic_12_checkmark_gray, size: 12 };

/**
 * The confirm button is never disabled. Its colour alone tells whether the required consents are
 * there, and a press calls onConfirm either way, so the caller has to check them.
 */
export function AgreePanel({
  title,
  consents,
  error,
  toggle,
  toggleAll,
  onOpen,
  onConfirm,
}: AgreePanelProps) {
  // Derived instead of stored, so it can't disagree with the rows. With the three required terms
  // ticked and reqPush not, this is false while the button is already pink.
  const all = hasAll(consents);
  return (
    <ScrollView style={styles.panel} bounces={false}>
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <Pressable
        role="checkbox"
        aria-checked={all}
        hitSlop={getHitslop(10, 10, 10, 10)}
        onPress={toggleAll}
        style={styles.all}
      >
        <Image source={all ? images.check_20_chk_20_on : images.check_20_unselected} style={styles.allIcon} />
        <Text style={styles.allText}>{t('agreement/allAgreeTitle')}</Text>
      </Pressable>
      <ConsentRows consents={consents} icons={icons} onToggle={toggle} onOpen={onOpen} />
      {error !== '' && (
        <Announced role="alert">
          <Text style={styles.error}>{error}</Text>
        </Announced>
      )}
      <Pressable
        role="button"
        onPress={onConfirm}
        style={[styles.agreeBtn, hasRequired(consents) ? bg.primary_pink : bg.gray_150]}
      >
        <Text style={styles.agreeBtnText}>{t('confirmed')}</Text>
      </Pressable>
    </ScrollView>
  );
}

/**
 * The error moves up by 22 into the 38 points below the rows, which leaves 16 above it; with its
 * height of 18 and 16 below, the button moves down by only 18 - 22 + 16 = 12. The icon of the top
 * box takes 2 + 20 + 2 = 24 points, the same as the icon column of the rows, so that the texts
 * line up.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    width: unit2x(360),
    paddingHorizontal: unit2x(18),
    paddingTop: unit2x(28),
    borderTopLeftRadius: unit2x(20),
    borderTopRightRadius: unit2x(20),
    backgroundColor: color.white,
  },
  title: { ...font.baseB40, lineHeight: unit2x(28), color: color.gray_900, marginBottom: unit2x(24) },
  all: { flexDirection: 'row', alignItems: 'center', marginBottom: unit2x(20) },
  allIcon: { width: unit2x(20), height: unit2x(20), marginHorizontal: unit2x(2) },
  allText: { ...font.baseB30, lineHeight: unit2x(20), color: color.gray_900, marginLeft: unit2x(8) },
  error: {
    ...font.baseR26,
    lineHeight: unit2x(18),
    color: color.primary_pink,
    marginTop: -unit2x(22),
    marginBottom: unit2x(16),
  },
  agreeBtn: {
    height: unit2x(48),
    marginBottom: unit2x(18) + getBottomSpaceForIPhoneX(),
    borderRadius: unit2x(5),
    alignItems: 'center',
    justifyContent: 'center',
  },
  agreeBtnText: { ...font.baseB30, color: color.white },
});
