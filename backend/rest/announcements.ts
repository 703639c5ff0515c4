/*
 * Serves the announcements twice: as rows for the app's list and as a web page for a single one.
 * Both read world.announcements and show the day in the same form, but only the rows add the
 * feature picture to the body.
 */
import { Hono } from 'hono';
import { notices } from '../../src/api/endpoints/notices';
import { folders } from '../../src/store/urls/folders';
import { contentAddress } from '../addresses';
import { answer } from '../answer';
import { findPersonByToken } from '../caller';
import { pageOf } from '../paging';
import { webPage } from '../web/page';
import { stamp, world } from '../world';
import type { Announcement } from '../world/announcements';

export const announcementRoutes = new Hono();

const dayOf = (time: number) => stamp(time).slice(0, 10).replaceAll('-', '.');

/** Editors write the size of the file, which is wider than a phone. */
const pictureOf = (featureId: number) =>
  `<img src="${contentAddress(folders.homeBanner, `${featureId}.jpg`)}" width="990" height="540" alt="">`;

const toRow = ({ id, title, subtitle, body, at, featureId }: Announcement) => ({
  C00: title,
  C01: subtitle,
  C02: featureId ? body + pictureOf(featureId) : body,
  C03: dayOf(at),
  C04: id,
});

// With a targetIndex the answer is that one row, without pinning or paging; an unknown id gives an
// empty list.
answer(announcementRoutes, notices.loadAnnouncelist, ({ page, size, targetIndex }) => {
  if (targetIndex)
    return { result: true, response: world.announcements.where('id', Number(targetIndex)).map(toRow) };
  // The repeated row follows the first 40, or ends a shorter list, so this list is one longer than
  // the table and an id can occur twice. Paging comes after, so the repeat takes up a place on its
  // page.
  const all = world.announcements.all();
  // The newest is pinned on top, and stands in its old place too.
  const listed = [...all.slice(0, 40), ...all.slice(0, 1), ...all.slice(40)];
  return { result: true, response: pageOf(listed, page, size).map(toRow) };
});

announcementRoutes.get('/web/announcement/:language/:id/:token', (c) => {
  // The token is checked first, and a missing person and a missing announcement end in the same
  // 404 page.
  const found = findPersonByToken(c.req.param('token')) && world.announcements.get(Number(c.req.param('id')));
  if (!found) return c.html(webPage('공지사항', '<h1>공지를 찾지 못했어요</h1>'), 404);
  // Stringified here and once more in the script, so that sendToApp receives JSON text and not an
  // object.
  const seen = JSON.stringify({ type: 1, data: { event: 'show_announce_detail', params: { no: found.id } } });
  return c.html(
    webPage(
      found.title,
      `<h1>${found.title}</h1><small>${dayOf(found.at)}</small>
      <div style="margin-top: 20px; white-space: pre-line">${found.body.replaceAll('>\n', '>')}</div>
      <script>sendToApp(${JSON.stringify(seen)})</script>`,
    ),
  );
});
