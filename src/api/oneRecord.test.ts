/*
 * Plays a form that is saved repeatedly while answers get lost, against a small server in memory.
 * `server` builds one `OneRecord` with its stored rows, and each `write` says what the server can
 * do at that moment. The same cases run with a server that recognises a repeated press and one
 * that doesn't, and must end alike. The last test checks that presses are kept apart by user.
 */
import { updateSession } from '@/store/session/context';
import { OneRecord } from './oneRecord';
import { samePress, settlePress } from './press';

interface Row {
  id: number;
  press: string;
  text: string;
}

/** Stores one text a press, or a text each time. Its next answers are lost, refused or given; some presses never arrive. */
function server(knowsPresses: boolean, ...answers: ('lost' | 'refused' | 'cut')[]) {
  const stored: Row[] = [];
  const record = new OneRecord<string>();
  const corrected = jest.fn();
  // An answer that arrives settles the press. "lost" and "cut" skip this, so the next write has to
  // look for the earlier try.
  const settle = <Answer>(answer: Answer) => {
    settlePress(samePress(record), () => true);
    return answer;
  };
  const write = (text: string, canCorrect: boolean | 'removed' = true, canRead = true) =>
    record.write(text, {
      // Undefined means that the rows can't be read, 0 that the text isn't there; `OneRecord`
      // stops at the first and sends at the second.
      find: async (sent) => (canRead ? (stored.find((row) => row.text === sent)?.id ?? 0) : undefined),
      async add(content) {
        const next = answers.shift();
        if (next === 'refused') return settle(0);
        const press = samePress(record)['Idempotency-Key'];
        // Cut off before anything is stored, whereas "lost" below stores the row and drops only
        // the answer.
        if (next === 'cut') return undefined;
        // A known press gets its old row back, even if the content is different now.
        const known = knowsPresses && stored.find((row) => row.press === press);
        const row = known || { id: stored.length + 1, press, text: content };
        if (!known) stored.push(row);
        return next === 'lost' ? undefined : settle(row.id);
      },
      async correct(id, content) {
        corrected(content);
        const row = stored.find((one) => one.id === id)!;
        // The emptied row stays in the list, so the text written anew gets id 2.
        if (canCorrect === 'removed') row.text = '';
        else if (canCorrect) row.text = content;
        return canCorrect;
      },
    });
  return { write, corrected, texts: () => stored.map(({ text }) => text) };
}

describe.each([
  ['knows', true],
  ['ignores', false],
])('with a server that %s the number of a press', (_, knowsPresses) => {
  test('what was corrected while an answer was missing is stored once', async () => {
    const { write, texts } = server(knowsPresses, 'lost');
    expect(await write('a')).toBeUndefined();
    // Nobody can tell whether it is there.
    expect(await write('b', true, false)).toBeUndefined();
    // It is found, but could not be changed.
    expect(await write('c', false)).toBeUndefined();
    expect(texts()).toEqual(['a']);
    // The failed correction left both "a" and "c" as possibly stored, so "c" is sent as a
    // correction once more, though it was the last text tried.
    expect(await write('c')).toBe(1);
    expect(texts()).toEqual(['c']);
  });

  test('what never arrived leaves nothing to correct', async () => {
    const { write, texts, corrected } = server(knowsPresses, 'cut', 'lost');
    await write('a');
    expect(await write('b')).toBeUndefined();
    // "b" was stored by the try before and is found with the same text, so its id comes back
    // without a correction.
    expect(await write('b')).toBe(1);
    expect([texts(), corrected.mock.calls]).toEqual([['b'], []]);
  });

  test('what can only be removed is written anew, and what was refused left nothing to correct', async () => {
    const replaced = server(knowsPresses, 'lost');
    await replaced.write('a');
    expect(await replaced.write('b', 'removed')).toBe(2);
    expect(replaced.texts()).toEqual(['', 'b']);

    const refused = server(knowsPresses, 'refused');
    expect(await refused.write('a')).toBe(0);
    // Corrections would fail here, so getting id 1 shows that "b" was added as a new record.
    expect(await refused.write('b', false)).toBe(1);
  });
});

test('whoever signs in next presses anew, though an answer to the last person is missing', () => {
  const pressAs = (userId: number) => {
    updateSession({ userId });
    return samePress('into the cart');
  };
  const first = pressAs(1);
  expect(pressAs(2)).not.toEqual(first);
  // The first person's press was never settled, so it is still the same one after somebody else's
  // turn.
  expect(pressAs(1)).toEqual(first);
});
