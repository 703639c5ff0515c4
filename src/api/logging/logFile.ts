import { files } from '@/platform/files';
import { createQueue } from '@/platform/files/inTurn';

const FILE = 'log.txt';

/** One job at a time: a line written while the file is shortened would be lost. */
const inTurn = createQueue();

const linesOf = (text: string | null) => (text ?? '').split('\n').filter(Boolean);

function parsed(line: string): unknown {
  try {
    return JSON.parse(line);
  } catch {
    return undefined;
  }
}

/** The records that wait to be uploaded, one JSON text a line. */
export const logFile = {
  append: (makeLine: () => Promise<string>) =>
    inTurn(async () => files.append(FILE, `${await makeLine()}\n`)),
  read: () =>
    inTurn(async () =>
      linesOf(await files.read(FILE))
        .map(parsed)
        .filter(Boolean),
    ),
  removeFirst: (count: number) =>
    inTurn(async () => {
      const rest = linesOf(await files.read(FILE)).slice(count);
      await files.write(FILE, rest.map((line) => `${line}\n`).join(''));
    }),
  empty: () => inTurn(() => files.write(FILE, '')),
};
