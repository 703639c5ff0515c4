/*
 * Gathers ways of notifying the user: a popup controlled by state, popups requested through a
 * hook, alerts, toasts and red dots. CommonCustomPopUp follows isVisible, whereas the other
 * popups, the alerts and the toasts are launched by a call from a press. The red dots need no
 * press and are driven by the name they are given.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CommonCustomPopUp, usePopup, withPopupProvider } from '@/components/Popup';
import { PressRow } from '@/components/PressRow';
import { IconWithNewRedDot, IconWithRedDot, RedDot } from '@/components/RedDot';
import { Page, Shelf } from '@/components/Shelf';
import { commonToast, cosmeticLikeParams, linkPersonalColor, showToast } from '@/shared/toasts';
import { GlobalAlert } from '@/store/buses/globalAlert';
import { selectionAlert } from '@/store/utils/alerts';
import { c, font, unit2x } from '@/theme';
import { images } from '@/theme/images';

export const title = '알림';

/**
 * usePopup is called inside the wrapped component, so the provider has to sit above it. Exporting
 * the inner function bare would take that provider away from the hook.
 */
export const Content = withPopupProvider(() => {
  // Belongs to CommonCustomPopUp alone, and popups requested through show leave it untouched. The
  // component stays in the tree and is told by this flag whether to appear.
  const [isVisible, setVisible] = useState(false);
  const { show, hide } = usePopup();
  // Shared by both buttons and the close control, so all three just hide the popup. selectionAlert
  // also receives it, and there it changes nothing while the popup is already hidden.
  const close = () => setVisible(false);
  // Toasts take one params object, built by a helper in four rows and written out by type and
  // position in the last. The two like toasts differ only in isBlackTheme. RedDot and both icons
  // name the same target, showroom.
  return (
    <Page>
      <Shelf name="CommonCustomPopUp">
        <PressRow text="팝업 보기" onPress={() => setVisible(true)} />
        <CommonCustomPopUp
          isVisible={isVisible}
          mainTitle="리뷰를 그만 쓸까요?"
          subTitle="지금까지 쓴 내용은 저장되지 않아요."
          colorButtonText="계속 쓰기"
          bottomButtonText="그만 쓰기"
          isVisibleCloseButton
          headComponent={<Image source={images.error_image} style={styles.picture} />}
          onClickColorButton={close}
          onClickTextButton={close}
          onClickClose={close}
        />
      </Shelf>
      <Shelf name="usePopup">
        <PressRow
          text="두 번 알리기"
          onPress={() => {
            // Both requests are made in one press with no wait between them, which exercises a
            // second popup arriving while the first is still open. Each passes hide as onConfirm,
            // so confirming is what dismisses it.
            show({ title: '먼저 온 알림', onConfirm: hide });
            show({ title: '포인트를 받았어요', message: '리뷰 포인트 500점', onConfirm: hide });
          }}
        />
      </Shelf>
      <Shelf name="GlobalAlert.alertFor('eventVersionCheck')">
        <PressRow text="새 버전 알리기" onPress={() => GlobalAlert.alertFor('eventVersionCheck')} />
      </Shelf>
      <Shelf name="selectionAlert">
        <PressRow
          text="물어보기"
          onPress={() =>
            selectionAlert('정말 지울까요?', '지우면 되돌릴 수 없어요.', '취소', '지우기', close)
          }
        />
      </Shelf>
      <Shelf name="showToast commonToast, cosmeticLikeParams, linkPersonalColor">
        <PressRow
          text="토스트"
          onPress={() => showToast(commonToast({ title: '장바구니에 담았어요', buttonTitle: '보러 가기' }))}
        />
        <PressRow text="좋아요 토스트" onPress={() => showToast(cosmeticLikeParams({}))} />
        <PressRow
          text="어두운 화면의 토스트"
          onPress={() => showToast(cosmeticLikeParams({ isBlackTheme: true }))}
        />
        <PressRow text="결과로 가는 토스트" onPress={() => showToast(linkPersonalColor({}))} />
        <PressRow
          text="저장 토스트"
          onPress={() => showToast({ type: 'savePersonalColor', position: 'bottom' })}
        />
      </Shelf>
      <Shelf name="RedDot, IconWithRedDot, IconWithNewRedDot">
        <View style={styles.row}>
          <Text style={[font.baseM28, c.black3]}>새 소식</Text>
          <RedDot name="showroom" />
          <View style={styles.icon}>
            <IconWithRedDot source={images.ic_24_home} redDotTarget="showroom" />
          </View>
          <View style={styles.icon}>
            <IconWithNewRedDot source={images.ic_24_menu} redDotTarget="showroom" />
          </View>
        </View>
      </Shelf>
    </Page>
  );
});

const styles = StyleSheet.create({
  picture: { width: unit2x(80), height: unit2x(80), marginBottom: unit2x(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit2x(4) },
  icon: { marginLeft: unit2x(24) },
});
