/*
 * Shares a result in steps that depend on each other: capture the view, upload the picture, make a
 * link with its address, then open the system's share sheet. `makeLink` throws as soon as a step
 * yields nothing, and `share` handles all such failures in one place.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { logError } from '@/api/logging/errors';
import { mediaUploader } from '@/api/uploads';
import { getCenterTitle } from '@/entities/cosmetic/matchingScore';
import { captureView } from '@/platform/capture';
import { generateUri, previewFactories, shareSystem } from '@/shared/links';
import { useSingleRunCallback } from '@/store/hooks/useSingleRun';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { alertWithOK } from '@/store/utils/alerts';
import type { ResultCosmetic } from './analysis';
import { cosmeticMatchingShareLog } from './logs';

/** Shares a link to the cosmetic, with a picture of the view that `pictured` is given to. */
export function useResultShare(cosmetic: ResultCosmetic, score: number) {
  // Has to be attached to a mounted view before sharing starts; otherwise there is no picture and
  // no link.
  const pictured = useRef<View>(null);
  const [isSharing, setSharing] = useState(false);
  const screen = useScreen();
  const resultName = getCenterTitle(score);
  const title = t('share/cosmeticMatchingResult/title', resultName);

  const getShareShareImageUri = async () => pictured.current && captureView(pictured.current);

  async function makeLink() {
    const picture = await getShareShareImageUri();
    if (!picture) throw new Error('no picture');
    const upload = () => mediaUploader.uploadProfileSharingImage(picture);
    // The second upload runs only if the first came back with nothing. An upload that rejects is
    // not repeated but goes straight to the catch in `share`.
    const imageUri = (await upload()) ?? (await upload());
    if (!imageUri) throw new Error('the picture was not stored');
    const { shopId, goodsNo, optionNo } = cosmetic;
    const subTitle = t('share/cosmeticMatchingResult/subTitle');
    const url = await generateUri(
      previewFactories.cosmeticMatchingResult(shopId, goodsNo, optionNo, imageUri, title, subTitle),
    );
    if (!url) throw new Error('no link');
    return url;
  }

  const share = useSingleRunCallback(async () => {
    setSharing(true);
    const url = await makeLink().catch((error: unknown) => logError('cosmeticMatchingResult share', error));
    setSharing(false);
    // The user may have left during the upload; then neither the share sheet nor an alert should
    // appear, and no share is logged.
    if (!screen.isShown()) return;
    if (url) {
      cosmeticMatchingShareLog(cosmetic, resultName);
      await shareSystem(title, url);
    } else alertWithOK(t('error/share'));
  });

  return { pictured, isSharing, onClickResultShare: () => void share() };
}
