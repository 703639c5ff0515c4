import { useEffect } from 'react';

/** The page has shown the sign since before any script ran; it only has to go with the intro. */
export function IntroPicture() {
  useEffect(() => () => document.getElementById('intro')?.remove(), []);
  return null;
}
