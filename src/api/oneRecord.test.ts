import { updateSession } from '@/store/session/context';
import { OneRecord } from './oneRecord';
import { samePress, settlePress } from './press';

/** Stores one text a press, as servers do. Its next answers are lost, refused or given. */
function server(...answers: ('lost' | 'refused')[]) {
  const stored = new Map<string, { id: number; text: string }>();
  const record = new OneRecord<string>();
  const settle = <Answer>(answer: Answer) => {
    settlePress(samePress(record), () => true);
    return answer;
  };
  const write = (text: string, canCorrect: boolean | 'removed' = true) =>
    record.write(text, {
      async add(content) {
        const next = answers.shift();
        if (next === 'refused') return settle(0);
        const press = samePress(record)['Idempotency-Key'];
        const row = stored.get(press) ?? { id: stored.size + 1, text: content };
        stored.set(press, row);
        return next === 'lost' ? undefined : settle(row.id);
      },
      async correct(id, content) {
        const [press, row] = [...stored].find(([, one]) => one.id === id)!;
        if (canCorrect === 'removed') stored.set(press, { id, text: '' });
        else if (canCorrect) row.text = content;
        return canCorrect;
      },
    });
  return { write, texts: () => [...stored.values()].map(({ text }) => text) };
}

test('what was corrected while an answer was missing is stored once', async () => {
  const { write, texts } = server('lost', 'lost');
  expect(await write('a')).toBeUndefined();
  expect(await write('b')).toBeUndefined();
  // The record is known now, but could not be changed.
  expect(await write('c', false)).toBeUndefined();
  expect(texts()).toEqual(['a']);
  expect(await write('c')).toBe(1);
  expect(texts()).toEqual(['c']);
});

test('what can only be removed is written anew, and what was refused left nothing to correct', async () => {
  const replaced = server('lost');
  await replaced.write('a');
  expect(await replaced.write('b', 'removed')).toBe(2);
  expect(replaced.texts()).toEqual(['', 'b']);

  const refused = server('refused');
  expect(await refused.write('a')).toBe(0);
  expect(await refused.write('b', false)).toBe(1);
});

test('whoever signs in next presses anew, though an answer to the last person is missing', () => {
  const pressAs = (userId: number) => {
    updateSession({ userId });
    return samePress('into the cart');
  };
  const first = pressAs(1);
  expect(pressAs(2)).not.toEqual(first);
  expect(pressAs(1)).toEqual(first);
});
