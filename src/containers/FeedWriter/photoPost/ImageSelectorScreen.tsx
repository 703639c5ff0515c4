/*
 * Opens the photo writer: asks for access to the library, lets an album and its photos be chosen,
 * cuts them and goes on to the cosmetics step. The shared contexts are set up here, given to
 * `useCropping` and passed along in the route's params, so the steps work on one state. Until
 * access is granted, neither the album title nor the selector is mounted. The album list slides
 * over the selector and reports back through `onChangeAlbum`.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { checkAlbumPermission, getAlertButtonForOpeningSetting } from '@/api/media';
import { SlideAnimator } from '@/components/Animation';
import { LoadingWindow } from '@/components/Loading';
import { AlbumSelector } from '@/components/PhotoAlbums/AlbumSelector';
import { createDefaultAlbum, type PhotoAlbum } from '@/components/PhotoAlbums/library';
import { showAlert } from '@/platform/alert';
import { useBusyCallback } from '@/store/hooks/useBusy';
import { useScreen } from '@/store/navigation/screen';
import { t } from '@/store/texts';
import { color, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { useExitQuestion } from '../leaving';
import { validatePhoto } from '../rules';
import { WriterPage } from '../WriterPage';
import { ImageSelector } from './ImageSelector';
import { UnderFade } from './UnderFade';
import { useCropping } from './useCropping';
import { useWriterContexts } from './writerState';

/** Whether photos may be read. Who says no is led out of the writer. */
function useLibraryAccess() {
  const screen = useScreen();
  // Starts as false, so the page shows its frame without photos while the question is open.
  const [isGranted, setGranted] = useState(false);
  useEffect(() => {
    const leave = () => screen.goBack();
    async function ask() {
      if (await checkAlbumPermission()) setGranted(true);
      else if (await screen.isBack()) {
        // `leave` is given to both buttons, the one for the settings too, because the writer has
        // nothing to offer without photos.
        showAlert(t('permission/camera/title'), t('permission/camera/note'), [
          getAlertButtonForOpeningSetting(leave),
          { text: t('ok'), onPress: leave },
        ]);
      }
    }
    // Kept as an inner function because React takes what an effect returns for its cleanup, which
    // a promise can't be.
    void ask();
  }, [screen]);
  return isGranted;
}

/** The first step of a photo post: choosing and cutting. */
export default function ImageSelectorScreen() {
  const navigation = useNavigation();
  const screen = useScreen();
  const sharedStateContexts = useWriterContexts();
  const cropping = useCropping(sharedStateContexts);
  const isGranted = useLibraryAccess();
  useExitQuestion('alert/feedWriter/exit');
  // The function itself is passed, so React calls it for the first render only.
  const [album, setAlbum] = useState(createDefaultAlbum);
  const [isListOpen, setListOpen] = useState(false);

  // Cutting takes time, so `isBack` is asked after it and before navigating. When `cutAll` gives a
  // falsy result, the screen stays where it is with no navigation.
  const [isBusy, onClickNext] = useBusyCallback(async () => {
    if ((await cropping.cutAll()) && (await screen.isBack()))
      navigation.navigate('FeedWriterCosmetic', { sharedStateContexts });
  });

  function onChangeAlbum(chosen: PhotoAlbum) {
    setListOpen(false);
    // Choosing the current album again only closes the list. Going on would call `startAlbum`
    // though nothing has changed. Albums are compared by `groupName`, as the chosen object may be
    // another one.
    if (chosen.groupName === album.groupName) return;
    setAlbum(chosen);
    cropping.startAlbum();
  }

  // Decides both the look of the button and whether it has a handler, so cutting can't start with
  // a selection that doesn't pass.
  const isReady = validatePhoto(cropping.selection);
  return (
    <WriterPage
      action={{ label: t('next'), isReady, onPress: isReady ? () => void onClickNext() : undefined }}
      cover={isBusy && <LoadingWindow />}
      title={
        isGranted && (
          <Pressable
            role="button"
            aria-expanded={isListOpen}
            hitSlop={unit2x(10)}
            onPress={() => setListOpen(!isListOpen)}
            style={styles.title}
          >
            <Text numberOfLines={1} style={styles.album}>
              {album.displayName}
            </Text>
            <Image source={images.ic_8_triangle_bk} style={[styles.triangle, isListOpen && styles.turned]} />
          </Pressable>
        )
      }
    >
      <View style={styles.body}>
        {isGranted && (
          <UnderFade id={album.groupName} duration={200}>
            <ImageSelector album={album} cropping={cropping} />
          </UnderFade>
        )}
        {isListOpen && (
          <SlideAnimator initialPlay fromTop style={styles.albums}>
            <AlbumSelector onSelect={onChangeAlbum} />
          </SlideAnimator>
        )}
      </View>
    </WriterPage>
  );
}

/**
 * `body` clips its content, so the album list that slides in from the top stays below the header.
 * `albums` covers the body completely with an opaque background, hiding the selector, which stays
 * mounted beneath.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: unit2x(6) },
  album: { ...font.baseB32, color: color.gray_800 },
  triangle: { width: unit2x(8), height: unit2x(8) },
  turned: { transform: [{ rotate: '180deg' }] },
  body: { flex: 1, overflow: 'hidden' },
  albums: { position: 'absolute', inset: 0, backgroundColor: color.white },
});
