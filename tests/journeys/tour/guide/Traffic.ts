import type { Page, Request, Response } from '@playwright/test';
import { UNKNOWN_PATH } from '../../../../backend/unknownPath';

const OWN = /^(https?:\/\/(127\.0\.0\.1|localhost)[:/]|blob:|data:|about:)/;

/** Its answer never ends. */
const isSubscription = (request: Request) => request.headers().accept?.includes('multipart/mixed');

/** Watches what a page loads: whether something is on its way, and what went wrong. */
export class Traffic {
  private pending = new Set<Request>();
  private begun = 0;
  private findings: Promise<string | undefined>[] = [];

  constructor(page: Page) {
    const end = (request: Request) => this.pending.delete(request);
    page.on('request', (request) => {
      if (!OWN.test(request.url())) this.note(`asks an outside host: ${request.url()}`);
      // A video loads for as long as it plays.
      if (request.resourceType() === 'media' || isSubscription(request)) return;
      this.pending.add(request);
      this.begun += 1;
    });
    page.on('requestfinished', end);
    page.on('requestfailed', (request) => {
      end(request);
      const isGivenUp = request.failure()?.errorText === 'net::ERR_ABORTED';
      if (request.resourceType() === 'image' && !isGivenUp) this.note(`broken picture: ${request.url()}`);
    });
    page.on('response', (response) => {
      // An answer that nobody reads never finishes.
      if (!response.ok()) end(response.request());
      this.findings.push(faultOf(response).catch(() => undefined));
    });
  }

  private note = (fault: string) => this.findings.push(Promise.resolve(fault));

  /** Whether nothing was on its way, from the beginning of `during` to its end. */
  async isIdle(during: () => Promise<unknown>) {
    const [begun, wasIdle] = [this.begun, this.pending.size === 0];
    await during();
    return wasIdle && begun === this.begun;
  }

  /** The faults since the last call. */
  takeFaults = async () => (await Promise.all(this.findings.splice(0))).flatMap((fault) => fault ?? []);
}

async function faultOf(response: Response) {
  const { pathname } = new URL(response.url());
  const status = response.status();
  if (response.request().resourceType() === 'image') {
    // The app's host answers with its page where it has no file.
    const isBroken = status >= 400 || response.headers()['content-type']?.startsWith('text/html');
    return isBroken ? `broken picture: ${pathname}` : undefined;
  }
  if (status >= 500 || UNKNOWN_PATH in response.headers())
    return `${status} for ${response.request().method()} ${pathname}`;
  if (!pathname.endsWith('/graphql') || isSubscription(response.request())) return undefined;
  const { errors } = (await response.json()) as { errors?: { message: string }[] };
  return errors && `GraphQL: ${errors.map(({ message }) => message).join(' ')}`;
}
