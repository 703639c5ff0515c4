import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { c, color } from './colors';
import { getBottomSpaceForIPhoneX, getPadding, isIPhoneX } from './device';
import { font } from './font';
import { line, unit, unit2x } from './scale';

export const bottomSpace = getBottomSpaceForIPhoneX();
export const marginHorizontal = unit(30);
export const hitSlopLen = unit(10);
/** Without the phone's status bar. */
export const HEADER_BAR_HEIGHT = Platform.OS === 'ios' ? 44 : 56;
/** The same, for what stands in a header's place. */
export const RN_ELEMENTS_HEIGHT = HEADER_BAR_HEIGHT;

export const headerTitleStyle = { ...font.baseB32, ...c.black3 };
export const commentHeaderTitle = { ...font.baseB36, ...c.black3, marginTop: unit(4) };
export const videoHeaderTitleStyle = { ...font.baseR32, ...c.white, ...line(64) };

/** Both faces share their heights, so figures only have to lose the room that Android adds around a font. */
export const adjustedPositionForNumber: TextStyle = Platform.select({
  android: { includeFontPadding: false, textAlignVertical: 'center' },
  default: {},
});

export const softTextShadow = (radius: number) => ({
  textShadowColor: '#0000004c',
  textShadowOffset: { width: unit2x(1), height: unit2x(1) },
  textShadowRadius: unit2x(radius),
});

const thumbBorder = { borderColor: 'rgba(0,0,0,0.05)', borderWidth: 1 };
const cover = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const;

export const layout = {
  ...StyleSheet.create({
    flexRow: { flexDirection: 'row', alignItems: 'center' },
    center: { alignItems: 'center', justifyContent: 'center' },
    container: { flex: 1, backgroundColor: color.white, paddingTop: getPadding() },
    flex: { flex: 1 },
    /** By what stands below, so that no line shows between the two where a point isn't a whole number of pixels. */
    overlapped: { marginBottom: -1 },
    textVertical: {
      position: 'relative',
      top: Platform.select({ ios: unit(2), default: unit(-2) }),
    },
    headerStyle: { backgroundColor: '#fff', borderBottomWidth: 0, paddingHorizontal: unit(30) },
    videoHeaderStyle: {
      backgroundColor: '#1a1a1a',
      borderBottomWidth: 0,
      height: isIPhoneX() ? unit(200) : unit(150),
      zIndex: -10,
      alignItems: 'center',
    },
    safeArea: { flex: 1, backgroundColor: '#fff' },
    indicator: { ...cover, backgroundColor: 'rgba(0, 0, 0, 0.25)', zIndex: 100 },
    thumbBorder,
    videoOverlay: { ...cover, ...thumbBorder },
    numberFont: { fontFamily: Platform.OS === 'ios' ? 'Helvetica Neue' : 'Roboto' },
  }),
  hitSlop: { top: unit(10), bottom: unit(20), left: unit(10), right: unit(10) },
  largeHitSlop: { top: unit(20), bottom: unit(40), left: unit(20), right: unit(20) },
  smallHeartHitSlop: { top: unit(20), bottom: unit(30), left: unit(20), right: unit(20) },
};
