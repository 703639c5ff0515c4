/** In milliseconds. */
const SPAN = 3000;
/** More than a person can ask for within the span, however fast they press. */
const MANY = 12;

/** Finds the same request sent over and over. */
export class Storms {
  private sent = new Map<string, number[]>();

  constructor(private report: (fault: string) => void) {}

  add(name: string, request: string) {
    const now = Date.now();
    const times = [...(this.sent.get(request) ?? []).filter((time) => now - time < SPAN), now];
    this.sent.set(request, times);
    if (times.length === MANY) this.report(`a storm of requests: ${name}`);
  }
}
