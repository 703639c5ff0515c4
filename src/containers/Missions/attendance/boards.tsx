/*
 * Turns the rows of an attendance page's settings into views: a top board with the stamp button, a
 * grid of stamps, an alarm button and dated pictures. `OnBoardingDailyEventItem` is the way in and
 * picks the view by the row's `type`. The number of stamps and the right to add one come from the
 * caller; the only thing remembered here is whether the alarm has been asked for.
 */
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { Grid } from '@/components/Layout';
import { CachedImage } from '@/components/Pictures';
import { isStaging } from '@/config/environment';
import {
  Backdrop,
  BoardPicture,
  LinkedImage,
  PictureButton,
  placed,
  StackedSlides,
} from '@/entities/mission/page/pieces';
import type { EventShare } from '@/entities/mission/settings/common';
import { ymdDate } from '@/store/dates';
import { useDebouncedPress } from '@/store/hooks/useDebouncedPress';
import { t } from '@/store/texts';
import { layout, unit2x } from '@/theme';
import { TopBoardControls } from '../TopBoardControls';
import { registerAlarm } from './registerAlarm';
import { showsOn } from './rules';
import type { AlarmInfo, AttendanceRow, AttendanceTopBoard, LoopBackground, StampBoard } from './settings';

/**
 * Two layers that turn at intervals of their own: stacked backgrounds, and a carousel above them.
 * The carousel spans 360, while `width` applies to the single picture on each of its pages.
 */
const TurningBackground = ({ loop, top, left, width, height, ...slides }: LoopBackground) => (
  <>
    <StackedSlides
      uris={slides.uriList}
      height={slides.backgroundImageHeight}
      interval={slides.playIntervalTime}
      loop={loop}
    />
    <Carousel
      data={slides.sliderImages}
      loop={loop}
      autoplayInterval={slides.sliderImagePlayIntervalTime}
      width={unit2x(360)}
      height={unit2x(height)}
      style={placed({ top, left })}
      renderItem={({ item }) => (
        <View style={layout.center}>
          <CachedImage
            source={{ uri: item, cache: 'web' }}
            style={{ width: unit2x(width), height: unit2x(height) }}
          />
        </View>
      )}
    />
  </>
);

interface TopBoardProps {
  data: AttendanceTopBoard;
  shareInfo: EventShare;
  eventDays: number;
  isAvailableEvent: boolean;
  onClickAttendanceButton: () => void;
}

function OnBoardingDailyEventTopBoard({
  data,
  shareInfo,
  eventDays,
  isAvailableEvent,
  onClickAttendanceButton,
}: TopBoardProps) {
  // Once the two pictures are taken out, `box` holds the place and size that `placed` needs.
  const { before, completed, ...box } = data.event.params;
  // With a limit of 7, six stamps still allow a press and seven do not. Without a limit it counts
  // as 0, and the button stays off. The completed picture also stands for an event that is not
  // available.
  const canStamp = isAvailableEvent && eventDays < (data.eventLimitDays ?? 0);
  const stamp = useDebouncedPress(onClickAttendanceButton);
  return (
    <View>
      {data.loopBackground ? (
        <TurningBackground {...data.loopBackground} />
      ) : (
        <Backdrop uri={data.uri} height={data.backgroundImageHeight || 500} />
      )}
      <TopBoardControls data={data} share={shareInfo} link="onboardingEventPage" />
      <PictureButton
        uri={(canStamp ? before : completed).uri}
        label={t('attendance/stamp')}
        disabled={!canStamp}
        onPress={() => stamp()}
        style={placed(box)}
      />
    </View>
  );
}

/**
 * The label tells the number of stamps, since the single pictures have no labels.
 */
function OnBoardingDailyEventBoard({ data, eventDays }: { data: StampBoard; eventDays: number }) {
  const size = { width: unit2x(data.width), height: unit2x(data.height) };
  // Days count from 1. With 3 stamps, day 3 gives the completed address followed by "3.webp", and
  // day 4 the other address followed by "4.webp".
  const stampOf = (day: number) =>
    `${day <= eventDays ? data.completedProductUri : data.beforeProductUri}${day}.webp`;
  return (
    <View role="img" aria-label={t('attendance/stamps', eventDays)}>
      <BoardPicture uri={data.uri} />
      <Grid
        items={Array.from({ length: data.productsCount }, (_, index) => index + 1)}
        lineLimit={data.gridNum}
        containerStyle={[
          placed({ top: data.top, left: data.left, width: 360 }),
          { paddingLeft: unit2x(data.paddingLeft), paddingRight: unit2x(data.paddingRight) },
        ]}
        lineStyle={styles.line}
        renderItem={(day) => <CachedImage source={{ uri: stampOf(day), cache: 'web' }} style={size} />}
      />
    </View>
  );
}

function OnBoardingDailyAlarm({ uri, info }: { uri: string; info: AlarmInfo }) {
  // A ref changes at once and without a render, so a second press during the request already finds
  // it true.
  const isAsked = useRef(false);
  const register = useDebouncedPress(async () => {
    if (isAsked.current) return;
    isAsked.current = true;
    // The answer replaces the mark set before the wait: a refusal allows another try, and a
    // success keeps later presses from asking again while this row stays mounted.
    isAsked.current = await registerAlarm(info);
  });
  return (
    <Pressable role="button" aria-label={t('attendance/alarm')} onPress={register}>
      <BoardPicture uri={uri} />
    </Pressable>
  );
}

/**
 * On staging the dates are not looked at. Elsewhere today has to lie strictly between both dates,
 * or there must be no dates. `showsOn` compares strings, so `ymdDate()` and the settings need the
 * same "YYYYMMDD" form.
 */
const OnBoardingDailyImage = ({ data }: { data: Extract<AttendanceRow, { type: 'Image' }>['params'] }) =>
  (isStaging() || showsOn(ymdDate(), data)) && <LinkedImage {...data} />;

export function OnBoardingDailyEventItem({
  data,
  ...props
}: Omit<TopBoardProps, 'data'> & { data: AttendanceRow }) {
  switch (data.type) {
    case 'EventTopBoard':
      return <OnBoardingDailyEventTopBoard data={data.params} {...props} />;
    case 'EventBoard':
      return <OnBoardingDailyEventBoard data={data.params} eventDays={props.eventDays} />;
    case 'AlarmButton':
      return <OnBoardingDailyAlarm {...data.params} />;
    case 'Image':
      return <OnBoardingDailyImage data={data.params} />;
    // The four known types are dealt with above; a row with another type at run time draws
    // nothing, and the rest of the page stays.
    default:
      return null;
  }
}

const styles = StyleSheet.create({ line: { justifyContent: 'space-between', marginBottom: unit2x(20) } });
