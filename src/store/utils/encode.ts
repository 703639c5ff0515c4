/** A text that was cut within an emoji ends with half of it, which no address can hold. */
export const wellFormed = (text: string) => text.replace(/[\ud800-\udfff]/gu, '\ufffd');

/** A value as part of an address. */
export const encode = (value: unknown) => encodeURIComponent(wellFormed(String(value)));
