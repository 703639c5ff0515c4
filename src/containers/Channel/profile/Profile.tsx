/*
 * Shows a creator's face, name, tags and counts, with buttons to like the creator and to open
 * their YouTube page. The figures come from the profile that is passed in, while the buttons take
 * the id and name for requests and logs from the page's context. An accepted like is reported
 * upwards through onLiked.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { CreatorProfile } from '@/api/endpoints/channels';
import { logEvent } from '@/api/logging/analytics';
import { Band } from '@/components/Layout';
import { LikeButton, OutlinedButton } from '@/entities/like/LikeButton';
import { creatorLikes } from '@/entities/like/switches';
import { UserProfileImage } from '@/entities/person/UserProfileImage';
import { toastForPress } from '@/shared/toasts';
import { isMe } from '@/store/session';
import { t } from '@/store/texts';
import { color, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { creatorLog, useBCInfo } from '../model';
import { goYoutubePage } from '../navigate';
import { Nickname, Tags, UserActivity } from './pieces';

type ProfileProps = { creatorInfo: CreatorProfile; /** The server has taken a like. */ onLiked: () => void };

export function Profile({ creatorInfo, onLiked }: ProfileProps) {
  // The counts pass through Number, so digits in a string work too. The subscriber count is left
  // out at zero or when it isn't a number, whereas the video count is shown even at zero. On one's
  // own channel there are no buttons.
  const { img, name, partnerCnt, tags, rCnt, flower, memUserId } = creatorInfo;
  return (
    <>
      <UserProfileImage user={{ image: { uri: img } }} style={styles.face} />
      <View style={styles.card}>
        <Nickname nickname={name} isPartner={partnerCnt !== 0} />
        <Tags tags={tags} />
        <View style={styles.counts}>
          <UserActivity title={t('BC/userActivity/uploadedVideoCount')} count={Number(rCnt)} />
          {Number(flower) > 0 && (
            <UserActivity title={t('BC/userActivity/subscriber')} count={Number(flower)} />
          )}
        </View>
        {!isMe(memUserId) && <FeedbackButtons creatorInfo={creatorInfo} onLiked={onLiked} />}
      </View>
      <Band />
    </>
  );
}

function FeedbackButtons({ creatorInfo, onLiked }: ProfileProps) {
  const creator = useBCInfo();
  // The profile's own me gives the starting state, 1 meaning liked; what is drawn comes from
  // creatorLikes.use, and the press gets this same object.
  const like = { memId: creator.bcId, isLike: Number(creatorInfo.me) === 1, record: creatorInfo };
  const isLiked = creatorLikes.use(like);

  function onPressLike() {
    // Taken at the moment of the press, not in onTaken, which runs later.
    const toast = toastForPress();
    creatorLikes.press(like, {
      onTaken(isOn) {
        // Taking a like back ends here: the callback, the toast and the log entry belong to a new
        // like only.
        if (!isOn) return;
        onLiked();
        toast(t('addLike/creator'));
        logEvent('wish_creator', { ...creatorLog(creator), ce_name: 'wish_creator' });
      },
    });
  }
  function onPressSubscription() {
    goYoutubePage(creatorInfo.memUrl);
    logEvent('click_bc_youtube', creatorLog(creator));
  }

  return (
    <View style={styles.buttons}>
      <LikeButton isLiked={isLiked} onPress={onPressLike} />
      <OutlinedButton
        label={t('BC/unsubscribe')}
        icon={<Image source={images.ic_etc_youtube} style={styles.play} />}
        onPress={onPressSubscription}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  face: {
    alignSelf: 'center',
    marginTop: unit2x(18),
    width: unit2x(90),
    height: unit2x(90),
    borderRadius: unit2x(45),
  },
  card: {
    alignItems: 'center',
    marginTop: unit2x(34),
    paddingVertical: unit2x(20),
    borderTopLeftRadius: unit2x(15),
    borderTopRightRadius: unit2x(15),
    backgroundColor: color.white,
  },
  counts: { flexDirection: 'row', marginTop: unit2x(18), gap: unit2x(10) },
  buttons: { ...layout.flexRow, marginTop: unit2x(20), gap: unit2x(8) },
  play: { width: unit2x(16), height: unit2x(12) },
});
