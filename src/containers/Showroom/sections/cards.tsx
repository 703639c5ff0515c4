/*
 * Shows the home block's box and buttons, the sponsored mark and the ad banners on one page. It
 * holds no state and passes no press handlers, so it is there to look at. The four buttons cover
 * plain, filled, round and round filled, the round ones in bold.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AdBanners } from '@/components/AdBanners';
import { SponsoredMark } from '@/components/AdTracking';
import { Box, Button } from '@/components/HomeBlock';
import { Page, Shelf } from '@/components/Shelf';
import { RANKING } from '@/store/constants/ads';
import { c, font, line2x, unit2x } from '@/theme';

export const title = '카드';

export const Content = () => (
  <Page>
    <Shelf name="Box, Button">
      <Box style={styles.box}>
        <View style={styles.content}>
          <Text style={[font.baseR28, line2x(20), c.gray_800]}>오늘의 피부에 맞는 화장품을 찾아볼까요?</Text>
          <View style={styles.row}>
            <Button>나중에</Button>
            <Button fill>찾아보기</Button>
            <Button round bold>
              더 보기
            </Button>
            <Button round fill bold>
              시작하기
            </Button>
          </View>
        </View>
      </Box>
    </Shelf>
    <Shelf name="SponsoredMark">
      <View style={styles.row}>
        <SponsoredMark isAdvertisement />
        <Text style={[font.baseR28, c.gray_800]}>촉촉한 과즙 틴트</Text>
      </View>
    </Shelf>
    <Shelf name="AdBanners">
      <AdBanners location={RANKING} />
    </Shelf>
  </Page>
);

/**
 * The padding sits on `content` inside the Box, not on the Box itself. `row` serves both the
 * buttons and the sponsored line, so a change to its gap moves both.
 */
const styles = StyleSheet.create({
  box: { marginLeft: 0 },
  content: { padding: unit2x(16), rowGap: unit2x(14) },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: unit2x(6) },
});
