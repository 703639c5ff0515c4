/** Where a face belongs in an upright picture, on a sheet of this size. The drawn one stands just there. */
export const FACE_GUIDE = {
  width: 300,
  height: 400,
  face: { x: 150, y: 200, across: 91, down: 112 },
  lips: 'M124 257.2q13 -10.4 26 -3.9q13 -6.5 26 3.9q-26 22.1 -52 0Z',
  mouth: { x: 150, y: 259, across: 36, down: 18 },
};
