/*
 * A strip of developer buttons for requests and uploads, fed by one text input and a list of
 * picked pictures. Some buttons come ready-made from the bench, and the others are built here
 * because they need that text or those pictures. The map is made anew at each render, so a press
 * works with the current input. What a button does with the text differs: some read it as a feed
 * id, others pass it on as it stands.
 */
import { useState } from 'react';
import { graphqlApi } from '@/api/graphql';
import { checkAlbumPermission, openImgPicker } from '@/api/media';
import { mediaUploader } from '@/api/uploads';
import { LoadingSpinner } from '@/components/Loading';
import { CachedImage } from '@/components/Pictures';
import { FeedsRegister } from '@/entities/post/FeedsRegister';
import { permissions } from '@/platform/permissions';
import { useOnMount } from '@/store/hooks/timing';
import { contentUrl } from '@/store/urls/address';
import { listFeeds, reviewCalls, shopCalls, storageCalls } from './bench/calls';
import * as uploads from './bench/uploads';
import { attempt, DevInput, Line, Strip, TextButtons, type Actions } from './parts';

/** Fires requests and uploads by hand, with fixed test values. */
export default function UploadTrigger() {
  const [actionString, setActionString] = useState('');
  const [showSpinner, setShowSpinner] = useState(false);
  const [candidateImages, setCandidateImages] = useState<string[]>([]);
  // Leading digits are enough: '12ab' gives 12. Empty text, or text that starts with a letter,
  // gives NaN.
  const feedId = Number.parseInt(actionString, 10);

  // The camera is asked for only after the album check has resolved, so the two requests don't
  // overlap.
  useOnMount(attempt(() => checkAlbumPermission().then(() => permissions.request('CAMERA'))));

  // The order of the entries is the order of the buttons. With spreads in between, a later entry
  // replaces an earlier one of the same name.
  const buttons: Actions = {
    ...shopCalls,
    fList: listFeeds,
    fDetail: () => graphqlApi.detailFeeds(feedId),
    fModify: () => FeedsRegister.modifyFeeds(feedId).setText('바꿨어요!!!', '큅큅!!!!!').modify(),
    fFeeds: uploads.postTextFeeds,
    // Takes only the first picture and does nothing while the list is empty.
    supportImages: () => candidateImages[0] && mediaUploader.uploadUserSupportImage(candidateImages[0]),
    async fImages() {
      setShowSpinner(true);
      // The spinner is taken down in finally, so a failed upload doesn't leave it turning.
      await uploads.postImageFeeds(candidateImages).finally(() => setShowSpinner(false));
    },
    async addImage() {
      const path = await openImgPicker({ width: 2048, height: 2048, croppingSize: 600, forceJpg: true });
      // Pictures are added to the end and stay after an upload, so a further press sends them
      // again. A picker closed without a choice adds nothing.
      if (path) setCandidateImages((old) => [...old, path]);
    },
    fS3: () => uploads.postByHand(candidateImages),
    ...storageCalls,
    text: () => graphqlApi.endReview(uploads.testReview(actionString), 0, 0),
    Image: () => uploads.onUploadImage(actionString),
    Multi: () => uploads.onUploadMultiImage(actionString),
    Video: uploads.onUploadVideo,
    ...reviewCalls,
  };

  return (
    <>
      <Strip>
        <CachedImage source={{ uri: contentUrl('class/badge/seasonal.png') }} />
        <Line>[스티커]</Line>
        <DevInput maxLength={200} onChangeText={setActionString} />
        <TextButtons actions={buttons} />
      </Strip>
      {showSpinner && <LoadingSpinner />}
    </>
  );
}
