import { useEffect, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Image,
  Platform,
  Pressable,
  StyleSheet,
  Text,
  View,
  type ViewProps,
} from 'react-native';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { getNickname } from '@/store/session';
import { t } from '@/store/texts';
import { bg, color, font, layout, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { RichText } from '@/components/RichText';
import { useBeautyProfile } from '@/entities/person/beautyProfile/useBeautyProfile';
import type { ReviewGuide } from '../input/useReviewCategorySource';

/** The white card of which the writers' pages are made. */
export const ReviewBoxContainer = ({ title, children, ...view }: ViewProps & { title?: string }) => (
  <View {...view} style={[styles.card, view.style]}>
    {title !== undefined && (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

/** Lets a writer's first page rise into view, once the screen has slid in. */
export function Entrance({ children }: { children: ReactNode }) {
  const [[opacity, move]] = useState(() => [new Animated.Value(0), new Animated.Value(0)] as const);
  useEffect(() => {
    const rise = (value: Animated.Value, duration: number) =>
      Animated.timing(value, {
        toValue: 1,
        delay: 820,
        duration,
        easing: Easing.inOut(Easing.cubic),
        useNativeDriver: Platform.OS !== 'web',
      });
    const startIntroduction = Animated.parallel([rise(opacity, 800), rise(move, 1000)]);
    startIntroduction.start();
    return () => startIntroduction.stop();
  }, [opacity, move]);
  const translateY = move.interpolate({ inputRange: [0, 1], outputRange: [unit2x(20), 0] });
  return (
    <Animated.View style={[styles.entrance, { opacity, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const shorten = (nickname: string) => (nickname.length >= 12 ? `${nickname.slice(0, 8)}...` : nickname);

const IntroductionItem = ({ main, aside }: { main?: string; aside?: string }) => (
  <View style={styles.item}>
    {!!main && <Text style={[styles.itemText, font.baseB28]}>{main}</Text>}
    {!!aside && (
      <Text numberOfLines={1} style={styles.itemText}>
        {aside}
      </Text>
    )}
  </View>
);

/** Shows with which beauty profile the review will stand. */
export function ReviewIntroduction({ title, logOnFocus }: { title: string; logOnFocus: boolean }) {
  const { userProfile, savedProfile } = useBeautyProfile(logOnFocus);
  const change = useDebouncedPress(() => navigation.push('BeautyProfile', {}));
  return (
    <ReviewBoxContainer title={title}>
      <Text style={styles.question}>
        {t('mediaReviewInput/introduction/question/title', shorten(getNickname()))}
      </Text>
      <View style={styles.items}>
        <IntroductionItem main={userProfile.personalColorName} />
        <IntroductionItem main={userProfile.skinType} aside={userProfile.skinConcern} />
      </View>
      {savedProfile === 'Y' && (
        <Pressable role="link" hitSlop={layout.hitSlop} onPress={() => change()} style={styles.centred}>
          <Text style={[styles.small, styles.underlined]}>
            {t('mediaReviewInput/introduction/change/userProfile')}
          </Text>
        </Pressable>
      )}
    </ReviewBoxContainer>
  );
}

export const WideButton = ({
  title,
  isEnabled = true,
  onPress,
}: {
  title: string;
  isEnabled?: boolean;
  onPress: () => void;
}) => (
  <Pressable
    role="button"
    disabled={!isEnabled}
    onPress={onPress}
    style={[styles.button, isEnabled ? bg.primary_pink : bg.gray_c]}
  >
    <Text style={styles.buttonText}>{title}</Text>
  </Pressable>
);

/** The rules of a kind of review, folded away under its button. */
export function MediaReviewPointGuide({ guide }: { guide?: ReviewGuide }) {
  const [isOpen, setOpen] = useState(false);
  if (!guide) return null;
  return (
    <View style={styles.guide}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={layout.hitSlop}
        onPress={() => setOpen(!isOpen)}
        style={styles.guideTitle}
      >
        <Text style={[styles.small, styles.underlined]}>{guide.title}</Text>
        <Image
          source={isOpen ? images.ic_8_expand_more_close : images.ic_8_expand_more}
          style={styles.chevron}
        />
      </Pressable>
      {isOpen && guide.description.map((text) => <RichText key={text} text={text} style={styles.small} />)}
    </View>
  );
}

/** The grey page on which the cards lie. */
export const cardPage = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.gray_50 },
  content: {
    paddingTop: unit2x(20),
    paddingBottom: unit2x(34),
    paddingHorizontal: unit2x(15),
    gap: unit2x(20),
  },
  stack: { gap: unit2x(20) },
});

const styles = StyleSheet.create({
  card: { padding: unit2x(20), gap: unit2x(20), borderRadius: unit2x(15), backgroundColor: color.white },
  title: {
    ...font.baseB34,
    ...line2x(24),
    paddingBottom: unit2x(18),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
    color: color.black3,
    textAlign: 'center',
  },
  entrance: { gap: unit2x(20) },
  question: { ...font.baseM30, ...line2x(22), color: color.black3, textAlign: 'center' },
  items: { gap: unit2x(10) },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(4),
    height: unit2x(44),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(8),
    backgroundColor: color.gray_10,
  },
  itemText: { ...font.baseR26, color: color.gray_800 },
  centred: { alignSelf: 'center' },
  small: { ...font.baseR26, ...line2x(19), color: color.gray_400 },
  underlined: { textDecorationLine: 'underline' },
  button: { height: unit2x(48), borderRadius: unit2x(8), alignItems: 'center', justifyContent: 'center' },
  buttonText: { ...font.baseB30, color: color.white },
  guide: { paddingTop: unit2x(20), gap: unit2x(8), borderTopWidth: 1, borderTopColor: color.gray_100 },
  guideTitle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: unit2x(4) },
  chevron: { width: unit2x(8), height: unit2x(8) },
});
