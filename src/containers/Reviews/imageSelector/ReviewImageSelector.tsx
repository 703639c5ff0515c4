/*
 * Checks the media permission, then shows the album grid and, the first time, a guide to
 * uploading. The chosen files live in shared state that the route's params point to, so confirming
 * writes there and goes back, with no result passed through navigation. The current album is held
 * here, and its group name is the grid's key: another album mounts a new ImageSelector.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { checkMediaPermission, getAlertButtonForOpeningSetting } from '@/api/media/permissions';
import { Page } from '@/components/Page';
import { createDefaultAlbum, type LibraryAsset } from '@/components/PhotoAlbums/library';
import { redDotNames } from '@/components/RedDot/names';
import { useRedDot } from '@/components/RedDot/useRedDot';
import type { ScreenProps } from '@/components/screens';
import { CustomModalize, type SheetHandle } from '@/components/Sheet';
import { showAlert } from '@/platform/alert';
import { useSharedState } from '@/store/hooks/sharedState';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { MediaReviewNoticeContents } from '../parts/MediaReviewNoticeContents';
import { ImageSelector } from './ImageSelector';

export default function ReviewImageSelector({ route }: ScreenProps<'ReviewImageSelector'>) {
  const screen = useScreen();
  const [uploadFiles, setUploadFiles] = useSharedState(route.params.uploadFilesContext);
  const [isAllowed, setAllowed] = useState(false);
  const [album, setAlbum] = useState(createDefaultAlbum);
  const [isGuideNew, setGuideNew] = useRedDot(redDotNames.mediaUploadGuide, true);
  const guide = useRef<SheetHandle>(null);

  const handleBack = () => screen.goBack();

  // Without permission there is nothing to stay for, so both buttons of the alert are given
  // handleBack.
  const initialize = useEffectEvent(async () => {
    if (await checkMediaPermission()) setAllowed(true);
    else if (await screen.isBack()) {
      showAlert(t('permission/camera/title'), t('permission/camera/note'), [
        getAlertButtonForOpeningSetting(handleBack),
        { text: t('ok'), onPress: handleBack },
      ]);
    }
  });
  useEffect(() => void initialize(), []);

  // Clears the flag as soon as the guide opens, so closing it or leaving the screen doesn't bring
  // it back.
  const initShowUploadGuidePopup = useEffectEvent(() => {
    if (!isGuideNew) return;
    guide.current?.open();
    setGuideNew(false);
  });
  // Only once the grid shows, or the guide would be spent behind the question for the permission.
  useEffect(() => {
    // Leaving within the 300 ms clears the timer, and the guide then stays new for the next visit.
    const timer = isAllowed ? setTimeout(() => initShowUploadGuidePopup(), 300) : undefined;
    return () => clearTimeout(timer);
  }, [isAllowed]);

  // Writes the files before going back; leaving by the back button skips this and keeps the
  // earlier list.
  function handleClickNext(assets: LibraryAsset[]) {
    setUploadFiles(assets);
    handleBack();
  }

  // ImageSelector reads the photo library as soon as it mounts, so it must not be rendered before
  // the permission is given.
  if (!isAllowed) return <Page>{null}</Page>;
  return (
    <>
      <ImageSelector
        key={album.groupName}
        album={album}
        uploadFiles={uploadFiles}
        onChangeAlbum={setAlbum}
        onClickBack={handleBack}
        onClickNext={handleClickNext}
      />
      <CustomModalize ref={guide} aria-label={t('reviewInput/photoGuide')}>
        <MediaReviewNoticeContents onCloseModal={() => guide.current?.close()} />
      </CustomModalize>
    </>
  );
}
