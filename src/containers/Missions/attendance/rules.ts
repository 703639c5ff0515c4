import { formatText } from '@/store/texts';
import type { AttendancePopup, DatedPicture } from './settings';

/** What the popup says and shows for so many stamps. */
export const popupOf = (popup: AttendancePopup, days: number) => ({
  imageUri: popup.prizeDays.includes(days)
    ? `${popup.prizePopupImageUri}${days}.webp`
    : popup.defaultPopupImageUri,
  mainTitle: popup.customMainTitle?.[days] ?? formatText(popup.mainTitle, days),
  subTitle: popup.prizeNewSubTitle?.[days] ?? popup.defaultSubTitle,
  prize: popup.prizeButtonInfo?.[days],
});

/** A dated picture shows between its two days, and on neither of them. */
export const showsOn = (today: string, { startDate, endDate }: DatedPicture) =>
  startDate && endDate ? startDate < today && today < endDate : !startDate && !endDate;

export const hasLink = (link: unknown) => Object.keys(link ?? '').length > 0;
