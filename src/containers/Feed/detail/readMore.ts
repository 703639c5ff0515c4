/** In layout points: a third line that is wider has been cut, or is about to be. */
const FULL_LINE = 340;

/** Whether a text seems to go on after its third line. Android tells too little of its lines to rule that out. */
export function needsReadMore(lines: readonly { text: string; width: number }[], isAndroid: boolean) {
  const [, second, third] = lines;
  if (!second || !third?.text) return false;
  return (
    isAndroid ||
    third.width > FULL_LINE ||
    third.text.includes('\n') ||
    third.text.length >= second.text.length
  );
}
