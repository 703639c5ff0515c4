/**
 * Types the exports of `setup.mjs` for the scripts in TypeScript.
 */
export function installPackages(): void;
export function findBrowser(): string | undefined;
