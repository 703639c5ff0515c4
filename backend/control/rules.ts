import type { HttpBindings } from '@hono/node-server';
import type { Context, MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { isRecord } from '../../src/store/utils/parse';

export type Rule = {
  method?: string;
  /** A glob: "*" stands for one part of the path, "**" for any number of them. */
  path?: string;
  /** A root field of a GraphQL request. */
  field?: string;
  /** How often the rule holds; without it, until the rules are removed. */
  times?: number;
  delayMs?: number;
  status?: number;
  json?: unknown;
  merge?: Record<string, unknown>;
  text?: string;
  drop?: boolean;
};

let active: Rule[] = [];

const known = {
  method: 'string',
  path: 'string',
  field: 'string',
  times: 'number',
  delayMs: 'number',
  status: 'number',
  json: 'any',
  merge: 'object',
  text: 'string',
  drop: 'boolean',
} satisfies Record<keyof Rule, string>;

/** What is wrong with a rule, so that a misspelt one doesn't pass as "nothing happened". */
export function findFault(rule: Record<string, unknown>): string | undefined {
  for (const [name, value] of Object.entries(rule)) {
    const type = known[name as keyof Rule];
    if (!type) return `A rule has no "${name}". It can have: ${Object.keys(known).join(', ')}.`;
    if (type !== 'any' && typeof value !== type) return `"${name}" must be of type ${type}.`;
  }
  return undefined;
}

const matchesPath = (glob: string, path: string) =>
  new RegExp(
    `^${glob
      .replace(/[.+^${}()|[\]\\]/g, '\\$&')
      .replace(/\*\*|\*|\?/g, (sign) => ({ '**': '.*', '*': '[^/]*', '?': '[^/]' })[sign]!)}$`,
  ).test(path);

function takeRule(c: Context): Rule | undefined {
  const fields = c.get('journalEntry')?.graphql?.fields ?? [];
  // The newest rule wins, so that a test can lay an exception over a general rule.
  const rule = active.findLast(
    ({ method, path, field, times }) =>
      times !== 0 &&
      (!method || method.toUpperCase() === c.req.method) &&
      (!path || matchesPath(path, c.req.path)) &&
      (!field || fields.includes(field)),
  );
  if (rule?.times) rule.times -= 1;
  return rule;
}

function cutConnection(c: Context) {
  (c.env as Partial<HttpBindings>).incoming?.socket.destroy();
  c.set('connectionCut', true);
  return new Response(null, { headers: { 'x-hono-already-sent': 'true' } });
}

function layOver(below: unknown, above: unknown): unknown {
  if (!isRecord(below) || !isRecord(above)) return above;
  const merged = { ...below };
  for (const [name, value] of Object.entries(above)) merged[name] = layOver(below[name], value);
  return merged;
}

const apply: MiddlewareHandler = async (c, proceed) => {
  const rule = takeRule(c);
  if (!rule) return proceed();

  if (rule.delayMs) await new Promise((done) => setTimeout(done, rule.delayMs));
  if (rule.drop) return cutConnection(c);

  const status = rule.status as ContentfulStatusCode | undefined;
  if (rule.text !== undefined) return c.text(rule.text, status);
  if (rule.json !== undefined) return c.json(rule.json, status);
  if (status && !rule.merge) return c.json({ message: `요청을 처리하지 못했어요 (${status})` }, status);

  await proceed();
  if (rule.merge) {
    const merged = layOver(await c.res.json(), rule.merge);
    c.res = c.json(merged, status ?? (c.res.status as ContentfulStatusCode));
  }
  return undefined;
};

export const rules = {
  apply,
  add: (rule: Rule) => {
    active.push({ ...rule });
  },
  clear: () => {
    active = [];
  },
};
