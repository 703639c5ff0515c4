/*
 * Turns one event into its page, in either of two forms: a list of blocks that the app lays out,
 * or a whole HTML page. Both take their pictures from the event's number and share the notices and
 * the words of thanks, so the two forms say the same. Nothing is written here; besides the event
 * itself, only the block form reads the world, for a video.
 */
import type { Promotion } from '.';
import { world } from '..';
import type { EventTemplateItem } from '../../../src/api/endpoints/events';
import { folders } from '../../../src/store/urls/folders';
import { contentAddress } from '../../addresses';
import { sends, webPage } from '../../web/page';

/**
 * Only the first line break becomes a space, which is enough for a title of two lines; a third
 * line would keep its break.
 */
export const titleOf = ({ title }: Promotion) => title.replace('\n', ' ');

/**
 * The top picture of an event 12 is `12_top.png`, so the files have to be named by the event's
 * number.
 */
const picture = ({ id }: Promotion, part: string) => contentAddress(folders.eventBoard, `${id}_${part}.png`);

export const notices = [
  '한 계정으로 한 번만 응모할 수 있어요.',
  '경품은 회원 정보에 있는 주소로 보내 드려요.',
  '경품은 사정에 따라 비슷한 제품으로 바뀔 수 있어요.',
];

/**
 * Spread both into the button block and into the message that the HTML page sends, so that
 * applying ends with the same words on either.
 */
const thanks = { title: '응모를 마쳤어요!', desc: '당첨되면 응모 현황에서 알려 드릴게요.' };

/** The button stays in sight while the event runs. */
function button(event: Promotion): Omit<EventTemplateItem, 'id'>[] {
  const contents = { uri: picture(event, 'button'), isFloating: true };
  // An action of its own comes before the status is looked at, so such a button leads to its link
  // whatever `stsCd` says.
  if (event.action) return [{ type: 'image', link: event.action[1], contents }];
  // Without an action, only a running event gets a button. For the other states the empty list
  // adds no block.
  return event.stsCd === 'A' ? [{ type: 'image', contents: { ...contents, isPopup: true, ...thanks } }] : [];
}

/**
 * The blocks stand in the order in which they are shown. They are numbered last, after the
 * optional ones have dropped out, so the ids run from 0 without gaps, but a block's id differs
 * between events: the first spacer is 1 on a bare event and 2 on one that has prizes.
 */
export function templateOf(event: Promotion): EventTemplateItem[] {
  const { prizes, code, hasVideo, paragraphs } = event;
  // Goes with the text block below: an event's own paragraphs come under the heading about taking
  // part, the common notices under the one about what to check. Change both together.
  const heading = paragraphs ? '이렇게 참여해요' : '꼭 확인해 주세요';
  return [
    { type: 'image', link: null, contents: { uri: picture(event, 'top') } },
    ...(prizes.length > 0 ? [{ type: 'image', contents: { uri: picture(event, 'prizes') } }] : []),
    ...(code ? [{ type: 'image', contents: { uri: picture(event, 'code'), copyText: code } }] : []),
    ...(hasVideo ? [{ type: 'video', contents: { uri: world.videos.all()[0]?.key } }] : []),
    { type: 'spacer', contents: { height: 28 } },
    // Newer apps have a countdown here.
    { type: 'countdown', contents: {} },
    { type: 'text', contents: { text: [heading], fontSize: 16, fontWeight: true, hideTextDecoration: true } },
    { type: 'text', contents: { text: paragraphs ?? notices, fontSize: 14 } },
    { type: 'spacer', contents: { height: 20 } },
    ...button(event),
  ].map((item, id) => ({ id, ...item }));
}

/** A page that is handed to the app as text gets its bridge there, and must bring none. */
export const htmlOf = (event: Promotion, isServed = false) =>
  webPage(
    titleOf(event),
    `<style>body { padding: 0 0 32px } img { width: 100% } section { padding: 8px 20px } ul { padding-left: 18px }
      .quiet { background: #f3f3f3; color: #1f1f1f }</style>
    <img alt="${titleOf(event)}" src="${picture(event, 'top')}" />
    <img alt="${event.prizes.join(', ')}" src="${picture(event, 'prizes')}" />
    <section>
      ${sends('응모하기', { type: 'eventApply', chasu: 1, ...thanks })}
      ${event.code ? sends(`이벤트 코드 ${event.code} 복사`, { type: 'copy', copyText: event.code }, 'quiet') : ''}
      ${sends('친구에게 알리기', { type: 'systemShare', title: titleOf(event), subTitle: event.line }, 'quiet')}
      ${sends('랭킹 보러 가기', { link: 'rank', log: true }, 'quiet')}
      <h2>꼭 확인해 주세요</h2><ul>${notices.map((line) => `<li>${line}</li>`).join('')}</ul>
    </section>`,
    isServed ? undefined : '',
  );
