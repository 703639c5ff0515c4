import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { HomeButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import { CommonCustomPopUp } from '@/components/Popup';
import type { ScreenProps } from '@/components/screens';
import { EventRows, type EventRowsHandle } from '@/entities/mission/page/EventRows';
import { EmptyEvent } from '@/entities/mission/page/pieces';
import { t } from '@/store/texts';
import { font } from '@/theme';
import { DailyGoodsEventItems } from './boards';
import { addPopupTextInfo, isFull } from './model';
import { DailyGoodsCompletedPopup, DailyGoodsListPopup } from './popups';
import { useDailyGoods } from './useDailyGoods';

const buttons = [<HomeButton key="home" />];
const withoutAddPopup = { addPouch: false };

export default function DailyGoodsEvent({ route }: ScreenProps<'DailyGoodsEvent'>) {
  const navigation = useNavigation();
  const { isOpen, meta, hasFailed, retry, picks, isDone, popup, setPopup, handleApplyEvent } =
    useDailyGoods();
  const rows = useRef<EventRowsHandle>(null);
  useEffect(() => navigation.addListener('blur', () => navigation.setParams(withoutAddPopup)), [navigation]);

  if (!meta) {
    return (
      <Page title={t('event')} buttons={buttons}>
        {isOpen ? <EmptyEvent /> : <Waiting error={hasFailed} onRetry={retry} />}
      </Page>
    );
  }

  const { title, subTitle } = addPopupTextInfo(picks);
  const closePopup = () => setPopup(undefined);
  const confirmAdded = () => {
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
            onApplyEvent={handleApplyEvent}
            onClickShowApplyList={() => setPopup('list')}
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
      {popup === 'list' && (
        <DailyGoodsListPopup
          selectedPouchGoods={picks}
          applyStatus={isDone}
          onClickCloseButton={closePopup}
        />
      )}
      {popup === 'notFull' && (
        <DailyGoodsCompletedPopup popupInfo={meta.beforeCompletedPopup} onClickCloseButton={closePopup} />
      )}
      {popup === 'applied' && (
        <DailyGoodsCompletedPopup
          popupInfo={meta.applyCompletedPopup}
          isFinished
          onClickCloseButton={closePopup}
        />
      )}
    </Page>
  );
}
