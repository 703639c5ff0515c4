import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Ellipse, Path } from 'react-native-svg';
import { steering } from '../../browser/steering';
import { Camera } from '../../camera';
import { FACE_GUIDE } from '../../camera/faceGuide';
import { shadeOf } from './catalogue';
import { STATUS_FAILED, STATUS_ON_READY, type VtoSetting } from './contract';
import { library } from './library';

export interface MakeupCamHandle {
  apply: (setting: VtoSetting) => void;
}

interface MakeupCamProps {
  ref?: Ref<MakeupCamHandle>;
  style?: StyleProp<ViewStyle>;
  /** 0: the camera can't be had. 2: it is ready. */
  onLoadStatusChange?: (status: number) => void;
  onApplied?: () => void;
}

const { width, height, face, lips } = FACE_GUIDE;

/**
 * The front camera with a colour on the lips. It doesn't follow a face, so a real one is shown where to be.
 * The picture is three to four and lies at the top, clear of what a screen lays over its lower end.
 */
export function RNTMakeupCam({ ref, style, onLoadStatusChange, onApplied }: MakeupCamProps) {
  const [shade, setShade] = useState<ReturnType<typeof shadeOf>>();
  const [needsGuide, setNeedsGuide] = useState(false);

  useImperativeHandle(ref, () => ({
    apply(setting) {
      setShade(shadeOf(setting));
      onApplied?.();
    },
  }));
  useEffect(() => {
    steering.lipShade = shade;
    return () => void (steering.lipShade = undefined);
  }, [shade]);

  return (
    <View style={[styles.box, style]}>
      <Camera
        onReady={({ isSample }) => {
          setNeedsGuide(!isSample);
          onLoadStatusChange?.(library.configuration ? STATUS_ON_READY : STATUS_FAILED);
        }}
        onError={() => onLoadStatusChange?.(STATUS_FAILED)}
        style={styles.picture}
      >
        <Svg viewBox={`0 0 ${width} ${height}`} width="100%" height="100%" style={StyleSheet.absoluteFill}>
          {needsGuide && (
            <Ellipse
              cx={face.x}
              cy={face.y}
              rx={face.across}
              ry={face.down}
              fill="none"
              stroke="white"
              strokeDasharray="4 6"
            />
          )}
          {shade && (
            <Path
              d={lips}
              fill={shade.color}
              stroke={shade.color}
              strokeLinejoin="round"
              opacity={needsGuide ? 0.6 : 1}
            />
          )}
        </Svg>
      </Camera>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: width / height },
});
