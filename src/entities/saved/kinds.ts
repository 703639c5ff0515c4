/** The data type under which a profile lists each kind of saved thing, */
export const selectedTabType = { cosmetics: 'C', brand: 'F', creator: 'E' } as const;

/** and the kind of like that counts and removes it. */
export const selectedTabApiCode = { cosmetics: 'C', brand: 'D', creator: 'B' } as const;
