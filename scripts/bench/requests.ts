/*
 * Times two of the app's own requests inside a real browser page. `bundle` turns the `entry` text
 * into one script, which sets `window.costOf`; `requestCosts` adds it to a page and calls it once
 * for each table row. In `costOf` the first of 51 runs may reach the network and the rest get its
 * stored text back. The times are sorted and the one at index 25, the median, is returned, so a
 * slow first run hardly moves it.
 */
import { build } from 'esbuild';
import { createAccessToken } from '../../backend/caller';
import { open, type Bench } from './page';
import type { Row } from './table';

// Two requests as screens make them: a page of rank rows and the largest GraphQL answer, the category tree.
const entry = `
import { loadRankItemWith } from '@/api/rest/cosmetics';
import { graphqlApi } from '@/api/graphql';
import { updateSession } from '@/store/session/context';

const requests = {
  ranks: async () => (await loadRankItemWith('C', 4030, 1, 20)).response.length,
  graphql: async () => (await graphqlApi.allCategories()).length,
};

// The real answer once, then the same text at once: what is left is the app's own work.
window.costOf = async (name, member) => {
  updateSession(member);
  const network = window.fetch;
  let text;
  window.fetch = async (...request) => {
    text ??= await (await network(...request)).text();
    return new Response(text, { headers: { 'content-type': 'application/json' } });
  };
  const times = [];
  for (let run = 0; run < 51; run += 1) {
    const start = performance.now();
    if (!(await requests[name]())) throw new Error(name + ' came back empty');
    times.push(performance.now() - start);
  }
  window.fetch = network;
  return times.sort((a, b) => a - b)[25];
};`;

async function bundle(backendUrl: string): Promise<string> {
  // `resolveDir` is the working directory, so this must run from the project's root. `define`
  // pastes its values in as code, hence the quoting of the URL by `JSON.stringify`.
  const { outputFiles } = await build({
    stdin: { contents: entry, resolveDir: process.cwd() },
    bundle: true,
    write: false,
    minify: true,
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.ts', '.web.tsx', '.web.js', '.ts', '.tsx', '.js', '.json'],
    loader: { '.js': 'jsx' },
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env': '{}',
      'process.env.EXPO_PUBLIC_BACKEND_URL': JSON.stringify(backendUrl),
    },
  });
  return outputFiles[0]?.text ?? '';
}

declare global {
  interface Window {
    costOf(request: string, member: { userId: number; accessToken: string }): Promise<number>;
  }
}

/** What a request costs in the app itself: building, sending and reading, not the network. */
export async function requestCosts({ browser, backend }: Bench): Promise<Row[]> {
  // A page on the back end's own origin, so requests to that URL don't cross origins.
  const { page, close } = await open(browser, `${backend.url}/content/settings/start.json`);
  await page.addScriptTag({ content: await bundle(backend.url) });
  const member = { userId: 1001, accessToken: createAccessToken(1001) };
  const cost = async (request: string) => {
    // `evaluate` passes one argument, so both values travel as a tuple.
    const time = await page.evaluate(([name, who]) => window.costOf(name, who), [request, member] as const);
    return `${time.toFixed(1)} ms`;
  };
  const rows = [
    { what: 'own work for a page of 20 ranks', app: await cost('ranks') },
    { what: 'own work for the largest answer', app: await cost('graphql') },
  ];
  await close();
  return rows;
}
