import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import {
  CustomHeader,
  HeaderWithoutSafeArea,
  HomeButton,
  MainTextTitleHeader,
  NavigationEmptyTitleHeader,
  NavigationTitleCenter,
  NavigationTitleCenterWithButtons,
  NavigationTitleCenterWithTextButton,
  NotificationButton,
  SearchButton,
  ShareButton,
} from '@/components/Header';
import { c, font, unit2x } from '@/theme';
import { images } from '@/theme/images';
import { Page, Shelf } from '../Shelf';

export const title = '헤더';

const buttons = [<ShareButton key="share" />, <HomeButton key="home" />];

export function Content() {
  const navigation = useNavigation();
  return (
    <Page>
      <Shelf name="MainTextTitleHeader, SearchButton, NotificationButton">
        <View style={styles.wide}>
          <MainTextTitleHeader
            title="랭킹"
            buttons={[<SearchButton key="search" />, <NotificationButton key="notifications" />]}
            showBorderBottom
          />
        </View>
      </Shelf>
      <Shelf name="NavigationTitleCenterWithTextButton">
        <View style={styles.wide}>
          <NavigationTitleCenterWithTextButton
            navigation={navigation}
            title="payment/address/search"
            rightButton={<Text style={[font.baseM28, c.primary_pink]}>완료</Text>}
          />
        </View>
      </Shelf>
      <Shelf name="NavigationTitleCenterWithButtons">
        <View style={styles.wide}>
          <NavigationTitleCenterWithButtons
            navigation={navigation}
            title="이름이 아주아주 긴 화장품 브랜드의 모든 리뷰"
            buttons={buttons}
          />
        </View>
      </Shelf>
      <Shelf name="NavigationTitleCenter">
        <View style={styles.wide}>
          <NavigationTitleCenter
            navigation={navigation}
            title="내 리뷰"
            showRightIcon={images.ic_24_url}
            rightIconLabel="공유하기"
          />
        </View>
      </Shelf>
      <Shelf name="NavigationTitleCenter theme=dark">
        <View style={styles.wide}>
          <NavigationTitleCenter navigation={navigation} title="영상 리뷰" theme="dark" />
        </View>
      </Shelf>
      <Shelf name="NavigationEmptyTitleHeader">
        <View style={styles.wide}>
          <NavigationEmptyTitleHeader navigation={navigation} buttons={buttons} />
        </View>
      </Shelf>
      <Shelf name="CustomHeader">
        <View style={styles.wide}>
          <CustomHeader showLine />
        </View>
      </Shelf>
      <Shelf name="HeaderWithoutSafeArea">
        <View style={styles.wide}>
          <HeaderWithoutSafeArea navigation={navigation} title="배송지 관리" />
        </View>
      </Shelf>
    </Page>
  );
}

const styles = StyleSheet.create({ wide: { marginHorizontal: unit2x(-15) } });
