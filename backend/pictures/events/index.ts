/*
 * Finds and draws the pictures for events and campaign guides by file name. An event's picture is
 * looked up in two stages, the event by its id and then the drawing by the part after the
 * underscore; the guides are fixed pictures under their full names. The layouts come from the
 * posters module, and this code supplies words, tones and measures. An unknown name gives
 * undefined instead of an error.
 */
import { world } from '../../world';
import type { Promotion } from '../../world/events';
import { lighter } from '../color';
import {
  buttonPicture,
  display,
  inkOf,
  onGround,
  shine,
  steps,
  strip,
  WIDE,
  write,
  type Step,
} from './posters';

export { drawSpecialFile } from './special';

/**
 * For the first two prizes; later ones fall back to a wrapped gift.
 */
const medals = ['1st-place-medal', '2nd-place-medal'];

/** The pictures of an event's page, by the end of their names. */
const parts: Record<string, ((event: Promotion) => string) | undefined> = {
  banner: (event) =>
    onGround(660, 360, event.tone, (sketch) => {
      // The writing has from x 40 to 370. The disc behind the products starts right there: 500 -
      // 190 × 0.68 is about 371.
      const style = { color: inkOf(event.tone), anchor: 'start', width: 330 } as const;
      return (
        shine(sketch, 660, 360, event.tone) +
        display(sketch, 500, 280, 0.68, event) +
        write(40, 140, event.title, { ...style, size: 42 }) +
        write(40, 250, event.line, { ...style, size: 23, weight: 500 })
      );
    }),
  // shine paints the whole area, so it has to come before the products and the writing.
  top: (event) =>
    onGround(WIDE, 860, event.tone, (sketch) => {
      const style = { color: inkOf(event.tone), width: 640 };
      return (
        shine(sketch, WIDE, 860, event.tone) +
        display(sketch, 360, 750, 1.2, event) +
        write(360, 100, event.line, { ...style, size: 29, weight: 500 }) +
        write(360, 190, event.title, { ...style, size: 66 })
      );
    }),
  // The order of `prizes` is the ranking: index 0 is printed as first prize and gets the first
  // medal.
  prizes: ({ tone, prizes }) =>
    steps(
      lighter(tone, 0.6),
      '이런 선물을 준비했어요',
      prizes.map((prize, index): Step => [
        medals[index] ?? 'wrapped-gift',
        prize,
        `${index + 1}등 · 추첨으로 드려요`,
      ]),
    ),
  code: ({ tone, code }) => strip(180, tone, 'ticket', `이벤트 코드 ${code}`, '누르면 복사돼요'),
  // The first entry of `action` is the button's wording; an event without one gets the general
  // call to apply.
  button: ({ action }) => buttonPicture(WIDE, 108, 0, '#8552ff', action?.[0] ?? '응모하기'),
};

/** "501.png" is an event's banner, "501_top.png" a picture of its page. */
export function drawEventFile(name: string) {
  // "501_top.png" loses its extension and splits into "501" and "top"; "501.png" has no second
  // piece and becomes a banner.
  const [id, part = 'banner'] = name.replace(/\.\w+$/, '').split('_');
  // The map is keyed by number. An id that is no number becomes NaN and finds nothing.
  const event = world.events.get(Number(id));
  return event && parts[part]?.(event);
}

/**
 * These three open several guides, and the numbers are part of their titles. Keep them in this
 * order; a step added after them has to carry number 4.
 */
const apply: Step = ['memo', '1. 신청하기', '기대평을 적고 배송지를 확인해요'];
const selection: Step = ['party-popper', '2. 선정 발표', '신청 현황에서 결과를 알려 드려요'];
const parcel: Step = ['package', '3. 제품 받기', '집 앞까지 무료로 보내 드려요'];

/**
 * Keys include the extension, unlike those of `parts`. The heights given to steps() set the
 * spacing of the cards: 1040 for four rows reaches the widest pitch, 696 for three gives about
 * 163.
 */
const guides: Record<string, (() => string) | undefined> = {
  'recruit.png': () =>
    steps(
      '#fbe9f4',
      '체험단은 이렇게 진행돼요',
      [apply, selection, parcel, ['sparkles', '4. 리뷰 쓰기', '써 보고 느낀 그대로 들려주세요']],
      1040,
    ),
  'survey.png': () =>
    steps(
      '#e6f4fd',
      '설문단은 이렇게 진행돼요',
      [apply, selection, parcel, ['clipboard', '4. 설문 답하기', '5분이면 충분해요']],
      1040,
    ),
  'sampling.png': () => steps('#efe9fc', '샘플은 이렇게 받아요', [apply, selection, parcel], 696),
  'intro.png': () =>
    steps('#fbe9f4', '신제품을 먼저 써 보는 방법', [
      ['wrapped-gift', '누구나 신청할 수 있어요', '제품과 배송은 모두 무료예요'],
      ['crown', '먼저 선정되는 분들이 있어요', '리뷰와 영상을 꾸준히 올리는 분들이에요'],
      ['sparkles', '솔직한 리뷰면 충분해요', '아쉬운 점도 큰 도움이 돼요'],
    ]),
  'trend_footer_desc_buttle.webp': () =>
    strip(
      154,
      '#3a3a3a',
      'lotion-bottle',
      '솔직한 후기가 가장 좋은 후기예요',
      '좋았던 점도, 아쉬운 점도 들려주세요',
    ),
};

/** What explains campaigns of a kind. */
export const drawTrendGuide = (name: string) => guides[name]?.();
