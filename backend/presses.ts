import type { MiddlewareHandler } from 'hono';
import { callerOrLeft } from './caller';
import { world } from './world';

/** So many answers are kept. */
const LONGEST = 1000;

/** A press that arrives again gets its first answer, also while that one is still on its way, and does nothing twice. */
export const answerOnce: MiddlewareHandler = async (c, proceed) => {
  const number = c.req.header('idempotency-key');
  const { answers } = world;
  if (!number || !answers) return proceed();

  const press = `${callerOrLeft(c)?.id} ${c.req.method} ${c.req.path} ${number}`;
  const known = answers.get(press);
  if (known) return (await known).clone();

  const answer = proceed().then(() => c.res.clone());
  answers.set(press, answer);
  if (answers.size > LONGEST) answers.delete(answers.keys().next().value!);
  // Where the server itself has failed, the same press may try again.
  if ((await answer).status >= 500) answers.delete(press);
  return undefined;
};
