/**
 * Holds the picker's one text, with a `place` to fill in.
 */
export const texts = {
  'photoPicker/photo': '사진 {{place}}',
};
