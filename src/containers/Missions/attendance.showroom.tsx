/*
 * Shows the attendance popup by itself, with fixed data in place of an event. A row sets the one
 * boolean, and the popup's callbacks clear it. The popup is mounted only while the boolean is
 * true, so its entry animation starts afresh at each opening.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { PressRow } from '@/components/PressRow';
import { Page } from '@/components/Shelf';
import { getProductImgUri } from '@/store/urls/content';
import { c, font, layout } from '@/theme';
import { OnBoardingDailyCompletePopup } from './attendance/OnBoardingDailyCompletePopup';
import type { AttendancePopup } from './attendance/settings';

export const title = '출석 완료 팝업';

/**
 * With no prize days and no texts by day, `popupOf` falls back to the default picture, title and
 * subtitle, and finds no prize.
 */
const popup: AttendancePopup = {
  prizeDays: [],
  prizePopupImageUri: '',
  defaultPopupImageUri: getProductImgUri(10, 10154),
  mainTitle: '출석 완료',
  defaultSubTitle: '내일도 만나요',
  defaultButtonText: '확인',
};

export function Content() {
  const [isShown, setShown] = useState(false);
  const close = () => setShown(false);
  return (
    <View style={layout.flex}>
      <Page>
        <PressRow text="OnBoardingDailyCompletePopup" onPress={() => setShown(true)} />
      </Page>
      {isShown && (
        <OnBoardingDailyCompletePopup
          eventId={0}
          eventDays={1}
          popup={popup}
          contentComponent={<Text style={[font.baseR26, c.gray_700]}>선물까지 이틀 남았어요</Text>}
          bottomButtonText="다음에 할게요"
          onClickTextButton={close}
          onClosePopup={close}
        />
      )}
    </View>
  );
}
