/*
 * Draws the bar fixed to the bottom of the page, with the heart and the buttons for writing a
 * review and buying, along with the sheet in which the kind of review is chosen. A cosmetic on
 * sale gets a review button and a buy button; any other gets one wide review button whose text
 * depends on the reviews still open. The liking and buying states come from the page, and only the
 * hiding of the bar during the choice is kept here.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ActivitySpinner } from '@/components/Loading';
import { RichText } from '@/components/RichText';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { OptionHeart } from '@/entities/cosmetic/options/OptionHeart';
import { REP_OPTION } from '@/store/constants/cosmetics';
import { t } from '@/store/texts';
import { bottomSpace, c, color, font, unit2x } from '@/theme';
import { reviewCompletion } from '../model/options';
import { ReviewChooser } from '../sheets/ReviewChooser';
import type { Detail } from './useNewCosmetics';

interface BottomButtonProps {
  detail: Detail;
  currentOptionId: number;
  /**
   * Tells of `currentOptionId` alone; the heart uses it only while a single option is chosen.
   */
  isLikeOption: boolean;
  /** Some option is liked. */
  hasLikeOption: boolean;
  onClickLog: () => void;
  onClickLikeOption: () => void;
  /** The shop is being asked. */
  isBuying: boolean;
  onClickBuyCosmetics: () => void;
}

/** By how many kinds of review the person can still write. */
const invitations = ['completed', 'minPoint', 'maxPoint'];

export function CosmeticsBottomButton({ detail, currentOptionId, ...bar }: BottomButtonProps) {
  const chooser = useRef<SheetHandle>(null);
  const [isChoosing, setChoosing] = useState(false);
  const done = reviewCompletion(currentOptionId, detail.options, detail.reviewMeta);
  // Counts from 0 to 2 and serves as the index into `invitations`. With question reviews offered
  // and not completed, and media reviews completed, it is 1 and picks `minPoint`; with both open
  // it is 2 and picks `maxPoint`. A cosmetic without question reviews cannot get past 1. A third
  // kind would need a fourth text.
  const kindsLeft = [
    detail.cosmeticOptionStates.isQuestionReview && !done.isAllCompletedQuestionReview,
    !done.isAllCompletedMediaReview,
  ].filter(Boolean).length;
  // Both review buttons come through here, so the press is logged whichever layout is shown. The
  // bar is hidden as the sheet opens and returns only with the sheet's `onClosed`; choosing a
  // review just closes the sheet and relies on that same callback.
  function openChooser() {
    bar.onClickLog();
    setChoosing(true);
    chooser.current?.open();
  }

  // The option is the heart's key, so changing options mounts a new heart and no inner state of
  // the former one carries over. For the whole cosmetic it is on as soon as some option is liked.
  return (
    <>
      <View role="toolbar" style={[styles.bar, isChoosing && styles.hidden]}>
        <OptionHeart
          key={currentOptionId}
          isOn={currentOptionId === REP_OPTION ? bar.hasLikeOption : bar.isLikeOption}
          onPress={bar.onClickLikeOption}
          style={styles.heart}
        />
        {detail.cosmeticOptionStates.isOnSale ? (
          <>
            <Pressable role="button" onPress={openChooser} style={styles.button}>
              <Text style={[font.baseB30, c.primary_pink]}>{t('writeReview')}</Text>
            </Pressable>
            <Pressable
              role="button"
              aria-busy={bar.isBuying}
              onPress={bar.onClickBuyCosmetics}
              style={[styles.button, styles.buy]}
            >
              {bar.isBuying ? (
                <ActivitySpinner color={color.white} />
              ) : (
                <Text style={[font.baseB30, c.white]}>{t('productDetail/buy')}</Text>
              )}
            </Pressable>
          </>
        ) : (
          <Pressable role="button" onPress={openChooser} style={[styles.button, styles.wide]}>
            <RichText
              style={[font.baseB30, c.gray_850]}
              text={t(`reviewWriteButton/${invitations[kindsLeft]}/text`)}
            />
          </Pressable>
        )}
      </View>
      <CustomModalize ref={chooser} aria-label={t('writeReview')} onClosed={() => setChoosing(false)}>
        <ReviewChooser detail={detail} option={currentOptionId} onChosen={() => chooser.current?.close()} />
      </CustomModalize>
    </>
  );
}

/**
 * The bar floats over the list, so `DetailList` pads its end by the same `unit2x(64) +
 * bottomSpace`; the two must change together. While hidden, the bar stays mounted but takes no
 * touches. The wide button takes about the room of the two it replaces: 130 + 8 + 130 = 268.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit2x(8),
    height: unit2x(64) + bottomSpace,
    paddingBottom: bottomSpace,
    paddingHorizontal: unit2x(15),
    borderTopWidth: 1,
    borderTopColor: color.gray_50,
    backgroundColor: color.white,
  },
  hidden: { opacity: 0, pointerEvents: 'none' },
  heart: { marginLeft: unit2x(10), marginRight: 'auto' },
  button: {
    width: unit2x(130),
    height: unit2x(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: unit2x(8),
    backgroundColor: '#ffefff',
  },
  buy: { backgroundColor: color.primary_pink },
  wide: { width: unit2x(269) },
});
