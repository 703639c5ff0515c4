import { HTTPException } from 'hono/http-exception';

/** Ends a request as the shop refuses one: the app shows the message. */
export function refuse(message: string, status: 400 | 404 = 400, code?: string): never {
  throw new HTTPException(status, { res: Response.json({ code, message }, { status }) });
}
