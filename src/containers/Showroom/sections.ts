import type { ComponentType } from 'react';

/** What a `<name>.showroom.tsx` anywhere in `src` exports, to become a page of the showroom by itself. */
export interface Section {
  title: string;
  Content: ComponentType;
}

/** Only a browser can be steered into the showroom, so phones pack none of its pages. */
export const sections: (Section & { name: string })[] = [];
