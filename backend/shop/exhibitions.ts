/*
 * Serves the curated parts of the shop: product sections, some with a timed deal, and exhibitions
 * with their banners, coupons and groups of products. Products pass through toRows, so their rows
 * depend on the person and the origin of the request. A section is filtered before it is cut into
 * pages, whereas an exhibition sends its sections whole. Other routes can find an exhibition
 * through askedExhibition, which refuses unknown numbers.
 */
import { Hono } from 'hono';
import { shopEndpoints } from '../../src/api/shop/endpoints';
import { answer } from '../answer';
import { stamp, world } from '../world';
import { escapeHtml, originOf, shopPicture, toRows } from './cards';
import { whyNotDownloadable } from './holdings';
import { refuse } from './refusal';
import { listed, shopPage } from './search';

export const exhibitionRoutes = new Hono();

export const askedExhibition = (eventNo: string | number | undefined) =>
  world.exhibitions.get(Number(eventNo)) ?? refuse('기획전을 찾을 수 없어요.', 404);

answer(exhibitionRoutes, shopEndpoints.sections, (_, _person, c) =>
  world.productSections.all().map(({ id, label, image }) => ({
    sectionNo: id,
    label,
    imageUrl: shopPicture(image, originOf(c)),
  })),
);

answer(exhibitionRoutes, shopEndpoints.section, (asked, person, c) => {
  const { id, label, image, productIds } =
    world.productSections.get(Number(asked.sectionNo)) ?? refuse('상품 진열을 찾을 수 없어요.', 404);
  // A deal is stored under the number of its section, so the same id finds it. Most of what
  // follows differs by whether there is one.
  const deal = world.deals.get(id);
  // The lists of other sections are some hours old.
  const isFiltered = asked.saleStatus === 'ONSALE' && deal;
  // Without a deal this is undefined, and spreading it into the rows below adds no fields.
  const period = deal && { saleStartYmdt: stamp(deal.beginsAt), saleEndYmdt: stamp(deal.endsAt) };
  // The sale status is filtered just where the section has a deal; elsewhere rows that are not on
  // sale can still appear. Sold-out rows go only when soldout is exactly 'false'.
  const rows = toRows(productIds, person, originOf(c))
    .filter(
      (row) =>
        (!isFiltered || row.saleStatusType === 'ONSALE') && (asked.soldout !== 'false' || !row.isSoldOut),
    )
    .map((row) => ({ ...row, ...period }));
  // The count is taken from the filtered rows before paging, so it covers all pages, and it is
  // sent only on request.
  return {
    sectionNo: id,
    label,
    imageUrl: shopPicture(image, originOf(c)),
    ...(asked.hasTotalCount === 'true' && { productTotalCount: rows.length }),
    products: listed(shopPage(rows, asked)),
  };
});

answer(exhibitionRoutes, shopEndpoints.events, () =>
  world.exhibitions.all().map(({ id, label }) => ({ eventNo: id, label })),
);

answer(exhibitionRoutes, shopEndpoints.event, ({ eventNo }, person, c) => {
  const { id, label, topImages, notices, couponIds, sections, orders } = askedExhibition(eventNo);
  const picture = (name?: string) => shopPicture(name, originOf(c));
  // Builds one piece of HTML, images first and notices after them. The notices are plain text and
  // are escaped, so a "<" in one is shown and not read as a tag.
  const top = [
    ...topImages.map((name) => `<img src="${picture(name)}">`),
    ...notices.map((line) => `<p>${escapeHtml(line)}</p>`),
  ];
  // Each coupon number of the exhibition must exist in the world, since its record is read without
  // a check. For a visitor downloadable is worked out without an id. The order of the blocks falls
  // back to top, coupons, sections.
  return {
    eventNo: id,
    label,
    mobileimageUrl: picture(topImages[0]),
    top: { mobile: { url: top.join('') } },
    coupon: {
      coupons: listed(
        couponIds.map((couponNo) => ({
          couponNo,
          imageUrl: picture(`coupon_${couponNo}.png`),
          downloadable: !whyNotDownloadable(world.coupons.get(couponNo)!, person?.id),
        })),
      ),
    },
    section: sections.map((section) => ({
      label: section.label,
      imageUrl: picture(section.image),
      mobilePerRow: section.perRow,
      products: toRows(section.productIds, person, originOf(c)),
    })),
    orders: orders ?? ['TOP', 'COUPONS', 'SECTIONS'],
  };
});

// A keyword wins over a tag when both are sent, and either is looked for in the label as well as
// in the tags. Of events with the same label the first match stays. The picture name has its
// leading small letters replaced, so "top_3.png" would become "square_3.png".
answer(exhibitionRoutes, shopEndpoints.searchEvents, ({ keyword = '', tag = '' }, _, c) =>
  world.exhibitions
    .filter(({ label, tags }) => [label, ...tags].some((word) => word.includes(keyword || tag)))
    // The coupon zone runs under two numbers.
    .filter(({ label }, index, all) => all.findIndex((other) => other.label === label) === index)
    .map(({ id, label, tags, startsAt, endsAt, topImages }) => ({
      eventNo: id,
      label,
      eventYn: 'Y',
      startYmdt: stamp(startsAt),
      endYmdt: stamp(endsAt),
      // Small and square where it is found: no place for the words of a banner.
      mobileimageUrl: shopPicture(topImages[0]?.replace(/^[a-z]+/, 'square'), originOf(c)),
      tag: tags.join(),
    })),
);
