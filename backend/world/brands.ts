/** Where a brand's cosmetics stand. */
export type Shelf = 'skin' | 'color' | 'body' | 'men' | 'tools';

/**
 * `name` is the Korean name and `englishName` the Latin one, in the brand's own capitals. A brand
 * may stand on several shelves, as some with both 'skin' and 'body' do.
 */
export type Brand = { id: number; name: string; englishName: string; color: string; shelves: Shelf[] };

/**
 * The place of a row decides the brand's id, so new brands belong at the end: one inserted higher
 * up would shift the ids below it. Just one row has the shelf 'men', and without it that shelf
 * would have no brand.
 */
const rows: [name: string, englishName: string, color: string, shelves: Shelf[]][] = [
  ['무이로', 'MUIRO', '#2f4a3f', ['skin']],
  ['솔담결', 'soldamgyeol', '#7b8f6a', ['skin', 'body']],
  ['새벽단', 'SAEBYEOK DAN', '#2c3f66', ['skin']],
  ['윤슬로', 'yunslo', '#4f8fa8', ['skin']],
  ['보늬담', 'BONIDAM', '#8a5a3c', ['skin', 'body']],
  ['결온', 'GYEOL:ON', '#c07a5a', ['skin']],
  ['하린뜰', 'harin ddeul', '#5f8a5b', ['skin', 'body']],
  ['더마무늬', 'DERMA MUNI', '#2b6f8f', ['skin']],
  ['닥터온결', 'Dr.ONGYEOL', '#335c81', ['skin']],
  ['아토담이', 'atodami', '#d3a04a', ['skin', 'body']],
  ['다온리프', 'DAONLEAF', '#3f7d58', ['skin']],
  ['나리온', 'narion', '#9a6fb0', ['skin']],
  ['유채뜰', 'YUCHAE', '#c99a1e', ['skin', 'body']],
  ['시어도트', 'SHEERDOT', '#d27d8f', ['skin', 'color']],
  ['선데일로', 'SUNDAILO', '#e08a3c', ['skin']],
  ['페를로나', 'PERLONA', '#b2456e', ['color']],
  ['에뜰리아', 'ettlia', '#d4667f', ['color']],
  ['모모비엘', 'momobiel', '#e58fa0', ['color']],
  ['리브뮤트', 'LIVMUTE', '#8f6f66', ['color']],
  ['벨루디', 'BELLUDI', '#6b2737', ['color']],
  ['틴트로지', 'tintrosy', '#cf3f55', ['color']],
  ['무채온', 'MUCHAEON', '#55504e', ['color']],
  ['플로니크', 'FLONIQ', '#a85a9c', ['color']],
  ['카미엘로', 'camielo', '#b3754d', ['color']],
  ['소르베뜨', 'SORBETT', '#e2788a', ['color']],
  ['라비솔', 'RAVISOL', '#94364a', ['color']],
  ['미유토', 'miyuto', '#c98b74', ['color', 'tools']],
  ['오로라펫', 'auropet', '#7a6fc0', ['color']],
  ['모어실키', 'MORE SILKY', '#47607a', ['body']],
  ['향담뜰', 'hyangdam', '#73866b', ['body']],
  ['그루마니', 'GROOMANI', '#30343c', ['men']],
  ['손끝공방', 'SONKKEUT', '#a3835e', ['tools']],
];

/**
 * Ids run from 301 for the first row to 332 for the thirty-second. Every call makes new brand
 * objects, but their `shelves` are the arrays of the table itself, so changing one in place would
 * show in later calls too.
 */
export const seedBrands = (): Brand[] =>
  rows.map(([name, englishName, color, shelves], index) => ({
    id: 301 + index,
    name,
    englishName,
    color,
    shelves,
  }));
