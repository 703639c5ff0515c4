/*
 * Pins down the pure rules behind the shop service's screens: tags in inquiry types, when an
 * inquiry may be sent, stepping back in the order finder, and escaping in terms and tracking
 * requests. Nothing is rendered.
 */
import { extractInquiryTag } from './inquiryTag';
import { validate, type InquiryDraft } from './oneToOne/model';
import { select } from './orderFinder/model';
import { withSellers } from './policies/model';
import { disabledDeliveryCode, trackingPage } from './tracking/tracker';

// A comma parts tags, while adjoining brackets run together into one tag. Brackets further along
// stay in the text.
test.each([
  ['[x,y]Refund', ['x', 'y'], 'Refund'],
  ['[x][y]Refund', ['xy'], 'Refund'],
  ['[]Refund', [''], 'Refund'],
  ['Refund [x]', [], 'Refund [x]'],
  [undefined, [], ''],
])('the type %s has the tags %j', (name, tags, text) => {
  expect(extractInquiryTag(name)).toEqual({ tags, text });
});

const type = { id: 1, name: '배송', tags: ['delivery'] };
/**
 * Valid as it stands, even with a single space as content. The rows below each change it and
 * expect one verdict.
 */
const draft: InquiryDraft = {
  type,
  order: { orderId: '1' },
  title: 'a',
  content: ' ',
  byEmail: true,
  email: 'a@example.com',
  bySms: false,
  phone: '',
};

// The `benefit` tag lifts the need for an order. Turning email off fails because SMS is off too,
// and turning SMS on fails because the phone is empty.
test.each<[Partial<InquiryDraft>, boolean]>([
  [{}, true],
  [{ content: '' }, false],
  [{ title: '' }, false],
  [{ order: {} }, false],
  [{ order: {}, type: { ...type, tags: ['benefit'] } }, true],
  [{ byEmail: false }, false],
  [{ email: 'a@' }, false],
  [{ bySms: true }, false],
])('an inquiry with %j may be sent: %s', (changes, isValid) => {
  expect(validate({ ...draft, ...changes }).isValid).toBe(isValid);
});

test('pressing what is chosen in the order finder takes one step back', () => {
  const line = { orderId: 'A', productId: 1, optionId: 2 };
  expect(select(line, line)).toEqual({ orderId: 'A' });
  expect(select(line, { orderId: 'A' })).toEqual({});
  expect(select(line, { ...line, orderId: 'B' })).toEqual({ ...line, orderId: 'B' });
});

test('neither a seller nor an invoice can change what it is written into', () => {
  expect(withSellers('QUORVEL_SELLER / QUORVEL_SELLER', ['$1', '<b>'])).toBe(
    '$1, &#60;b&#62; / $1, &#60;b&#62;',
  );
  expect(trackingPage('1&t_code=9', 'CJ')?.form).toMatch(/&t_code=04&t_invoice=1%26t_code%3D9$/);
});

test('an unknown carrier is asked for without a code, and not at all without an invoice', () => {
  expect(trackingPage('12', 'POST_EMS')?.form).toMatch(/&t_code=&t_invoice=12$/);
  expect(Object.keys(disabledDeliveryCode).filter((carrier) => trackingPage('', carrier))).toEqual([]);
});
