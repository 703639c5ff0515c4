/*
 * Builds the result page of a shared personal colour: the guide of the code decides whether there
 * is a page, and `webPage` wraps the filled text.
 */
import { html } from 'hono/html';
import { folders } from '../../src/store/urls/folders';
import { colorNameOf } from '../world/codes/traits';
import { guideOf } from '../world/colorGuides';
import { webPage } from './page';

/** Where a shared personal colour leads. Anybody can write its query, so `html` escapes it. */
export async function sharedColorPage({ colorCode = '', nick = '', allCount }: Record<string, string>) {
  const guide = guideOf(colorCode);
  if (!guide) return undefined;
  // A missing or non-numeric `allCount` shows as 0, while '12345' shows as 12,345.
  const body = await html`<img
      src="/content/${folders.images}/personalColor/${colorCode}_fb.png"
      alt=""
      width="100%"
    />
    <h1>${nick}님은 ${colorNameOf(colorCode)}</h1>
    <small>지금까지 ${(Number(allCount) || 0).toLocaleString('ko')}명이 퍼스널컬러를 찾았어요.</small>
    <h2>메이크업</h2>
    <p>${guide.makeupTip}</p>
    <h2>패션과 헤어</h2>
    <p>${guide.fashionTip} ${guide.hairTip}</p>`;
  return webPage('퍼스널컬러 진단 결과', body.toString());
}
