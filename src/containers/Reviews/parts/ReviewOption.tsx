/*
 * Shows a cosmetic's options in a sheet and reports the one that is pressed. The parent opens the
 * sheet through the ref and keeps the choice itself, which comes back in as `selectedOptionIndex`.
 * A press first calls `onClickOption` and then closes the sheet. The header with the cosmetic
 * stays still while the options scroll under it.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/components/Form/CheckBox';
import { CachedImage } from '@/components/Pictures';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { CosmeticOptionColorIcon } from '@/entities/cosmetic/options/CosmeticOptionColorIcon';
import { t } from '@/store/texts';
import { c, color, font, isIPhoneX, layout, line2x, unit2x, vh } from '@/theme';
import { images } from '@/theme/images';
import type { ReviewGoods, ReviewSubject } from '../input/goods';

interface ReviewOptionProps {
  /**
   * Gives the parent `open` and `close`; no prop opens the sheet.
   */
  ref: Ref<SheetHandle>;
  /**
   * Its goods fill the header, and its `optionList` makes the rows in the order given.
   */
  subject: ReviewSubject;
  /** Those that the person has reviewed, which can't be chosen. */
  completedOptions: readonly number[];
  /**
   * Despite its name it is compared with each option's `chasu`, not with a position in the list. A
   * value that no option has leaves every row unselected.
   */
  selectedOptionIndex: number;
  /**
   * Changes the wording of the title and of the mark on reviewed options, nothing else.
   */
  isQuestionReview?: boolean;
  onClickOption: (chasu: number) => void;
}

/** The sheet in which the writers ask which option was used. A choice closes it. */
export function ReviewOption({ ref, onClickOption, ...list }: ReviewOptionProps) {
  // The sheet needs a ref of its own, because the buttons in here close it as well as the parent.
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.close();
  // The calls go through the inner ref at the time they are made, so one that comes before the
  // sheet is mounted does nothing.
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.open(), close }));
  const title = t(list.isQuestionReview ? 'questionReview/option/title' : 'rozozaReview/optionReviewTitle');

  return (
    <CustomModalize ref={sheet} aria-label={title} withHandle={false} panGestureEnabled={false}>
      <View style={{ height: vh(82) }}>
        <ContentHeader goods={list.subject.goods} title={title} onClose={close} />
        <OptionItem
          {...list}
          onClickOption={(chasu) => {
            // The parent hears of the choice before the sheet begins to close. Choosing the option
            // that is already selected takes the same path and also closes it.
            onClickOption(chasu);
            close();
          }}
        />
      </View>
    </CustomModalize>
  );
}

/**
 * The close button matters more than usual here: the sheet is set up without a handle and with its
 * pan gesture off, so it can't be dragged shut.
 */
const ContentHeader = ({
  goods,
  title,
  onClose,
}: {
  goods: ReviewGoods;
  title: string;
  onClose: () => void;
}) => (
  <View style={styles.header}>
    <Pressable
      role="button"
      aria-label={t('close')}
      hitSlop={layout.hitSlop}
      onPress={onClose}
      style={styles.close}
    >
      <Image source={images.icon_close_black} style={styles.icon} />
    </Pressable>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.goods}>
      <CachedImage source={goods.imageSource} style={styles.picture} />
      <View style={styles.names}>
        <Text numberOfLines={1} style={[styles.name, font.baseB28]}>
          {goods.brand}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {goods.name}
        </Text>
      </View>
    </View>
  </View>
);

/**
 * Draws one row for each option, as a radio button. Where `showOptionColor` is set, the colour
 * icon takes the place of the check box, and the background is then the only visible sign of the
 * selected row.
 */
const OptionItem = ({
  subject: { goods, optionList, showOptionColor },
  completedOptions,
  selectedOptionIndex,
  isQuestionReview,
  onClickOption,
}: Omit<ReviewOptionProps, 'ref'>) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
    {optionList.map((option) => {
      // Identifies the option throughout: as the row's key, in both comparisons below and in the
      // reported choice. It must be unique within the list.
      const { chasu } = option;
      // Only this disables a row. An option with `useYn` 'D' gets a text after its name but can
      // still be pressed.
      const completed = completedOptions.includes(chasu);
      // A row can be both selected and completed; the completed background comes later in the
      // style list and wins.
      const selected = chasu === selectedOptionIndex;
      return (
        <Pressable
          key={chasu}
          role="radio"
          aria-checked={selected}
          disabled={completed}
          style={[styles.row, selected && styles.selected, completed && styles.completed]}
          onPress={() => onClickOption(chasu)}
        >
          {showOptionColor ? (
            <CosmeticOptionColorIcon
              shopId={goods.shopId}
              goodsNo={goods.goodsNo}
              option={option}
              size={30}
            />
          ) : (
            <CheckBox selected={selected} />
          )}
          <Text numberOfLines={1} style={[styles.name, layout.flex, completed && c.gray6]}>
            {option.colorNm + (option.useYn === 'D' ? t('EOL2') : '')}
          </Text>
          {completed && (
            <Text style={[font.baseR26, c.purple]}>
              {t(isQuestionReview ? 'questionReview/reviewComplete' : 'rozozaReview/reviewComplete')}
            </Text>
          )}
        </Pressable>
      );
    })}
  </ScrollView>
);

/**
 * Rows have a fixed height of 58 units, which fits their single line of text. The list ends with
 * more space on iPhones that `isIPhoneX` reports.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: unit2x(19),
    paddingBottom: unit2x(20),
    borderBottomWidth: 1,
    borderBottomColor: color.gray_50,
  },
  close: { alignSelf: 'flex-end', marginVertical: unit2x(16) },
  icon: { width: unit2x(24), height: unit2x(24) },
  title: { ...font.baseB36, color: color.black3, textAlign: 'center' },
  goods: { flexDirection: 'row', alignItems: 'center', gap: unit2x(20), marginTop: unit2x(20) },
  picture: { width: unit2x(80), height: unit2x(80), borderRadius: unit2x(5) },
  names: { width: unit2x(190) },
  name: { ...font.baseR28, ...line2x(20), color: color.black3 },
  list: { paddingBottom: unit2x(isIPhoneX() ? 20 : 5) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(15),
    height: unit2x(58),
    paddingHorizontal: unit2x(18),
  },
  selected: { backgroundColor: '#fff4ff' },
  completed: { backgroundColor: '#fcfcfc' },
});
