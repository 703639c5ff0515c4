/** Settings that a person laid over the build; a phone has none. */
export const overrides: Record<string, string> = {};

/** True in builds for development and tests, where the app can be steered from outside. */
export const steerable = false;
