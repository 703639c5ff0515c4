/*
 * Presents a cosmetic's options around the one selected: a row to choose from, a line naming the
 * choice with its heart, and a small box that says which cosmetic and option something concerns.
 * The selection itself is held by the caller, which passes it down as a number and gets presses
 * back through callbacks. Several pieces tolerate missing data, such as an option without a colour
 * name or an id that finds no option.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CachedImage } from '@/components/Pictures';
import { Icon } from '@/components/Pictures/Icon';
import { redDotNames } from '@/components/RedDot/names';
import { TextWithNumberFont } from '@/components/RichText';
import { TooltipTweenCountView } from '@/components/Tooltip';
import { getGoodsRepImage } from '@/entities/cosmetic/goods';
import { OptionChips } from '@/entities/cosmetic/options/OptionChips';
import { OptionHeart } from '@/entities/cosmetic/options/OptionHeart';
import { getCurrentOption, type GoodsKey, type Option } from '@/entities/cosmetic/options/rules';
import { t } from '@/store/texts';
import { color, font, layout, line2x, unit2x } from '@/theme';
import { PersonalColorTags } from '../header/CosmeticsColorOption';
import type { LikeButtonProps } from './CosmeticImages';

/**
 * A pill that shows the number of options. Both props may be left out: the count falls back to 0
 * and a press then does nothing.
 */
export const CosmeticOptionButton = ({
  optionCount = 0,
  onClickOption,
}: {
  optionCount?: number;
  onClickOption?: () => void;
}) => (
  <Pressable role="button" hitSlop={layout.hitSlop} onPress={() => onClickOption?.()} style={styles.pill}>
    <TextWithNumberFont style={styles.text} styleForNumber={font.numberB26}>
      {t('goodsOption', optionCount)}
    </TextWithNumberFont>
    <Icon name="ic_8_expand_more" size={8} />
  </Pressable>
);

interface CosmeticOptionsProps extends GoodsKey {
  optionList: readonly Option[];
  selectedOption: number;
  showOptionColor: boolean;
  /**
   * Called by the pill with the count, while `onClickOption` is called from a chip with that
   * option's number.
   */
  onClickOptionButton: () => void;
  onClickOption: (chasu: number) => void;
}

/**
 * The pill keeps its place while the chips take the remaining width. `chips` gathers the goods key
 * and `onClickOption`, which pass through untouched. The gradient lies over the left edge of the
 * chips, beside the pill. The tooltip is offered only with more than one option, as there is
 * nothing to choose otherwise, and is limited to 3 showings under its name.
 */
export const CosmeticOptions = ({
  optionList,
  selectedOption,
  showOptionColor,
  onClickOptionButton,
  ...chips
}: CosmeticOptionsProps) => (
  <View style={[styles.row, styles.ruled]}>
    <CosmeticOptionButton optionCount={optionList.length} onClickOption={onClickOptionButton} />
    <View style={layout.flex}>
      <OptionChips
        {...chips}
        isSmall
        options={optionList}
        selectedOptionId={selectedOption}
        showOptionColorChip={showOptionColor}
      />
      <Icon name="img_list_gradient" size={[16, 28]} style={styles.gradient} />
    </View>
    {optionList.length > 1 && (
      <TooltipTweenCountView
        name={redDotNames.cosmeticsSelectOptionTooltip}
        limitShowCount={3}
        style={styles.hint}
      >
        <Icon name="icon_cosmetic_option_tooltip" label={t('cosmetics/hint/option')} size={[136, 28]} />
      </TooltipTweenCountView>
    )}
  </View>
);

/**
 * Names the selected option above its personal colour tags. Without a colour name the whole line
 * goes, and the heart with it. The heart is keyed by `refreshCount`, as on the pictures, so a new
 * number draws it afresh.
 */
export const CosmeticOptionInfo = ({
  option,
  refreshCount,
  cosmeticLikeStatus,
  onClickLikeButton,
}: LikeButtonProps & { option: Option }) => (
  <View style={styles.info}>
    {!!option.colorNm && (
      <View style={styles.nameLine}>
        <TextWithNumberFont numberOfLines={1} style={styles.name} styleForNumber={font.numberB28}>
          {option.colorNm}
        </TextWithNumberFont>
        <OptionHeart key={refreshCount} size={14} isOn={cosmeticLikeStatus} onPress={onClickLikeButton} />
      </View>
    )}
    <PersonalColorTags personalColor={option.personalColor} />
  </View>
);

/**
 * Stands in for the line above when there is no option to name. It has the same fixed height of
 * 52, so swapping the two doesn't move the page, and it adds a rule below.
 */
export const CosmeticEmptyOptionInfo = ({ personalColor }: { personalColor?: string | null }) => (
  <View style={[styles.info, styles.ruled]}>
    <PersonalColorTags personalColor={personalColor} />
  </View>
);

interface ListInfoItemProps extends GoodsKey {
  goodsName: string;
  options: readonly Option[];
  /**
   * Looked up in `options`; the box still draws with the goods name if nothing matches.
   */
  optionId: number;
}

/** Says which cosmetic and option something is about. */
export function CosmeticsListInfoItem({ goodsName, shopId, goodsNo, options, optionId }: ListInfoItemProps) {
  // May be undefined, hence the optional chaining below: the colour line is then left out and the
  // picture is asked for without an option image.
  const option = getCurrentOption(options, optionId);
  return (
    <View style={styles.item}>
      <CachedImage
        source={{ uri: getGoodsRepImage(shopId, goodsNo, option?.goodsChasuImg) }}
        style={styles.picture}
      />
      <View style={layout.flex}>
        <Text numberOfLines={2} style={styles.text}>
          {goodsName}
        </Text>
        {!!option?.colorNm && (
          <Text numberOfLines={2} style={[styles.text, styles.grey]}>
            {option.colorNm}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * `info` and `row` have fixed heights, so a missing name or tag leaves the layout steady. The name
 * is capped at 282 units so that a long one is cut to a single line and leaves room for the heart.
 */
const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderBottomColor: color.gray_50 },
  row: { flexDirection: 'row', alignItems: 'center', height: unit2x(64), paddingLeft: unit2x(15) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(4),
    height: unit2x(26),
    paddingHorizontal: unit2x(10),
    borderRadius: unit2x(13),
    backgroundColor: color.gray_10,
  },
  text: { ...font.baseR26, ...line2x(18), color: color.gray_850 },
  grey: { color: color.gray_400 },
  gradient: { position: 'absolute', top: unit2x(-1), left: 0 },
  hint: { position: 'absolute', left: unit2x(77), bottom: unit2x(-5) },
  info: {
    height: unit2x(52),
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit2x(2),
    paddingHorizontal: unit2x(30),
  },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  name: { ...font.baseB28, maxWidth: unit2x(282), color: color.gray_850 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(8),
    minHeight: unit2x(48),
    overflow: 'hidden',
    borderRadius: unit2x(5),
    borderWidth: 1,
    borderColor: color.alpha_5,
  },
  picture: { width: unit2x(46), height: unit2x(46) },
});
