import { CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { editPhoto } from '../photos/edit';
import type { CameraProps } from './contract';
import { whileShown } from './whileShown';

export type * from './contract';

/** Where a camera hasn't got it, the system takes the next smaller one. */
const SMALL = '1280x960';

function Lens({ ref, facing = 'front', hasSmallShots, onReady, onError, style, children }: CameraProps) {
  const lens = useRef<CameraView>(null);
  const isReady = useRef(false);
  useImperativeHandle(ref, () => ({
    async takePicture(edit) {
      // The library would never answer.
      if (!isReady.current) throw new Error('The camera is not ready');
      const shot = await lens.current?.takePictureAsync({ shutterSound: false });
      if (!shot) throw new Error('The camera took no picture');
      try {
        return await editPhoto(shot.uri, edit);
      } finally {
        new File(shot.uri).delete();
      }
    },
  }));

  return (
    <View style={[styles.box, style]}>
      <CameraView
        ref={lens}
        facing={facing}
        flash="off"
        animateShutter={false}
        pictureSize={hasSmallShots ? SMALL : undefined}
        onCameraReady={() => {
          isReady.current = true;
          onReady?.({ isSample: false });
        }}
        onMountError={() => onError?.()}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </View>
  );
}

export const Camera = whileShown(Lens);

const styles = StyleSheet.create({ box: { overflow: 'hidden', backgroundColor: 'black' } });
