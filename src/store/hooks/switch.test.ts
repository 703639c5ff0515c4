/*
 * Checks that a switch turns at once, sends one request at a time and ends in agreement with the
 * server. Fake timers drive both the delay of the answers and the rest after a press, so each test
 * sets the exact moment at which presses and answers meet.
 */
import { tellUserChange } from '../session';
import { dated } from './readings';
import { createSwitch } from './switch';

const thing = { id: 7, isOn: false };
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

/** A switch whose server gives these answers, each after `delay` milliseconds. */
function setUp(answers: boolean[], { delay = 10, rest = 0 } = {}) {
  const sent: boolean[] = [];
  const outcomes = { onTaken: jest.fn(), onRefused: jest.fn() };
  const heart = createSwitch<typeof thing>({
    keyOf: ({ id }) => id,
    isOn: ({ isOn }) => isOn,
    rest,
    send(_, isOn) {
      // `push` gives the new length, so the first request takes answer 0. A request beyond the
      // given answers is rejected.
      const answer = answers[sent.push(isOn) - 1];
      return new Promise((resolve, reject) =>
        setTimeout(answer === undefined ? reject : resolve, delay, answer),
      );
    },
  });
  return { heart, sent, outcomes, press: () => heart.press(thing, outcomes) };
}

beforeEach(() => jest.useFakeTimers());

// With three presses at 0, 100 and 200 ms the first is sent at once. When the rest ends at 900 ms,
// the switch is on again as the server holds it, so nothing more is sent.
test.each([
  [1, [true]],
  [2, [true, false]],
  [3, [true]],
  [4, [true, false]],
])('%i quick presses send %o', async (presses, requests) => {
  const { sent, press } = setUp([true, true], { rest: 700 });
  for (let count = 0; count < presses; count += 1) {
    press();
    await pass(100);
  }
  await pass(800);
  expect(sent).toEqual(requests);
});

test('an unlike waits for the slow like before it', async () => {
  const { heart, sent, press } = setUp([true, true], { delay: 3000, rest: 700 });
  press();
  await pass(1000);
  press();
  await pass(1900);
  // The rest ended at 1700 ms, but the like is answered only at 3000 ms; the unlike goes out then.
  expect(sent).toEqual([true]);
  await pass(4000);
  expect([sent, heart.get(thing)]).toEqual([[true, false], false]);
});

// In the third row the second press already wants what the server holds, so the refusal changes
// nothing and isn't told.
test.each([
  { answers: [false], presses: 1, ends: false, refusals: 1 },
  { answers: [], presses: 1, ends: false, refusals: 1 },
  { answers: [false], presses: 2, ends: false, refusals: 0 },
  { answers: [true, false], presses: 2, ends: true, refusals: 1 },
])('after $answers to $presses presses it shows what the server holds', async (row) => {
  const { heart, outcomes, press } = setUp(row.answers);
  for (let count = 0; count < row.presses; count += 1) press();
  await pass(100);
  expect(heart.get(thing)).toBe(row.ends);
  expect(outcomes.onRefused).toHaveBeenCalledTimes(row.refusals);
});

test('all records of a thing agree, until another person comes', async () => {
  const { heart, outcomes, press } = setUp([true]);
  press();
  expect([heart.get({ ...thing }), heart.get({ ...thing, id: 8 })]).toEqual([true, false]);
  // Drops all states while the request is under way, so its answer finds its state gone and tells
  // nobody.
  await tellUserChange(2);
  await pass(100);
  expect(heart.get(thing)).toBe(false);
  expect(outcomes.onTaken).not.toHaveBeenCalled();
});

test('what was set from outside can be taken back', () => {
  const { heart, sent, press } = setUp([true]);
  heart.set(thing, true);
  expect([press(), sent]).toEqual([false, [false]]);
});

test('an outcome is told only while it is still wanted', async () => {
  const { sent, outcomes, press } = setUp([true, true, true], { delay: 100, rest: 700 });
  press();
  press();
  await pass(1000);
  expect(sent).toEqual([true, false]);
  // The first answer came at 100 ms, when the person already wanted the opposite, so it was not
  // told.
  expect(outcomes.onTaken.mock.calls).toEqual([[false]]);

  // Turned back before the second request was due: the first answer counts after all.
  press();
  await pass(50);
  press();
  await pass(100);
  press();
  await pass(1000);
  expect(sent).toEqual([true, false, true]);
  expect(outcomes.onTaken.mock.calls).toEqual([[false], [true]]);
});

test('a record that was asked for after the press has settled wins, also for the older records', async () => {
  const { heart, press } = setUp([true, true]);
  const read = () => dated(async () => [{ ...thing }]);
  // Both readings begin before the press has settled, though the second is looked at only
  // afterwards. What counts is when a reading began, not when it arrived.
  const [[older], under] = [await read(), read()];
  press();
  await pass(100);
  const [late] = await under;
  expect([older, late].map((record) => heart.get(record!))).toEqual([true, true]);

  const [newer] = await read();
  expect([heart.get(newer!), heart.get({ ...thing, record: newer })]).toEqual([false, false]);
  // The press first learns from the newer record that the switch is off, and so turns it on. The
  // older record shares that state and follows.
  expect(heart.press(newer!)).toBe(true);
  expect(heart.get(older!)).toBe(true);
});
