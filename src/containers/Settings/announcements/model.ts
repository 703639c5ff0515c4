import type { AnnouncementRow } from '@/api/endpoints/notices';
import { settings } from '@/config/settings';
import { uniqueBy } from '@/store/utils/lists';

/** Those below are pages of the web site. */
export const FIRST_WITH_BODY = 250;
const LAST_IN_PLAIN_TEXT = 147;

/** The number can come from a push message, and goes into an address. */
export const isAnnouncementNumber = (idx: unknown): idx is number | string => /^\d+$/.test(String(idx));

/** Ends in the access token, as the site wants it: hand it to nothing but the page's frame. */
export const legacyAddress = (language: string, idx: number | string, token: string) =>
  `${settings.WEBAPP_URL}/announcement/${[language, idx, token].map(encodeURIComponent).join('/')}`;

const changeNewlineTagToBrTag = (html: string) => html.replaceAll('\n', '<br/>');
const refineHtml = (html: string) => html.replaceAll('height:100%; ', '');

export const formatHTML = ({ C02 = '', C04 }: Pick<AnnouncementRow, 'C02' | 'C04'>) =>
  refineHtml(C04 <= LAST_IN_PLAIN_TEXT ? changeNewlineTagToBrTag(C02) : C02);

export const checkDuplication = (rows: AnnouncementRow[]) => uniqueBy(rows, ({ C04 }) => C04);
