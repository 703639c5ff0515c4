import { useState } from 'react';
import { PromisePool } from '@/api/uploads/promisePool';
import type { Rect } from '@/components/Crop';
import type { Size } from '@/platform/photos';
import { showShortToast } from '@/shared/toasts';
import { MAX_IMAGE_ATTACHMENTS } from '@/store/constants/app';
import { useSharedState } from '@/store/hooks/sharedState';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { largestCrop, toCroppedImage, type CroppingPhoto, type LibraryPhoto } from '../imageViewer/crop';
import type { WriterContexts } from './writerState';

type Choice = { selection: LibraryPhoto[]; shown?: LibraryPhoto };

const showingLast = (selection: LibraryPhoto[], shown?: LibraryPhoto): Choice => ({
  selection,
  shown: selection.at(-1) ?? shown,
});

/** A tap chooses a photo; on a chosen one it first shows it, and then lets it go. */
function tapPhoto(choice: Choice, photo: LibraryPhoto): Choice {
  const { selection, shown } = choice;
  const others = selection.filter(({ uri }) => uri !== photo.uri);
  if (others.length < selection.length)
    return shown?.uri === photo.uri ? showingLast(others, shown) : { selection, shown: photo };
  return selection.length < MAX_IMAGE_ATTACHMENTS ? showingLast([...selection, photo]) : choice;
}

/** Which photos are chosen, and which part of each. */
export function useCropping(shared: WriterContexts) {
  const screen = useScreen();
  const [croppedImages, setCroppedImages] = useSharedState(shared.croppedImages);
  const [aspectRatio, setAspectRatio] = useSharedState(shared.aspectRatio);
  const [choice, setChoice] = useState<Choice>({ selection: [] });
  // Changed in place: a moving finger must not draw the grid again.
  const [areas, setAreas] = useState(() => ({ edition: 0, crops: new Map<string, Rect>() }));
  const [handedOn, setHandedOn] = useState({ photos: [] as LibraryPhoto[], croppedImages });
  const ratio = aspectRatio.width / aspectRatio.height;

  // The later steps may take photos out.
  if (handedOn.croppedImages !== croppedImages) {
    const left = handedOn.photos.filter(({ uri }) =>
      croppedImages.some(({ originalUri }) => originalUri === uri),
    );
    setHandedOn({ ...handedOn, croppedImages });
    setChoice(showingLast(left, choice.shown));
  }

  const getCroppingPhoto = (photo: LibraryPhoto): CroppingPhoto => ({
    ...photo,
    cropData: areas.crops.get(photo.uri) ?? largestCrop(photo, ratio),
  });

  return {
    ...choice,
    aspectRatio,
    ratio,
    /** Changes whenever all crops start anew. */
    edition: areas.edition,
    getCroppingPhoto,
    tap: (photo: LibraryPhoto) => setChoice((old) => tapPhoto(old, photo)),
    /** The chosen photos stay, whichever album they are from. */
    startAlbum: () => setChoice(showingLast(choice.selection)),
    updateCropArea: (uri: string, crop: Rect) => void areas.crops.set(uri, crop),
    updateAspectRatio: ({ width, height }: Size) => {
      setAspectRatio({ width, height });
      setAreas({ edition: areas.edition + 1, crops: new Map() });
    },
    /** Hands the chosen photos on, cut. One that can't be cut is left out; false when none is left. */
    cutAll: async () => {
      setHandedOn({ ...handedOn, photos: choice.selection });
      // All at once would not fit into the memory of many phones.
      const pool = new PromisePool(2);
      const cut = await Promise.all(
        choice.selection.map((photo) => pool.open(() => toCroppedImage(getCroppingPhoto(photo)))),
      );
      const images = cut.filter((image) => image !== null);
      setCroppedImages(images);
      if (images.length < cut.length) screen.whenBack(() => showShortToast(t('feed/picker/alert')));
      return images.length > 0;
    },
  };
}

export type Cropping = ReturnType<typeof useCropping>;
