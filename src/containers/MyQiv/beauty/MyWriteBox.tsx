/*
 * Shows how many feeds and reviews the user has written, as two halves of one box. Both halves are
 * drawn from one small list and lead to the same page, on different tabs.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { logEvent } from '@/api/logging/analytics';
import type { MyProfileInfo } from '@/entities/person/profile';
import navigation from '@/store/navigation';
import { t } from '@/store/texts';
import { color, font, layout, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { formatCount } from './model';

/**
 * The counts keep their names from the profile info, while the nested profile is passed under
 * another name, to be handed on to the next page.
 */
type MyWriteBoxProps = Pick<MyProfileInfo, 'myFeedsCount' | 'myReviewCount'> & {
  userProfile: MyProfileInfo['profile'];
};

export function MyWriteBox({ userProfile, myFeedsCount, myReviewCount }: MyWriteBoxProps) {
  // The order is meaningful: the index becomes the tab opened on the MyWrite page, 0 for feeds and
  // 1 for reviews. It also places the dividing line, which only halves after the first draw at
  // their left edge.
  const halves = [
    { icon: images.icon_feed_2, label: 'tab/feed', count: myFeedsCount, event: 'Myqiv_click_feedlist' },
    { icon: images.icon_feed, label: 'tab/review', count: myReviewCount, event: 'Myqiv_click_reviewlist' },
  ];
  return (
    <View style={styles.box}>
      {halves.map(({ icon, label, count, event }, tab) => (
        <Pressable
          key={label}
          role="link"
          style={styles.half}
          onPress={() => {
            // The profile goes along as a param, so the page gets it from here together with the
            // tab.
            navigation.navigate('MyWrite', { tab, userProfile });
            logEvent(event);
          }}
        >
          {tab > 0 && <View style={styles.line} />}
          <Image source={icon} style={styles.icon} />
          <Text style={styles.text}>{`${t(label)} ${formatCount(count)}`}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The dividing line is placed absolutely, so it takes no width and both halves stay equal with
 * their contents centered.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: unit2x(52),
    marginTop: unit2x(12),
    marginHorizontal: unit2x(16),
    borderWidth: 1,
    borderColor: color.gray_100,
    borderRadius: unit2x(10),
  },
  half: { ...layout.center, flex: 1, flexDirection: 'row', columnGap: unit2x(6) },
  line: { position: 'absolute', left: 0, width: 1, height: unit2x(20), backgroundColor: color.gray_100 },
  icon: { width: unit2x(20), height: unit2x(20) },
  text: { ...font.baseB28, color: color.gray_800 },
});
