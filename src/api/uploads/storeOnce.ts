/**
 * Remembers which files are stored. A form that is sent again then names the same ones: with other names it would
 * be another press for the server, and written twice.
 */
export function storeOnce<Outcome>(
  store: (path: string) => Promise<Outcome>,
  isStored: (outcome: Outcome) => boolean = Boolean,
) {
  const stored = new Map<string, Outcome>();
  return async (path: string): Promise<Outcome> => {
    const known = stored.get(path);
    if (known !== undefined) return known;
    const outcome = await store(path);
    if (isStored(outcome)) stored.set(path, outcome);
    return outcome;
  };
}
