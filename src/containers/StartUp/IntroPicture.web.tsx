/** The page itself has shown the sign since before any script ran. */
export const IntroPicture = () => null;
