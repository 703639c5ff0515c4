const SCENES = ['birth', 'skin', 'worry', 'color', 'goods', 'final'] as const;

/** Milliseconds that the change of a step takes. */
const FORWARD = 2000;
const BACKWARD = 1000;

/** Lets a step change only once the last change has been seen. Past its last scene it stays completed. */
export class SceneFsm {
  private current = 0;
  private completed = false;
  private remain = 0;

  isCompleted() {
    return this.completed;
  }

  prev() {
    return this.current > 0 && this.doTransit(-1);
  }

  next() {
    return this.doTransit(1);
  }

  private doTransit(delta: 1 | -1) {
    return !this.completed && !this.remain && this.doValidTransit(delta);
  }

  private doValidTransit(delta: 1 | -1) {
    this.current += delta;
    if (!SCENES[this.current]) {
      this.completed = true;
      return false;
    }
    this.remain = delta > 0 ? FORWARD : BACKWARD;
    setTimeout(() => {
      this.remain = 0;
    }, this.remain);
    return true;
  }
}
