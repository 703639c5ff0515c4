/*
 * Turns each row of the event's settings into its view. DailyGoodsEventItems switches on the row's
 * type; the pouch and apply boards also receive the picks, the done state and the handlers, while
 * the others live on their own info. Boards open other pages themselves but leave applying and the
 * list popup to the caller's handlers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Grid } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { CosmeticsVerticalSmall } from '@/entities/cosmetic/CosmeticsVerticalSmall';
import { Pill } from '@/entities/mission/CardModal';
import { useEventState } from '@/entities/mission/changes';
import { dailyCheckEvent } from '@/entities/mission/dailyEvents';
import {
  Backdrop,
  BoardPicture,
  LinkedImage,
  PictureButton,
  placed,
  StackedSlides,
} from '@/entities/mission/page/pieces';
import { toClock, useRemainTime } from '@/entities/mission/page/useRemainTime';
import type { Picks } from '@/entities/mission/pouch/picks';
import type { PouchBoards, PouchGoods, PouchRow } from '@/entities/mission/settings/pouch';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import navigation from '@/store/navigation';
import { getEventEndTime } from '@/store/session/newUser';
import { t } from '@/store/texts';
import { emptyFunc } from '@/store/utils/navigation';
import { color, font, unit2x } from '@/theme';
import { convertCosmeticInfo } from './model';

interface BoardProps {
  defaultPouchGoods: PouchGoods;
  selectedPouchGoods: Picks;
  isDone: boolean;
  onApplyEvent: () => void;
  onClickShowApplyList: () => void;
}

/**
 * Ties a board's info to the row type it is drawn for, so the switch below fails to compile if a
 * row is handed to a board with a different shape.
 */
type Of<Type extends keyof PouchBoards> = { info: PouchBoards[Type] };

/**
 * The images entry is taken out on its own because it carries the slides' list and placement,
 * while the rest describes the backdrop and the playback.
 */
const DailyGoodsEventTopBoard = ({ info: { images, ...info } }: Of<'MainTopBoard'>) => (
  <View>
    <Backdrop uri={info.backgroundImageUri} height={info.backgroundImageHeight} />
    <StackedSlides
      uris={images.uriList}
      height={images.height}
      interval={info.playIntervalTime}
      loop={info.loop}
      style={[styles.slides, { bottom: images.bottom, left: images.left }]}
    />
  </View>
);

/**
 * The const assertions keep each tone a literal type; a plain object would widen it to string.
 */
const itemButtonInfo = (isEmpty: boolean) =>
  isEmpty ? ({ tone: 'pink', text: t('pick') } as const) : ({ tone: 'dark', text: t('change') } as const);

/**
 * Draws a grid with one cell for each configured category. A cell shows the pick made for its
 * category, or the configured picture when there is none, with a button below that opens the
 * candidates.
 */
function DailyGoodsEventPouchBoard({
  info,
  selectedPouchGoods,
  defaultPouchGoods,
  isDone,
}: Of<'PouchBoard'> & BoardProps) {
  const { top, left, paddingLeft, paddingRight, gridNum } = info.containerStyle;
  const { pouchGoods: cells, imageStyle } = info.pouchGoodsInfos;
  // Picked and empty cells share this height, which keeps the buttons of a line level.
  const [width, height] = [unit2x(imageStyle.width), unit2x(imageStyle.height)];
  // One debounced opener serves the whole board and takes the category as an argument, because
  // drawCell runs once per cell and can't call hooks. The complete goods map goes along, since the
  // next page looks its category up there.
  const open = useDebouncedPress((cateId: number) =>
    navigation.push('SubDailyGoodsEvent', { cateId, pouchGoods: defaultPouchGoods }),
  );

  function drawCell({ cateId, imageUri }: (typeof cells)[number]) {
    // Picks are keyed by category id, so a missing entry means nothing is chosen yet and the
    // button reads "pick" instead of "change".
    const pick = selectedPouchGoods[cateId];
    return (
      <>
        {pick ? (
          <CosmeticsVerticalSmall
            cosmetics={convertCosmeticInfo(pick)}
            onClick={emptyFunc}
            customContainerStyle={{ height }}
          />
        ) : (
          <CachedImage source={{ uri: imageUri }} style={{ width, height }} />
        )}
        <Pill
          {...itemButtonInfo(!pick)}
          onPress={() => open(cateId)}
          style={[styles.cellButton, { width, marginTop: unit2x(imageStyle.marginTop) }]}
          textStyle={font.baseB28}
        />
      </>
    );
  }

  // The completed picture comes last so that it lies over the cells. At left 15 and 330 wide it
  // leaves 15 on the right as well, which centres it in the 360 of the grid.
  return (
    <View style={styles.board}>
      <BoardPicture uri={info.backgroundImageUri} />
      <Grid
        items={cells}
        lineLimit={gridNum}
        keyExtractor={({ cateId }) => cateId}
        renderItem={drawCell}
        lineStyle={styles.cells}
        containerStyle={[
          placed({ top, left, width: 360 }),
          { paddingLeft: unit2x(paddingLeft), paddingRight: unit2x(paddingRight) },
        ]}
      />
      {isDone && (
        <CachedImage
          source={{ uri: info.completedBackgroundUri }}
          style={placed({ top: 100, left: 15, width: 330, height: 251 })}
        />
      )}
    </View>
  );
}

/**
 * Once applied, the apply button changes its picture and is disabled, while the list button keeps
 * working. An incomplete pouch does not disable it: the handler checks for that and answers with a
 * popup.
 */
const DailyGoodsEventApplyBoard = ({
  info,
  isDone,
  onApplyEvent,
  onClickShowApplyList,
}: Of<'EventApplyBoard'> & BoardProps) => (
  <View style={styles.board}>
    <BoardPicture uri={info.backgroundImageUri} />
    <PictureButton
      uri={isDone ? info.afterApplyButtonImageUri : info.beforeApplyButtonImageUri}
      label={t('pouchEvent/apply')}
      disabled={isDone}
      onPress={onApplyEvent}
      style={placed(info.applyButtonStyle)}
    />
    <PictureButton
      uri={info.showListButtonImageUri}
      label={t('pouchEvent/showList')}
      onPress={onClickShowApplyList}
      style={placed(info.showButtonStyle)}
    />
  </View>
);

function DailyGoodsEventNoticeBoard({ info }: Of<'NoticeBoard'>) {
  // Recalculated every 1000 ms; the parts of the clock are spread in order into the arguments of
  // the text below.
  const clock = toClock(useRemainTime(getEventEndTime(), 1000));
  // The timer picture takes its place from info, but the width after the spread always sets it to
  // 360.
  return (
    <View>
      <BoardPicture uri={info.backgroundImageUri} />
      <CachedImage source={{ uri: info.timerImageUri }} style={placed({ ...info, width: 360 })} />
      <Text role="timer" style={styles.time}>
        {t('remain/event/time', ...clock)}
      </Text>
    </View>
  );
}

function DailyGoodsEventBanner({ info: { backgroundImageUri, buttonImage } }: Of<'Banner'>) {
  // Read through useEventState so that the banner can follow changes to the event. Both hooks come
  // before the early return to keep their order fixed.
  const hasAttendance = useEventState(() => dailyCheckEvent.openedEvent());
  const open = useDebouncedPress(() => navigation.push('OnBoardingEventPage'));
  if (!hasAttendance) return null;
  return (
    <View>
      <BoardPicture uri={backgroundImageUri} />
      <PictureButton
        uri={buttonImage.uri}
        label={t('pouchEvent/attendance')}
        onPress={open}
        style={placed(buttonImage)}
      />
    </View>
  );
}

/**
 * The rest of the props is everything but the row itself, so a new field in BoardProps reaches the
 * pouch and apply boards without a change here.
 */
export function DailyGoodsEventItems({ data, ...props }: BoardProps & { data: PouchRow }) {
  switch (data.type) {
    case 'MainTopBoard':
      return <DailyGoodsEventTopBoard info={data.info} />;
    case 'PouchBoard':
      return <DailyGoodsEventPouchBoard info={data.info} {...props} />;
    case 'EventApplyBoard':
      return <DailyGoodsEventApplyBoard info={data.info} {...props} />;
    case 'NoticeBoard':
      return <DailyGoodsEventNoticeBoard info={data.info} />;
    case 'Banner':
      return <DailyGoodsEventBanner info={data.info} />;
    case 'Image':
      return <LinkedImage {...data.info} />;
    // A row type that has no board here draws nothing, and the rows around it are unaffected.
    default:
      return null;
  }
}

/**
 * The slides ignore touches, so they don't block presses on what lies beneath them.
 */
const styles = StyleSheet.create({
  slides: { position: 'absolute', pointerEvents: 'none' },
  board: { minHeight: unit2x(200) },
  cells: { justifyContent: 'space-between' },
  cellButton: { height: unit2x(36), borderRadius: unit2x(5) },
  time: {
    ...font.baseB36,
    position: 'absolute',
    top: unit2x(95),
    left: unit2x(105),
    lineHeight: unit2x(26),
    color: color.black3,
  },
});
