type Size = { width: number; height: number };

/** Whether a box lies wholly inside the window: from top to bottom, and from left to right. */
export function isInWindow(
  box: Size & { x: number | undefined; y: number },
  window: Size,
  covered: { top: number; bottom: number; sides: number },
): [vertical: boolean, horizontal: boolean] {
  const bottom = box.y + box.height;
  return [
    bottom !== 0 && box.y > covered.top && bottom <= window.height - covered.bottom,
    box.x !== undefined && box.x > covered.sides && box.x + box.width < window.width - covered.sides,
  ];
}
