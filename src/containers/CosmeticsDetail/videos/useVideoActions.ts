/*
 * Gives a video row its state and handlers for the helpful mark, the scrap and the full video.
 * Both marks go through shared switches: the scrap through the one for video likes, the helpful
 * mark through one made here. What follows a press, a toast or a log, waits for the switch to
 * report that it was taken.
 */
import { addUsefulGoodsVideo, delUsefulGoodsVideo } from '@/api/graphql/goods';
import type { GoodsKey } from '@/entities/cosmetic/options/rules';
import { videoLikes } from '@/entities/like/switches';
import { toastForPress, toastRefusal } from '@/shared/toasts';
import { countWith, createSwitch } from '@/store/hooks/switch';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { onClickFullVideoLog, onClickLikeVideoLog, onClickUsefulVideoLog, type Subject } from '../model/logs';
import type { GoodsVideoRow } from './useNewCosmeticsVideo';

type UsefulMark = GoodsKey & { memId: number; movId: number; option: number; isUseful: boolean };

/**
 * The option is part of the key, so marking a video helpful for option 2 leaves its row for option
 * 3 alone. Any truthy answer from the server counts as success.
 */
const usefulMarks = createSwitch<UsefulMark>({
  keyOf: ({ shopId, goodsNo, memId, movId, option }) => [shopId, goodsNo, memId, movId, option].join('_'),
  isOn: ({ isUseful }) => isUseful,
  send: async ({ shopId, goodsNo, memId, movId, option }, isOn) =>
    Boolean(
      await (isOn ? addUsefulGoodsVideo : delUsefulGoodsVideo)({ shopId, goodsNo, memId, movId, option }),
    ),
  refusal: toastRefusal,
});

/** What can be done with a row. A like is the video's, in all its rows; a helpful mark belongs to one option. */
export function useVideoActions(row: GoodsVideoRow, subject: Subject, place: string) {
  const { video } = row;
  const { memId, movId } = video;
  const { shopId, goodsNo } = subject.cosmetic;
  const like = { memId, movId, isLike: row.likeMe, record: row };
  // The option is the row's own, not the one chosen on the page, since a list of all options mixes
  // rows of several.
  const mark = { shopId, goodsNo, memId, movId, option: row.chasu, isUseful: row.usefulMe, record: row };
  const isHelpful = usefulMarks.use(mark);
  const openVideo = useDebouncedPress(() => {
    navigation.push('VideoDetail', { item: { memId, movId } });
    onClickFullVideoLog(subject, video);
  });

  return {
    isZZimed: videoLikes.use(like),
    isHelpful,
    helpfulCount: countWith(row.usefulCnt, row.usefulMe, isHelpful),
    // Wrapped so that the press event isn't passed on as an argument.
    onClickFullVideo: () => openVideo(),
    onClickZZim: () => {
      const toast = toastForPress();
      videoLikes.press(like, {
        // Only switching on is toasted and logged; taking a scrap back stays silent.
        onTaken(isOn) {
          if (!isOn) return;
          toast(t('toast/scrap'));
          onClickLikeVideoLog(subject, video, place);
        },
      });
    },
    onClickHelpfulIcon: () =>
      void usefulMarks.press(mark, {
        // As with the scrap, only switching on is logged.
        onTaken: (isOn) => isOn && onClickUsefulVideoLog(subject, video, place),
      }),
  };
}
