/*
 * Lays out the pouch event page from the rows in its settings and puts the popups over it.
 * useDailyGoods supplies the picks, the done state and the popup flags, and presses in the rows
 * and popups go back to its handlers. The popup for a newly added pick is the exception: it hangs
 * on the addPouch route param.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { HomeButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import type { ScreenProps } from '@/components/screens';
import { dailyGoodsEvent } from '@/entities/mission/dailyEvents';
import { EventRows, type EventRowsHandle } from '@/entities/mission/page/EventRows';
import { EmptyEvent } from '@/entities/mission/page/pieces';
import { t } from '@/store/texts';
import { font } from '@/theme';
import { DailyGoodsEventItems } from './boards';
import { addPopupTextInfo, appliedGoods, isFull } from './model';
import { DailyGoodsCompletedPopup, DailyGoodsListPopup } from './popups';
import { useDailyGoods } from './useDailyGoods';

const buttons = [<HomeButton key="home" />];
/**
 * setParams merges, so this turns off the one flag and keeps the other params.
 */
const withoutAddPopup = { addPouch: false };

export default function DailyGoodsEvent({ route }: ScreenProps<'DailyGoodsEvent'>) {
  const navigation = useNavigation();
  const { isOpen, dailyGoodsEventMeta: meta, hasFailed, retry, picks, isDone, ...event } = useDailyGoods();
  const rows = useRef<EventRowsHandle>(null);
  // Clears the flag on leaving, or the popup would still be there on return. addListener returns
  // its own unsubscribe function, which the effect uses as cleanup.
  useEffect(() => navigation.addListener('blur', () => navigation.setParams(withoutAddPopup)), [navigation]);

  // Without settings there are two cases: an open event shows as empty, while one still loading,
  // failed or closed shows the waiting view.
  if (!meta) {
    return (
      <Page title={t('event')} buttons={buttons}>
        {isOpen ? <EmptyEvent /> : <Waiting error={hasFailed} onRetry={retry} />}
      </Page>
    );
  }

  // These are text keys, handed to the popup untranslated, as is its 'confirm'.
  const { title, subTitle } = addPopupTextInfo(picks);
  const { show, isFinished } = event.showCompletedPopup;
  const confirmAdded = () => {
    // A full pouch scrolls on to the apply board, any other back to the pouch board; a missing
    // index falls back to row 0.
    rows.current?.scrollToRow((isFull(picks) ? meta.applyBoardIndex : meta.pouchBoardIndex) ?? 0);
    navigation.setParams(withoutAddPopup);
  };

  return (
    <Page title={t('event')} buttons={buttons}>
      <EventRows
        ref={rows}
        rows={meta.contents}
        renderRow={(data) => (
          <DailyGoodsEventItems
            data={data}
            defaultPouchGoods={meta.pouchGoods}
            selectedPouchGoods={picks}
            isDone={isDone}
            onApplyEvent={event.handleApplyEvent}
            onClickShowApplyList={event.handleClickShowApplyList}
          />
        )}
      />
      {route.params?.addPouch && (
        <CommonCustomPopUp
          mainTitle={title}
          mainTitleStyle={font.baseB32}
          subTitle={subTitle}
          colorButtonText="confirm"
          onClickColorButton={confirmAdded}
        />
      )}
      {event.showListPopup && (
        <DailyGoodsListPopup
          goods={appliedGoods(dailyGoodsEvent.getSlectedGoods(), meta.pouchGoods, picks)}
          applyStatus={isDone}
          onClickCloseButton={event.handleClickCloseApplyList}
        />
      )}
      {show && (
        <DailyGoodsCompletedPopup
          popupInfo={isFinished ? meta.applyCompletedPopup : meta.beforeCompletedPopup}
          isFinished={isFinished}
          onClickCloseButton={event.handleClickCloseCompletePopup}
        />
      )}
    </Page>
  );
}
