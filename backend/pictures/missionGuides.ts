/*
 * Draws the overlays of a mission guide as SVG: a white cross for a button name, otherwise a title
 * with a hint chosen by the number in the name.
 */
import { koreanFonts, Sketch, text } from './sketch';

const hints: Record<string, string> = {
  101: '닮은 크리에이터에게 하트를 눌러 보세요',
  102: '닮은 크리에이터의 영상을 감상해 보세요',
  301: '크리에이터의 리뷰를 눌러 그 장면으로 가 보세요',
  602: '마음에 드는 사람을 팔로우해 보세요',
  801: '좋아하는 화장품을 골라 담아 보세요',
};

/** "button/fan_guide_close0.png", or "FullModal/v5/full_602_long.png": white on the dark of the backdrop. */
export function drawMissionGuide(name: string): string {
  if (name.startsWith('button/'))
    return new Sketch().svg(
      100,
      100,
      '<path d="M32 32l36 36m0-36L32 68" stroke="#fff" stroke-width="5" stroke-linecap="round"/>',
    );
  // "full_602_long" yields "602" and its follow hint; a name without such a number, or with one
  // absent from the table, gets the general line, so a picture always comes back.
  const hint = hints[/full_(\d+)_/.exec(name)?.[1] ?? ''] ?? '이 화면에서 미션을 이어 가 보세요';
  const style = { color: '#ffffff', family: koreanFonts, weight: 700, width: 600 };
  return new Sketch().svg(
    648,
    520,
    text(324, 380, '오늘의 미션', { ...style, size: 30, color: '#ff9dff' }) +
      text(324, 440, hint, { ...style, size: 34 }),
  );
}
