/*
 * Serves a script that puts a small address search under `window.daum`. The whole of `script` is
 * text until the page runs it, so inside it only what is interpolated, the addresses and the font,
 * comes from this module. `embed` fills the given place with an input and a list; `show` runs once
 * at the start and again on each input, redraws the matches and reports the new height to
 * `onresize`. A click on a row calls `oncomplete` with the address and then `onclose`. The page
 * must pass all three callbacks, as they are called unchecked.
 */
import { Hono } from 'hono';
import { appFont } from '../web/fonts';

/**
 * Postcode, road address and parcel address, in the order in which `addresses` takes them apart.
 * The position matters: rows at even indexes fill `jibunAddress`, the others `autoJibunAddress`,
 * so 04101 has the first and 04108 the second. The search wants every typed word somewhere in the
 * row: `나래동` finds 13530 and 13544, while `햇살로 12` finds 04101 alone.
 */
const streets = [
  ['04101', '서울 새봄구 햇살로 12', '서울 새봄구 도담동 81-3'],
  ['04108', '서울 새봄구 햇살로 45 (도담빌라)', '서울 새봄구 도담동 97'],
  ['04225', '서울 새봄구 물결길 7-1', '서울 새봄구 한솔동 14-22'],
  ['13530', '경기 다온시 나래로 235', '경기 다온시 나래동 670'],
  ['13544', '경기 다온시 나래로 301 (별빛마을아파트)', '경기 다온시 나래동 702'],
  ['48060', '부산 윤슬구 바다마루길 90', '부산 윤슬구 마루동 1500'],
  ['34126', '대전 아라구 가온로 101', '대전 아라구 가온동 5-8'],
];

// The real service answers either with a parcel-number address or with one that it worked out by itself.
const addresses = streets.map(([zonecode, address, parcel], index) => ({
  zonecode,
  address,
  jibunAddress: index % 2 ? '' : parcel,
  autoJibunAddress: index % 2 ? parcel : '',
}));

/** Offers a few addresses through the same calls as the service's own script. */
const script = () => `
const addresses = ${JSON.stringify(addresses)};
const style = \`
  ${appFont()}
  .search { box-sizing: border-box; width: 95%; padding: 8px 0; font: 14px QuorvelText, sans-serif; color: #333; }
  .search input { box-sizing: border-box; width: 100%; height: 44px; padding: 0 12px; font: inherit; font-size: 15px;
    border: 1px solid #dbdbdb; border-radius: 5px; }
  .search ul { margin: 8px 0 0; padding: 0; list-style: none; }
  .search button { width: 100%; padding: 12px 4px; border: 0; border-bottom: 1px solid #f3f3f3;
    background: none; text-align: left; font: inherit; line-height: 20px; cursor: pointer; }
  .search b { color: #f917f9; } .search small { display: block; color: #767676; font-size: 13px; }
  .search p { padding: 24px 0; text-align: center; color: #767676; }
\`;
const make = (tag, text = '') => Object.assign(document.createElement(tag), { textContent: text });

window.daum = {
  postcode: { load: (ready) => ready() },
  Postcode: class {
    constructor(options) { this.options = options; }
    embed(place) {
      const input = Object.assign(make('input'), { type: 'search', placeholder: '예) 햇살로 12, 나래동' });
      input.setAttribute('aria-label', '도로명이나 동 이름');
      const list = make('ul');
      const box = make('div');
      box.className = 'search';
      box.append(make('style', style), input, list);
      place.replaceChildren(box);
      const choose = (data) => {
        this.options.oncomplete(data);
        this.options.onclose('COMPLETE_CLOSE');
      };
      const row = (data) => {
        const button = make('button');
        const parcel = data.jibunAddress || data.autoJibunAddress;
        button.append(make('b', data.zonecode), ' ', data.address, make('small', parcel));
        button.onclick = () => choose(data);
        const item = make('li');
        item.append(button);
        return item;
      };
      const show = () => {
        const words = input.value.split(' ').filter(Boolean);
        const found = addresses.filter((data) => words.every((word) => Object.values(data).join(' ').includes(word)));
        list.replaceChildren(...found.map(row));
        if (found.length === 0) list.append(make('p', '찾는 주소가 없어요'));
        this.options.onresize({ height: box.scrollHeight });
      };
      input.oninput = show;
      show();
    }
  },
};
`;

/** Stands in for the search of Korean postal addresses. */
export const postcodeRoutes = new Hono().get('/loader.js', (c) =>
  c.body(script(), 200, { 'content-type': 'text/javascript; charset=utf-8' }),
);
