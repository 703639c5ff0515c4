/** As the listener for attribution links expects a link's value. */
export const convertToAFLinkFormat = (text: string) =>
  text.replaceAll(':', '-').replaceAll('‘', '[').replaceAll('’', ']');
