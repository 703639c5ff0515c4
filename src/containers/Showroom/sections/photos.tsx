/*
 * Lets photos be chosen, shot, shrunk and uploaded, and shows the results. The pickers and the
 * camera all write to photos, which the shrink and upload rows then read, so choosing comes first.
 * Uploading leaves photos as it is and fills stored, from which the second gallery builds its
 * addresses. Videos take a separate path and leave only a line of text.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  createImageThumbnails,
  openCamera,
  openImgPicker,
  openVideoPicker,
  type PickedImage,
} from '@/api/media';
import { mediaUploader } from '@/api/uploads';
import { CachedImage } from '@/components/Pictures';
import { PressRow } from '@/components/PressRow';
import { Page, Shelf } from '@/components/Shelf';
import { REVIEW_THUMBNAIL_SIZE } from '@/store/constants/app';
import { makeCommentImageUrl } from '@/store/urls/media';
import { bg, c, font, unit2x } from '@/theme';

export const title = '사진';

/**
 * Each uri doubles as the React key, which presumes that no address occurs twice in one list.
 */
const Pictures = ({ label, uris }: { label: string; uris: string[] }) => (
  <View aria-label={label} role="list" style={styles.pictures}>
    {uris.map((uri) => (
      <CachedImage key={uri} role="listitem" source={{ uri }} style={[bg.gray_50, styles.picture]} />
    ))}
  </View>
);

export function Content() {
  const navigation = useNavigation();
  const [photos, setPhotos] = useState<PickedImage[]>([]);
  const [stored, setStored] = useState<string[]>([]);
  const [video, setVideo] = useState('아직 고르지 않았어요');

  // A null or undefined result keeps the current photos. A returned list replaces them and is not
  // appended.
  const pickMany = async () =>
    setPhotos((await openImgPicker({ cropping: false, multiple: true })) ?? photos);
  // Wraps one path in a single-item list, with the path standing in for the filename. An undefined
  // or empty path skips setPhotos, so the earlier photos stay.
  const show = (path: string | undefined) => path && setPhotos([{ path, filename: path }]);
  // The copies replace the originals in photos, so a later upload sends the small versions and a
  // second press works on the copies.
  const shrink = async () => {
    const copies = await createImageThumbnails(
      photos.map(({ path }) => path),
      REVIEW_THUMBNAIL_SIZE,
    );
    setPhotos(copies.map((path) => ({ path, filename: path })));
  };
  const pickVideo = async () => {
    const picked = await openVideoPicker();
    // Two kinds of missing result are told apart. undefined leaves the text alone, whereas another
    // result without a first filename, such as null or an empty list, shows the message about
    // 100MB.
    if (picked !== undefined) setVideo(picked?.[0]?.filename ?? '100MB보다 큰 동영상이에요');
  };
  const openPicker = () =>
    navigation.navigate('PhotoPicker', {
      // Passed as a route param, so the picker screen can hand its choice back to this page. Its
      // items carry a uri, which is copied to path because the gallery and shrink read that field.
      onCloseAndSave: (chosen) => setPhotos(chosen.map(({ uri }) => ({ path: uri, filename: uri }))),
    });

  return (
    <Page>
      <Shelf name="PhotoPicker">
        <PressRow text="사진첩에서 고르기" onPress={openPicker} />
      </Shelf>
      <Shelf name="openImgPicker">
        <PressRow text="여러 장 고르기" onPress={pickMany} />
        <PressRow text="한 장 자르기" onPress={async () => show(await openImgPicker())} />
        <PressRow
          text="12MB까지만 고르기"
          onPress={async () => show(await openImgPicker({ limitImageSize: true }))}
        />
      </Shelf>
      <Shelf name="openCamera">
        <PressRow text="찍기" onPress={async () => show(await openCamera({ cropperCircleOverlay: true }))} />
      </Shelf>
      <Shelf name="openVideoPicker">
        <PressRow text="동영상 고르기" onPress={pickVideo} />
        <Text style={[font.baseR24, c.gray_400]}>{video}</Text>
      </Shelf>
      <Shelf name="createImageThumbnails, mediaUploader">
        <Pictures label="고른 사진" uris={photos.map(({ path }) => path)} />
        <PressRow text="작게 만들기" onPress={shrink} />
        <PressRow
          text="올리기"
          onPress={async () => setStored(await mediaUploader.multipleUploadToCommentPhoto(photos))}
        />
        <Pictures label="올린 사진" uris={stored.map(makeCommentImageUrl)} />
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: unit2x(4) },
  picture: { width: unit2x(60), height: unit2x(60) },
});
