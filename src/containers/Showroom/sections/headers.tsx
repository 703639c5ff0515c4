/*
 * Stacks header variants on one page, each in a wide shelf with fixed titles and buttons. Content
 * takes the navigation object once and hands it to the variants that accept it, while
 * MainTextTitleHeader and CustomHeader get none. No state is kept here, so the effect of a press
 * is decided inside the headers and buttons.
 */
import { useNavigation } from '@react-navigation/native';
import { Text } from 'react-native';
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
import { Page, Shelf } from '@/components/Shelf';
import { c, font } from '@/theme';
import { images } from '@/theme/images';

export const title = '헤더';

/**
 * Elements held in an array need keys, or React warns when the list is rendered. Two headers share
 * these elements, which works because an element is only a description and each place mounts its
 * own instances.
 */
const buttons = [<ShareButton key="share" />, <HomeButton key="home" />];

export function Content() {
  // The hook needs a navigator above it, so Content can't be rendered on its own. The headers get
  // the real object, so whatever they call on it acts on the navigator showing this page.
  const navigation = useNavigation();
  return (
    <Page>
      <Shelf name="MainTextTitleHeader, SearchButton, NotificationButton" isWide>
        <MainTextTitleHeader
          title="랭킹"
          buttons={[<SearchButton key="search" />, <NotificationButton key="notifications" />]}
          showBorderBottom
        />
      </Shelf>
      <Shelf name="NavigationTitleCenterWithTextButton" isWide>
        <NavigationTitleCenterWithTextButton
          navigation={navigation}
          title="payment/address/search"
          rightButton={<Text style={[font.baseM28, c.primary_pink]}>완료</Text>}
        />
      </Shelf>
      <Shelf name="NavigationTitleCenterWithButtons" isWide>
        <NavigationTitleCenterWithButtons
          navigation={navigation}
          title="이름이 아주아주 긴 화장품 브랜드의 모든 리뷰"
          buttons={buttons}
        />
      </Shelf>
      <Shelf name="NavigationTitleCenter" isWide>
        <NavigationTitleCenter
          navigation={navigation}
          title="내 리뷰"
          showRightIcon={images.ic_24_url}
          rightIconLabel="공유하기"
        />
      </Shelf>
      <Shelf name="NavigationTitleCenter theme=dark" isWide>
        <NavigationTitleCenter navigation={navigation} title="영상 리뷰" theme="dark" />
      </Shelf>
      <Shelf name="NavigationEmptyTitleHeader" isWide>
        <NavigationEmptyTitleHeader navigation={navigation} buttons={buttons} />
      </Shelf>
      <Shelf name="CustomHeader" isWide>
        <CustomHeader showLine />
      </Shelf>
      <Shelf name="HeaderWithoutSafeArea" isWide>
        <HeaderWithoutSafeArea navigation={navigation} title="배송지 관리" />
      </Shelf>
    </Page>
  );
}
