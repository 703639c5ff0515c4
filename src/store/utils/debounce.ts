/** Milliseconds between two accepted presses of the same button. */
export const debounceShortTime = () => 300;
export const debounceDefaultTime = () => 500;
export const debounceLongTime = () => 1000;
