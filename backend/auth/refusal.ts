/** Ends a request with one of the sign-in service's documented error codes. */
export class Refusal extends Error {}

export const refuse = (code: string): never => {
  throw new Refusal(code);
};
