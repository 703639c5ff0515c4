/*
 * Shows four groups of chips for narrowing reviews by the writer's traits and the rating. The
 * chips come partly from the common codes in the store and partly from fixed lists. The selection
 * belongs to the parent: a tap is handed up with its group and limit, and the chips redraw from
 * the selection that comes back. Local state covers only the tooltip and the first scroll
 * position.
 */
import { useRef, useState, type ReactNode } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { RichText } from '@/components/RichText';
import { bannerCode, contentCode } from '@/store/constants/codes';
import { useAppSelector } from '@/store/hooks/state';
import { t } from '@/store/texts';
import { c, color, font, getHitslop, line2x, unit2x } from '@/theme';
import { images } from '@/theme/images';
import {
  hasAlreadySelectedItem,
  TAG_LIMITS,
  type ReviewTagChoice,
  type ReviewTagFilterState,
  type ReviewTagGroup,
} from './selection';

/**
 * Compared with cdId as it comes, so these have to stay strings.
 */
const HIDDEN_COLORS = ['426', '998'];
/**
 * Compared after cdId has become a number, so "8" and "08" would both match 8. The chips keep the
 * order of the store, not the order of this list.
 */
const BASE_SKIN_TYPES = [0, 8, 16, 24, 32, 40, 48, 56];
/**
 * The number fills the text's placeholder, so 5 and 1 can share one key, as 4 and 3 share another.
 * The chips appear in this order.
 */
const POINT_LABELS = [
  [5, 'review/filter/modal/point/desc'],
  [4, 'review/filter/modal/point/desc/more'],
  [3, 'review/filter/modal/point/desc/more'],
  [2, 'review/filter/modal/point/desc/under'],
  [1, 'review/filter/modal/point/desc'],
] as const;

/** How far the page is scrolled down at first, so that the group whose chip opened it is in view. */
const STARTS: Partial<Record<ReviewTagGroup, number>> = {
  skinType: unit2x(416),
  age: unit2x(570),
  point: unit2x(570),
};

function useChoices(): Record<ReviewTagGroup, ReviewTagChoice[]> {
  // The fallback stands outside the selector: an empty array made inside would be a new result
  // each time and cause needless renders. Until the codes are there, the group has a title but no
  // chips.
  const colors = useAppSelector(({ commonCode }) => commonCode[bannerCode.PersonalColor]) ?? [];
  const skinTypes = useAppSelector(({ commonCode }) => commonCode[contentCode.skinType]) ?? [];
  // Values are strings for colours and ages but numbers for skin types and ratings. That does no
  // harm, since choices are compared as numbers. Of the ages only "40" takes the open-ended label.
  return {
    personalColor: colors
      .filter(({ cdId }) => !HIDDEN_COLORS.includes(cdId))
      .map(({ cdId, cdNote }) => ({ value: cdId, label: cdNote ?? '' })),
    skinType: skinTypes
      .map(({ cdId, cdEtc2 }) => ({ value: Number(cdId), label: cdEtc2 ?? '' }))
      .filter(({ value }) => BASE_SKIN_TYPES.includes(value)),
    age: ['10', '20', '30', '40'].map((value) => ({
      value,
      label: t(value === '40' ? 'more/age' : 'userTag/age', value),
    })),
    point: POINT_LABELS.map(([value, key]) => ({ value, label: t(key, value) })),
  };
}

interface ReviewBeautyTypeFilterProps {
  /**
   * This has to change after a tap for the chip to look chosen, as no copy is held here.
   */
  currentSelectTagFilters: ReviewTagFilterState;
  /** The group whose chip opened the filter. */
  selectTagFilterTab?: ReviewTagGroup | null;
  /**
   * The arguments come in the order in which handleClickReviewFilterTag takes them after the
   * selection, so a caller can pass them straight on.
   */
  onClickTagFilters: (choice: ReviewTagChoice, group: ReviewTagGroup, limit: number) => void;
  /** Chosen chips get a pink outline in place of a dark fill. */
  isOutlined?: boolean;
}

/**
 * Widens the touch area of the small icons by 15 on each side.
 */
const generous = getHitslop(15, 15, 15, 15);

export function ReviewBeautyTypeFilter({
  currentSelectTagFilters,
  selectTagFilterTab,
  onClickTagFilters,
  isOutlined,
}: ReviewBeautyTypeFilterProps) {
  const choices = useChoices();
  const [showsTooltip, setShowsTooltip] = useState(false);
  const page = useRef<ScrollView>(null);
  // Only the group given at mount counts, since a ref ignores later initial values. Without a
  // group, or with personalColor, which has no entry in STARTS, the page stays at the top.
  const start = useRef(selectTagFilterTab && STARTS[selectTagFilterTab]);

  // A plain function and not a component: a component declared in here would be a new type on each
  // render, and its chips would be mounted again each time. The hint about how many may be chosen
  // is left out where the limit is 1, as for the rating.
  const section = (group: ReviewTagGroup, title: string, beside?: ReactNode) => (
    <View role="group" aria-label={t(title)}>
      <View style={styles.titleRow}>
        <Text style={styles.title}>{t(title)}</Text>
        {beside}
      </View>
      {TAG_LIMITS[group] > 1 && (
        <Text style={styles.hint}>{t(`review/filter/select/count/${TAG_LIMITS[group]}`)}</Text>
      )}
      <View style={styles.chips}>
        {choices[group].map((choice) => (
          <TagItem
            key={choice.value}
            tagName={choice.label}
            isOutlined={isOutlined}
            isSelected={hasAlreadySelectedItem(currentSelectTagFilters[group], choice)}
            onPress={() => onClickTagFilters(choice, group, TAG_LIMITS[group])}
          />
        ))}
      </View>
    </View>
  );

  // The skin type section shares a View with its tooltip, because the tooltip's absolute position
  // counts from that parent.
  return (
    <ScrollView
      ref={page}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      onContentSizeChange={() => {
        // Scrolling has to wait until the content has a size; before that there is nothing to
        // scroll through.
        if (start.current) page.current?.scrollTo({ y: start.current, animated: false });
        // Cleared after the first report, so that a later change in height does not pull the
        // reader back to the start position.
        start.current = undefined;
      }}
    >
      <RichText style={styles.heading} text={t('review/filter/modal/title')} />
      {section('personalColor', 'personalColor')}
      <View>
        {section(
          'skinType',
          'skin/type',
          <Pressable
            role="button"
            aria-label={t('reviewFilter/modal/skinTypeTooltip/title')}
            hitSlop={generous}
            onPress={() => setShowsTooltip(true)}
          >
            <Image source={images.ic_etc_info_reverse} style={styles.info} />
          </Pressable>,
        )}
        {showsTooltip && (
          <SkinTypeTooltip
            title={t('reviewFilter/modal/skinTypeTooltip/title')}
            description={t('reviewFilter/modal/skinTypeTooltip/desc')}
            onCloseTooltip={() => setShowsTooltip(false)}
          />
        )}
      </View>
      {section('age', 'interestTag/age')}
      {section('point', 'review/filter/modal/point/title')}
    </ScrollView>
  );
}

interface TagItemProps {
  tagName: string;
  isSelected: boolean;
  isOutlined?: boolean;
  onPress: () => void;
}

/**
 * isOutlined matters only for a chosen chip; the others look the same in both styles.
 */
const TagItem = ({ tagName, isSelected, isOutlined, onPress }: TagItemProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.chip, isSelected && (isOutlined ? styles.outlined : styles.filled)]}
  >
    <Text style={[font.baseR26, !isSelected ? c.gray_800 : isOutlined ? c.primary_pink : c.white]}>
      {tagName}
    </Text>
  </Pressable>
);

/**
 * Keeps no state: it stays up until the parent, told by the close button, stops rendering it.
 */
const SkinTypeTooltip = ({
  title,
  description,
  onCloseTooltip,
}: {
  title: string;
  description: string;
  onCloseTooltip: () => void;
}) => (
  <View role="tooltip" style={styles.tooltip}>
    <View style={styles.tooltipHead}>
      <Text style={[font.baseB26, c.black3]}>{title}</Text>
      <Pressable role="button" aria-label={t('close')} hitSlop={generous} onPress={onCloseTooltip}>
        <Image source={images.ic_12_delete} style={styles.close} />
      </Pressable>
    </View>
    <Text style={styles.hint}>{description}</Text>
  </View>
);

/**
 * An outlined chip has a border of 2 and a padding of 13, a plain one 1 and 14. Both make 15 on
 * each side, so a chip keeps its width when tapped and the row does not wrap anew. Change the two
 * styles together.
 */
const styles = StyleSheet.create({
  page: { padding: unit2x(20), gap: unit2x(28) },
  heading: { ...font.baseB36, ...line2x(26), color: color.black3 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  title: { ...font.baseB30, ...line2x(20), color: color.black3 },
  hint: { ...font.baseR24, ...line2x(18), color: color.gray_400, marginTop: unit2x(2) },
  info: { width: unit2x(16), height: unit2x(16) },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(8), marginTop: unit2x(12) },
  chip: {
    height: unit2x(36),
    paddingHorizontal: unit2x(14),
    justifyContent: 'center',
    borderRadius: unit2x(18),
    borderWidth: unit2x(1),
    borderColor: color.gray_100,
  },
  filled: { backgroundColor: color.gray_800, borderColor: color.gray_800 },
  outlined: { borderWidth: unit2x(2), paddingHorizontal: unit2x(13), borderColor: color.primary_pink },
  tooltip: {
    position: 'absolute',
    top: unit2x(26),
    width: unit2x(300),
    padding: unit2x(14),
    borderRadius: unit2x(8),
    backgroundColor: color.white,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.18)',
  },
  tooltipHead: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: unit2x(4),
  },
  close: { width: unit2x(12), height: unit2x(12) },
});
