export type Point = { x: number; y: number };
export type Rect = Point & { width: number; height: number };

export const getCenterFromRect = ({ x, y, width, height }: Rect): Point => ({
  x: x + width / 2,
  y: y + height / 2,
});

/** The largest rectangle of a shape (width by height) inside the bounds, in their middle. */
export function getMaxCropRect(bounds: Rect, aspectRatio: number): Rect {
  const width = Math.min(bounds.width, bounds.height * aspectRatio);
  const height = Math.min(bounds.height, bounds.width / aspectRatio);
  const center = getCenterFromRect(bounds);
  return { x: center.x - width / 2, y: center.y - height / 2, width, height };
}

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** Moves an area the least way into the bounds; one that is larger is cut down to them. */
export function calculateBouncedArea(area: Rect, bounds: Rect): Rect {
  const width = Math.min(area.width, bounds.width);
  const height = Math.min(area.height, bounds.height);
  return {
    x: clamp(area.x, bounds.x, bounds.x + bounds.width - width),
    y: clamp(area.y, bounds.y, bounds.y + bounds.height - height),
    width,
    height,
  };
}

/** Content drawn at its size divided by this number just covers the frame. */
export const getFitScale = (frame: Rect, content: Rect) =>
  Math.min(content.width / frame.width, content.height / frame.height);

export const scaleAtFixedPoint = ({ x, y, width, height }: Rect, scale: number, fixed: Point): Rect => ({
  x: fixed.x + (x - fixed.x) * scale,
  y: fixed.y + (y - fixed.y) * scale,
  width: width * scale,
  height: height * scale,
});
