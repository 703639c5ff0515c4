/** Runs tasks in the order in which they were opened, and only so many at once. */
export class PromisePool {
  /** Tasks that run. */
  running = 0;
  /** Tasks that were let go and run in a moment. */
  started = 0;
  /** The start signals of waiting tasks. */
  readonly queue: (() => void)[] = [];

  /** Without a limit every task starts right away. */
  constructor(readonly concurrency = 0) {}

  /** Settles as the task does. */
  async open<Result>(taskFn: () => Result | Promise<Result>): Promise<Result> {
    await new Promise<void>((start) => {
      this.queue.push(start);
      if (!this.concurrency || this.running + this.started < this.concurrency) this.startNext();
    });
    this.started -= 1;
    this.running += 1;
    try {
      return await taskFn();
    } finally {
      this.running -= 1;
      this.startNext();
    }
  }

  private startNext() {
    const start = this.queue.shift();
    if (!start) return;
    this.started += 1;
    start();
  }
}
