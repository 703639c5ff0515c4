import { useImperativeHandle, useRef, useState } from 'react';
import { keyboard } from '@/platform/keyboard';
import { Portal, useScreenLeft } from '../Portal';
import { SheetLayer } from './SheetLayer';
import type { SheetProps } from './types';

type Stage = 'closed' | 'open' | 'closing';

/** The sheet control under all sheets of the app. It is in the tree only while something of it shows. */
export function Sheet<Item>({ ref, isUsingPortal = true, onOpened, onClosed, ...props }: SheetProps<Item>) {
  const [stage, setStage] = useState<Stage>('closed');
  // Several calls may come before the next render.
  const current = useRef(stage);
  const go = (next: Stage) => {
    current.current = next;
    setStage(next);
  };

  const close = () => {
    if (current.current === 'closed') onClosed?.();
    else go('closing');
  };
  const open = () => {
    // Before a field of the sheet asks for it.
    keyboard.dismiss();
    go('open');
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useScreenLeft(close, isUsingPortal && stage === 'open');

  if (stage === 'closed') return null;
  const layer = (
    <SheetLayer
      {...props}
      isOpen={stage === 'open'}
      close={close}
      onSettled={(isOpen) => {
        if (isOpen) {
          onOpened?.();
        } else if (current.current === 'closing') {
          // Otherwise it was opened again in the meantime.
          go('closed');
          onClosed?.();
        }
      }}
    />
  );
  return isUsingPortal ? <Portal isModal={stage === 'open'}>{layer}</Portal> : layer;
}
