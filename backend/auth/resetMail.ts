/*
 * Plays the mailbox and the web page of a password reset. The first route lists the open codes
 * with their links; a link opens the form, and the form posts the code back with the new password.
 * The change itself is left to `accounts:resetPassword`, so this page and the protocol keep the
 * same rules.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { operations, resetCodes } from './accounts';
import { Refusal } from './refusal';

/**
 * Without a code the page is the message alone, as after a change or a refusal. `html` escapes the
 * values put into it, so a code from the address stays plain text.
 */
const page = (message: string, code?: string) =>
  html`<!doctype html>
    <html lang="ko">
      <meta name="viewport" content="width=device-width" />
      <title>새 비밀번호</title>
      <style>
        body {
          max-width: 320px;
          margin: 64px auto;
          padding: 0 20px;
          font: 16px/1.6 sans-serif;
          word-break: keep-all;
        }
        input,
        button {
          box-sizing: border-box;
          width: 100%;
          margin-top: 12px;
          padding: 12px;
          font: inherit;
        }
      </style>
      <p role="status">${message}</p>
      ${
        code &&
        html`<form method="post">
          <input type="hidden" name="oobCode" value="${code}" />
          <input
            type="password"
            name="newPassword"
            aria-label="새 비밀번호"
            autocomplete="new-password"
            required
            minlength="6"
          />
          <button>바꾸기</button>
        </form>`
      }
    </html>`;

/** No mail leaves this machine: the links that people would find in theirs are listed here. */
export const resetRoutes = new Hono()
  .get('/emulator/v1/projects/:project/oobCodes', (c) =>
    c.json({
      oobCodes: [...resetCodes].map(([oobCode, email]) => ({
        email,
        oobCode,
        requestType: 'PASSWORD_RESET',
        oobLink: `${new URL(c.req.url).origin}/emulator/action?mode=resetPassword&oobCode=${oobCode}`,
      })),
    }),
  )
  .get('/emulator/action', (c) =>
    c.html(page('새 비밀번호를 6자 이상 입력해 주세요.', c.req.query('oobCode'))),
  )
  .post('/emulator/action', async (c) => {
    // The field names of the form are the ones that the operation reads, so the parsed body can be
    // handed on as it is.
    const sent = await c.req.parseBody<Record<string, string>>();
    try {
      operations['accounts:resetPassword']!(sent);
      return c.html(page('비밀번호를 바꿨어요. 앱에서 로그인해 주세요.'));
    } catch (error) {
      // An unknown or used code and a weak password end in the same page. After a weak one the old
      // link still works, because the code is deleted only on success.
      if (!(error instanceof Refusal)) throw error;
      return c.html(page('링크를 다시 받아 주세요.'), 400);
    }
  });
