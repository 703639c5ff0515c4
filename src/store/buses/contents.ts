const removers = new Map<string, () => void>();
const marked = new Set<string>();

/** Says how what a screen has loaded is let go. A later call under the same name replaces the earlier one. */
export const registerContent = (name: string, remove: () => void) => void removers.set(name, remove);

/** Marks a content as no longer needed. */
export const updateContent = (name: string) => void marked.add(name);

/** Lets go of all that was marked. */
export function shouldRemoveContent() {
  for (const name of marked) removers.get(name)?.();
  marked.clear();
}
