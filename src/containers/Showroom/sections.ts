import type { ComponentType } from 'react';

/** What a file in `sections/` exports. Every file there becomes a page of the showroom by itself. */
export interface Section {
  title: string;
  Content: ComponentType;
}

declare const require: {
  context(folder: string, deep: boolean, files: RegExp): { keys(): string[]; (key: string): Section };
};

const files = require.context('./sections', false, /\.tsx$/);

export const sections = files
  .keys()
  .map((key) => ({ name: key.replace(/^\.\/|\.tsx$/g, ''), ...files(key) }));
