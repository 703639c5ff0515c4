/*
 * Draws the invitation event from loaded data: the pictures and the buttons with their order come
 * from the event, and a press passes the button's key to `run`. The share button in the header
 * takes the same way with the key 'share' and is there even before the event is. The links to the
 * gifts and to the questions are fixed and don't depend on the event's buttons. Until there is an
 * event, the waiting view stands in its place.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ShareButton } from '@/components/Header';
import { Page, Waiting } from '@/components/Page';
import { CachedImage } from '@/components/Pictures';
import { AutoHeightFastImage } from '@/components/Pictures/proportions';
import { t } from '@/store/texts';
import { getFriendInviteImage } from '@/store/urls/media';
import { bottomSpace, color, font, line2x, unit2x } from '@/theme';
import { TextIndent } from './TextIndent';
import { useInviteEvent } from './useInviteEvent';

/**
 * Without a file name nothing is rendered, so an event may leave out any of its pictures. The
 * style sets only the width and leaves the height to the image component.
 */
const Picture = ({ file }: { file?: string }) =>
  !!file && <AutoHeightFastImage source={{ uri: getFriendInviteImage(file) }} style={styles.picture} />;

/** The running invitation event, as the operators have laid it out. */
export default function InviteStamp() {
  const navigation = useNavigation();
  const { data: event, hasFailed, retry, run } = useInviteEvent();
  // The image name serves as the React key, so two visible buttons must not share a picture.
  // `btnKey` picks both the action and the spoken label, so a new key also needs a text under
  // 'inviteEvent/button/'. An event without buttons still shows the gifts link.
  return (
    <Page buttons={[<ShareButton key="share" onClickButton={() => run('share')} />]} showHeaderBottom={false}>
      {event ? (
        <ScrollView showsVerticalScrollIndicator={false}>
          <Picture file={event.mainImage} />
          <Picture file={event.secondaryImage} />
          <View style={styles.buttons}>
            {event.buttons
              ?.filter(({ isVisible }) => isVisible)
              .map(({ image, btnKey }) => (
                <Pressable
                  key={image}
                  role="button"
                  aria-label={t(`inviteEvent/button/${btnKey}`)}
                  onPress={() => run(btnKey)}
                >
                  <CachedImage source={{ uri: getFriendInviteImage(image) }} style={styles.button} />
                </Pressable>
              ))}
            <Pressable role="link" hitSlop={unit2x(10)} onPress={() => navigation.navigate('InviteCoupon')}>
              <Text style={styles.gifts}>{t('myCoupon/headerTitle')}</Text>
            </Pressable>
          </View>
          <Picture file={event.eventNoticeImage} />
          <Pressable
            role="link"
            onPress={() => navigation.navigate('Question', { type: 'E' })}
            style={styles.notice}
          >
            <TextIndent leftComponent={<Text style={styles.small}>※</Text>} textStyle={styles.small}>
              {t('inviteStamp/noticeTitle/warn/link')}
            </TextIndent>
          </Pressable>
        </ScrollView>
      ) : (
        <Waiting error={hasFailed} onRetry={retry} />
      )}
    </Page>
  );
}

/**
 * The space at the lower edge is padding of the notice, not of the scroll content, so the grey
 * background fills it too.
 */
const styles = StyleSheet.create({
  picture: { width: '100%' },
  buttons: { alignItems: 'center', gap: unit2x(10), paddingTop: unit2x(10), paddingBottom: unit2x(40) },
  button: { width: unit2x(280), height: unit2x(50) },
  gifts: { ...font.baseR26, marginTop: unit2x(10), textDecorationLine: 'underline', color: color.gray_400 },
  notice: {
    paddingHorizontal: unit2x(18),
    paddingBottom: unit2x(30) + bottomSpace,
    backgroundColor: color.gray_50,
  },
  small: { ...font.baseR24, ...line2x(18), color: color.gray_700 },
});
