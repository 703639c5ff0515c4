/*
 * Plays one person's video over the whole page, with a shade and the author's words on top. It
 * runs only while the viewer calls it current and the details haven't been opened from it. Errors
 * remount the player, and the end of the video is passed up to the viewer, which decides what
 * comes next.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gradient } from '@/components/Drawing/Gradient';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { t } from '@/store/texts';
import { contentUrl } from '@/store/urls/address';
import { convertVideoUrl, getProfileImgUri } from '@/store/urls/content';
import { replaceAll } from '@/store/utils/text';
import { color, font, isIPhoneX, layout, line2x, softTextShadow, unit2x, vh } from '@/theme';
import { VideoPlayer } from '@/video-player';
import type { VideoPlayerHandle } from '@/video-player/direct/types';

/** What somebody said in a video of their own. */
export interface VideoComment {
  THUMBNAIL_PATH: string;
  FILE_PATH: string;
  USER_ID: number;
  NICK: string;
  /** "YYYY-MM-DD" */
  YMD: string;
  ANS_NOTE: string;
}

type VideoCarouselProps = { item: VideoComment; isCurrent: boolean; onVideoEnd: () => void };

/**
 * `failures` is the player's key, so each error up to the tenth mounts a new player. After that
 * the number stays at 10, the state no longer changes and the retries end.
 */
const LOAD_RETRIES = 10;
const BUFFER = { beforePlaying: 2.5, ahead: 5 };
/** White words need a ground on a bright video. */
const SHADE = ['#00000059', '#00000000', '#00000000', '#00000099'] as const;

/** One page of the viewer. */
export function VideoCarousel({ item, isCurrent, onVideoEnd }: VideoCarouselProps) {
  const navigation = useNavigation();
  const player = useRef<VideoPlayerHandle>(null);
  // Set on the way to the details. Coming back doesn't clear it, only the player's `onPlay` does,
  // so the video waits for the person to start it.
  const [isPausedForDetails, setPausedForDetails] = useState(false);
  const [failures, setFailures] = useState(0);
  const paused = !isCurrent || isPausedForDetails;
  // Tells the mounted player of each change through its handle. A player remounted after an error
  // doesn't run this effect again and relies on the `paused` prop.
  useEffect(() => player.current?.setPauseVideo(paused), [paused]);

  function openDetails() {
    // Stops the video first, since this page can stay mounted beneath the details.
    setPausedForDetails(true);
    navigation.navigate('RozozaDetail', { item });
  }

  return (
    <View style={layout.flex}>
      <VideoPlayer
        key={failures}
        ref={player}
        source={{ uri: convertVideoUrl(item.FILE_PATH) }}
        poster={{ uri: contentUrl(item.THUMBNAIL_PATH) }}
        paused={paused}
        resizeMode="cover"
        buffer={BUFFER}
        isFullScreen
        disableVolume
        controlTimeout={5000}
        seekColor={color.primary_pink}
        backgroundStyle={styles.video}
        onError={() => setFailures(Math.min(LOAD_RETRIES, failures + 1))}
        onPlay={() => setPausedForDetails(false)}
        onEnd={onVideoEnd}
      />
      <Gradient colors={SHADE} locations={[0, 0.2, 0.4, 0.65]} direction="down" style={styles.shade} />
      {renderCreatorView(item, openDetails)}
    </View>
  );
}

/**
 * Called as a plain function, not as a component, so it can't hold hooks of its own. The dashes of
 * `YMD` are shown as dots, and the words are cut after two lines; the link leads to the rest.
 */
const renderCreatorView = (item: VideoComment, openDetails: () => void) => (
  <View style={styles.author}>
    <View style={styles.who}>
      <UserProfileImage user={{ image: { uri: getProfileImgUri(item.USER_ID) } }} style={styles.face} />
      <View>
        <Text style={[styles.text, font.baseB28]}>{item.NICK}</Text>
        <Text style={[styles.text, font.baseR24]}>{replaceAll(item.YMD, '-', '.')}</Text>
      </View>
    </View>
    <Text numberOfLines={2} style={styles.text}>
      {item.ANS_NOTE}
    </Text>
    <Text role="link" style={[styles.text, styles.link]} onPress={openDetails}>
      {t('videoComments/details')}
    </Text>
  </View>
);

/**
 * The shade covers the whole player and must let touches through, or the controls beneath couldn't
 * be reached. The author's block does the same with `box-none`, but its children, such as the
 * link, still take theirs.
 */
const styles = StyleSheet.create({
  video: { flex: 1, backgroundColor: color.black },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  author: {
    position: 'absolute',
    top: vh(66) + (isIPhoneX() ? unit2x(20) : 0),
    left: unit2x(18),
    right: unit2x(18),
    alignItems: 'flex-start',
    gap: unit2x(8),
    pointerEvents: 'box-none',
  },
  who: { ...layout.flexRow, gap: unit2x(8) },
  face: { width: unit2x(40), height: unit2x(40), borderRadius: unit2x(20) },
  text: { ...font.baseR28, ...line2x(20), ...softTextShadow(4), color: color.white },
  link: { textDecorationLine: 'underline' },
});
