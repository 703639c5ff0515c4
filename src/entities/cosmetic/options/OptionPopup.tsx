/*
 * Lists the options of a cosmetic as rows with a radio button, an optional colour icon, texts and
 * a heart. The chosen option and the likes both come from the parent: a radio press goes out
 * through `onClickOptionTitle`, a heart press through `likes.toggleLike`. Logging, the toast and
 * `onChangedOptionChasu` wait for the callback of that toggle, so a press alone triggers none of
 * them. Rows report their layout to `useOptionList`, which scrolls the list to the chosen row.
 */
import { Pressable, ScrollView, StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';
import { Icon } from '@/components/Pictures/Icon';
import { toastForPress } from '@/shared/toasts';
import { t } from '@/store/texts';
import { bottomSpace, color, font, getHitslop, unit2x } from '@/theme';
import { CosmeticOptionColorIcon } from './CosmeticOptionColorIcon';
import type { OptionLikes } from './likes';
import { onPopupLikeLog } from './logs';
import { OptionHeart } from './OptionHeart';
import { OptionTexts, useOptionList } from './optionList';
import { optionNameOf, type CosmeticInfo, type Option } from './rules';

interface OptionPopupProps {
  cosmetic: CosmeticInfo;
  /**
   * `chasu` must be unique in the list, because it serves as the React key, as the key of the
   * measured rows and as the id of a like.
   */
  optionList: readonly Option[];
  selectedOption: number;
  likes: OptionLikes;
  onClickOptionTitle: (chasu: number) => void;
  /** The server has taken a like or an unlike. */
  onChangedOptionChasu?: (action: 'add' | 'delete', chasu: number) => void;
  /** The cosmetic's own page needs no title, and confirms likes in its own way. */
  cosmeticsDetailPage?: boolean;
  /**
   * Counts as true when left out; the default is set in `ProductOptionItem`.
   */
  showOptionColorChip?: boolean;
}

/** The content of a sheet with all options of a cosmetic, to choose one and to like any. */
export function OptionPopup(props: OptionPopupProps) {
  const { cosmetic, optionList, selectedOption, likes, cosmeticsDetailPage = false } = props;
  // The count must equal the number of rows rendered below, as the jump to the chosen row waits
  // for that many different rows to be measured.
  const { list, measure, bounces } = useOptionList(optionList.length, selectedOption);

  // Liking does not choose: `selectedOption` stays as it is, and the log gets the name of the
  // selected option beside the liked one.
  function onClickOptionLike(option: Option) {
    // Obtained during the press itself, since the callback below runs later.
    const toast = toastForPress();
    likes.toggleLike(option.chasu, (isLiked) => {
      // Only a new like is logged and may show a toast. An unlike skips both, but the parent hears
      // of either through `onChangedOptionChasu`.
      if (isLiked) {
        onPopupLikeLog(cosmetic, option, optionNameOf(optionList, selectedOption));
        if (!cosmeticsDetailPage) toast(t('addToMyQiv'));
      }
      props.onChangedOptionChasu?.(isLiked ? 'add' : 'delete', option.chasu);
    });
  }

  return (
    <View style={styles.popup}>
      {!cosmeticsDetailPage && <Text style={styles.title}>{t('optionPopup/title')}</Text>}
      <ScrollView
        ref={list}
        nestedScrollEnabled
        bounces={bounces}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.rows}
      >
        {optionList.map((option) => (
          <ProductOptionItem
            {...props}
            key={option.chasu}
            option={option}
            optionLikeList={likes.likeOptions}
            onClickLike={() => onClickOptionLike(option)}
            onLayout={(event) => measure(option.chasu, event)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The row gets the plain list of liked ids instead of the whole `likes` object, so toggling stays
 * with the popup, which binds `onClickLike` to the option.
 */
interface ProductOptionItemProps extends Omit<OptionPopupProps, 'likes'> {
  optionLikeList: readonly number[];
  option: Option;
  onClickLike: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Only the radio button chooses the option and only the heart likes it; the icon and the texts
 * between them have no press handler.
 */
function ProductOptionItem({ cosmetic, option, showOptionColorChip = true, ...row }: ProductOptionItemProps) {
  const isSelected = option.chasu === row.selectedOption;
  return (
    <View style={styles.row} onLayout={row.onLayout}>
      <Pressable
        role="radio"
        aria-label={option.colorNm}
        aria-checked={isSelected}
        hitSlop={getHitslop(10, 10, 10, 10)}
        onPress={() => row.onClickOptionTitle(option.chasu)}
      >
        <Icon name={isSelected ? 'check_20_selected' : 'check_20_unselected'} size={20} />
      </Pressable>
      {showOptionColorChip && (
        <CosmeticOptionColorIcon
          shopId={cosmetic.shopId}
          goodsNo={cosmetic.goodsNo}
          option={option}
          size={44}
        />
      )}
      <OptionTexts option={option} />
      <OptionHeart
        name={option.colorNm}
        offIcon="ic_24_zzim_off_icon"
        isOn={row.optionLikeList.includes(option.chasu)}
        onPress={row.onClickLike}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  popup: {
    paddingTop: unit2x(20),
    borderTopLeftRadius: unit2x(15),
    borderTopRightRadius: unit2x(15),
    backgroundColor: color.white,
  },
  title: { ...font.baseR28, color: color.gray_400, marginTop: unit2x(20), marginHorizontal: unit2x(15) },
  list: { maxHeight: unit2x(450), marginTop: unit2x(5) },
  rows: { paddingBottom: unit2x(20) + bottomSpace },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(14),
    minHeight: unit2x(54),
    paddingHorizontal: unit2x(15),
    paddingVertical: unit2x(10),
  },
});
