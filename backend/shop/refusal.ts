import { HTTPException } from 'hono/http-exception';

type Status = 400 | 404;

/** Ends a request as the shop refuses one: the app shows the message. With a good status its body alone says no. */
export function refuse(
  message: string,
  status: Status = 400,
  code?: string,
  sent: Status | 200 = status,
): never {
  const res = Response.json({ status, code, message }, { status: sent });
  throw new HTTPException(sent, { res });
}
