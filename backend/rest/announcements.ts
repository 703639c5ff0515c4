import { Hono } from 'hono';
import { notices } from '../../src/api/endpoints/notices';
import { answer } from '../answer';
import { findPersonByToken } from '../caller';
import { pageOf } from '../paging';
import { webPage } from '../web/page';
import { stamp, world } from '../world';
import type { Announcement } from '../world/announcements';

export const announcementRoutes = new Hono();

const dayOf = (time: number) => stamp(time).slice(0, 10).replaceAll('-', '.');

const toRow = ({ id, title, subtitle, body, at }: Announcement) => ({
  C00: title,
  C01: subtitle,
  C02: body,
  C03: dayOf(at),
  C04: id,
});

answer(announcementRoutes, notices.loadAnnouncelist, ({ page, size, targetIndex }) => {
  if (targetIndex)
    return { result: true, response: world.announcements.where('id', Number(targetIndex)).map(toRow) };
  const all = world.announcements.all();
  // The newest is pinned on top, and stands in its old place too.
  const listed = [...all.slice(0, 40), ...all.slice(0, 1), ...all.slice(40)];
  return { result: true, response: pageOf(listed, page, size).map(toRow) };
});

const page = '/web/announcement/:language/:id';

announcementRoutes.get(page, (c) => c.html(webPage('공지사항', '<h1>앱에서 볼 수 있어요</h1>')));
announcementRoutes.post(page, async (c) => {
  const { token = '' } = await c.req.parseBody<{ token?: string }>();
  const found = findPersonByToken(token) && world.announcements.get(Number(c.req.param('id')));
  if (!found) return c.html(webPage('공지사항', '<h1>공지를 찾지 못했어요</h1>'), 404);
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
