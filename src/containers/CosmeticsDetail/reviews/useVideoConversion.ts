import { useState } from 'react';
import { checkForConverting } from '@/entities/review/media/conversion';

/**
 * Whether a card may show its video's thumbnail. A thumbnail that fails is looked for again, and the card shows
 * the progress bar meanwhile: once for each video, or a lost one would keep it busy for ever.
 */
export function useVideoConversion(video: string | undefined) {
  const [waited, setWaited] = useState<{ video: string; isOver: boolean }>();
  const isEndedConvert = !waited || waited.video !== video || waited.isOver;
  const end = () => setWaited((now) => (now && now.video === video ? { ...now, isOver: true } : now));

  return {
    isEndedConvert,
    onConverting: () => {
      if (!video || waited?.video === video) return;
      setWaited({ video, isOver: false });
      void checkForConverting(video).then((isConverted) => isConverted && end());
    },
    /** A failed thumbnail also reports the end of its loading, which says nothing of the conversion. */
    onChangeConvert: () => {
      if (!isEndedConvert) end();
    },
  };
}
