/*
 * Collects the showroom's sections from the modules that match two file patterns.
 */
import type { Section } from './sections';

declare global {
  interface ImportMeta {
    glob<Exports>(files: string[], options: { eager: true }): Record<string, Exports>;
  }
}

const files = import.meta.glob<Section>(['./sections/*.tsx', '/src/**/*.showroom.tsx'], { eager: true });

/**
 * `/src/a/chips.showroom.tsx` becomes `chips`: the folders go, then everything from the first dot.
 */
export const sections = Object.entries(files).map(([file, { title, Content }]) => ({
  name: file.replace(/^.*\/|\..*$/g, ''),
  title,
  Content,
}));
