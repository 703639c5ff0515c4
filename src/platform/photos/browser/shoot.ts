/*
 * Takes one picture in a dialog, from the camera or from a painted sample. The camera is opened
 * before the dialog, and is closed after the person has pressed or left.
 */
import { steerable } from '@/config/overrides';
import { openDialog } from '../../browser/dialog';
import { button, element } from '../../browser/element';
import { closeLens, openLens } from '../../camera/lens';
import { toJpeg } from './jpeg';
import { paintPhoto } from './paintPhoto';

const SAMPLE_VIEW = 6;

/** The phone's camera. To try the app, a computer without one shows a sample picture. */
export async function shoot(): Promise<Blob | undefined> {
  const lens = await openLens();
  // Without a camera only a steerable app goes on; any other one throws on the next line.
  const sample = steerable && !lens ? (await paintPhoto(SAMPLE_VIEW)).blob : undefined;
  if (!lens && !sample) throw new Error('There is no camera');
  const view = lens
    ? element('video', { srcObject: lens, autoplay: true, muted: true, playsInline: true })
    : element('img', { src: sample && URL.createObjectURL(sample), alt: '' });

  const shot = await new Promise<Blob | undefined>((resolve, reject) => {
    const leave = () => resolve(undefined);
    openDialog({ look: 'sheet', title: '카메라', onBack: leave }, (close) => {
      const press = () => {
        close();
        // An image instead of a video means the sample, which is returned as it was painted.
        if (view instanceof HTMLImageElement) return resolve(sample);
        // The size of the camera's stream, not that of the view on the screen.
        const { videoWidth, videoHeight } = view;
        return toJpeg(videoWidth, videoHeight, (canvas) => canvas.drawImage(view, 0, 0)).then(
          resolve,
          reject,
        );
      };
      const cancel = () => {
        close();
        leave();
      };
      return [
        element('div', { className: 'lens' }, view),
        button('촬영', press, 'main'),
        button('취소', cancel),
      ];
    });
  });
  closeLens(lens);
  return shot;
}
