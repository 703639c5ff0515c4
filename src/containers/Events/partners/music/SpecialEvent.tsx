/*
 * Sets up the music partner's event page: a descriptor for the shared PartnerPage, and a body that
 * connects the coupon's state to the buttons of the sections. The sections only report presses;
 * here it is decided whether one opens the sheet, copies the code, follows a link or raises an
 * alert. Link and copy presses are logged before they are carried out.
 */
import { useState } from 'react';
import { logEvent } from '@/api/logging/analytics';
import { IsIOS } from '@/config/environment';
import { copyText } from '@/shared/copyText';
import { openOutside } from '@/shared/openOutside';
import { oneButtonAlert } from '@/store/utils/alerts';
import { PartnerPage, type PartnerEvent, type PartnerProps } from '../PartnerPage';
import { WideImage } from '../parts';
import { EventApplySection, EventIntroSection, InputIdModal, TopBlock } from './sections';
import { words, type MusicSettings } from './settings';

const tell = (title: string, message = '', onPress?: () => void) =>
  oneButtonAlert(title, message, words.confirm, onPress);

const logButton = (name: string) =>
  logEvent('click_event_detail', { event_id: 1000, event_name: '지니뮤직이벤트', button_name: name });

function handleClickDeepLinkButton(link: string, buttonName: string) {
  logButton(buttonName);
  void openOutside(link);
}

function onCopyCouponAndShowToast(code: string) {
  logButton('genie_coupon');
  void copyText(code, words.copied);
}

/** Why there is no code to copy. */
function onEndedEventAlert(isSoldOut: boolean) {
  // Sold out is tested first, since a reminder to leave an ID would be pointless then. The other
  // two branches say the same words; iOS gets them joined in the title, other platforms as title
  // and message.
  if (isSoldOut) tell(words.ended);
  else if (IsIOS) tell(`${words.reminderTitle}\n${words.reminder}`);
  else tell(words.reminderTitle, words.reminder);
}

function Body({
  settings: { data },
  coupon: { isSoldOut, alreadyReceivedCoupon, openSheet },
}: PartnerProps<MusicSettings>) {
  // What lies below would only be pushed down when the top arrives.
  const [hasTop, setHasTop] = useState(false);

  // Stock isn't looked at here: the sheet itself turns into the sold-out text if there is none
  // left.
  const handleClickInputId = () => (alreadyReceivedCoupon ? tell(words.alreadyCompleted) : openSheet());

  // A code in hand wins over sold out, so it can still be copied after the event has ended for
  // others.
  const handleClickCopyCoupon = () =>
    alreadyReceivedCoupon ? onCopyCouponAndShowToast(alreadyReceivedCoupon) : onEndedEventAlert(isSoldOut);

  const openDeepLink = (link: string, buttonName: string) => handleClickDeepLinkButton(link, buttonName);

  return (
    <>
      <TopBlock data={data} onLoadEnd={() => setHasTop(true)} />
      {hasTop && (
        <>
          <EventApplySection
            data={data}
            isSoldOut={isSoldOut}
            onClickApplyEvent={handleClickInputId}
            onClickCopyCoupon={handleClickCopyCoupon}
            onClickDeepLinkBtn={openDeepLink}
          />
          <EventIntroSection data={data} onClickDeepLinkBtn={openDeepLink} />
          {data.noticeImages.map((name) => (
            <WideImage key={name} name={name} />
          ))}
        </>
      )}
    </>
  );
}

const musicEvent: PartnerEvent<MusicSettings> = {
  file: '/settings/genieEvent.json',
  // The file holds a list, of which only the first entry is used.
  read: (list: MusicSettings[]) => list[0],
  announcesSoldOut: true,
  // The sheet is closed by the alert's button, not before it, so the message appears over the open
  // sheet.
  onIssued: (closeSheet) => tell(words.completed, '', closeSheet),
  Body,
  Sheet: InputIdModal,
};

export default function SpecialEvent() {
  return <PartnerPage event={musicEvent} />;
}
