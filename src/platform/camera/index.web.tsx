import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { steerable } from '@/config/overrides';
import { statusOf } from '../browser/permissions';
import { steering } from '../browser/steering';
import { toJpeg } from '../photos/browser/jpeg';
import { editPhoto } from '../photos/edit';
import { centred } from '../photos/sizes';
import type { CameraProps } from './contract';
import { closeLens, openLens } from './lens';
import { paintSampleFace } from './sampleFace';
import { whileShown } from './whileShown';

export type * from './contract';

const [SHORT, LONG] = [720, 960];

/** Stands in for a camera that the computer lacks. Nobody's results may come from it in a release. */
const drawFace = steerable ? paintSampleFace : undefined;

/** A computer's camera lies on its side, so a shot is cut from its middle. */
function shoot(video: HTMLVideoElement | null) {
  const scene = steering.camera;
  const [width, height] = scene.isLandscape ? [LONG, SHORT] : [SHORT, LONG];
  return toJpeg(width, height, (canvas) => {
    if (!video) return drawFace?.(canvas, scene);
    const part = centred(width / height)({ width: video.videoWidth, height: video.videoHeight });
    return canvas.drawImage(video, part.x, part.y, part.width, part.height, 0, 0, width, height);
  });
}

function Lens({ ref, facing = 'front', onReady, onError, style, children }: CameraProps) {
  const scene = useSyncExternalStore(steering.cameraChanges.listen, () => steering.camera);
  const video = useRef<HTMLVideoElement>(null);
  const sheet = useRef<HTMLCanvasElement>(null);
  const [lens, setLens] = useState<MediaStream | 'sample'>();

  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    if (steering.camera.fails === 'start' || statusOf('CAMERA') !== 'granted') {
      fail();
      return undefined;
    }
    let isOver = false;
    const opening = scene.isSample
      ? Promise.resolve(undefined)
      : openLens(facing === 'front' ? 'user' : 'environment');
    void opening.then((opened) => {
      if (isOver) return;
      setLens(opened ?? (drawFace && 'sample'));
      if (!opened && !drawFace) fail();
    });
    return () => {
      isOver = true;
      void opening.then(closeLens);
    };
  }, [facing, scene.isSample]);

  const sampleShows = useEffectEvent(() => onReady?.({ isSample: true }));
  useEffect(() => {
    if (lens === 'sample') sampleShows();
    else if (lens && video.current) video.current.srcObject = lens;
  }, [lens]);

  useEffect(() => {
    const canvas = lens === 'sample' && sheet.current?.getContext('2d');
    if (canvas) drawFace?.(canvas, scene);
  }, [lens, scene]);

  useImperativeHandle(ref, () => ({
    async takePicture(edit) {
      if (!lens || steering.camera.fails === 'shot') throw new Error('The camera took no picture');
      const shot = URL.createObjectURL(await shoot(video.current));
      return editPhoto(shot, edit).finally(() => URL.revokeObjectURL(shot));
    },
  }));

  const look = { ...fill, transform: facing === 'front' ? 'scaleX(-1)' : undefined };
  return (
    <View style={[styles.box, style]}>
      {lens === 'sample' && <canvas ref={sheet} width={SHORT} height={LONG} style={look} />}
      {typeof lens === 'object' && (
        <video
          ref={video}
          autoPlay
          muted
          playsInline
          onLoadedData={() => onReady?.({ isSample: false })}
          style={look}
        />
      )}
      {children}
    </View>
  );
}

export const Camera = whileShown(Lens);

const fill = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;
const styles = StyleSheet.create({ box: { overflow: 'hidden', backgroundColor: 'black' } });
