/*
 * Starts the make-up SDK, then brings its SKU and look catalogues up to date side by side while a
 * progress view is shown. Both jobs wait for a successful start. When both have ended, or the
 * start has failed, the parent is told once whether everything worked.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { reportSdkError, useSdkJob } from '@/entities/makeupSdk/sdkJob';
import { useMakeupSdkInitialization } from '@/entities/makeupSdk/useMakeupSdkInitialization';
import { LookHandler, SKU_PROGRESS, SkuHandler } from '@/platform/makeupSdk';
import { Ready } from './Ready';

interface ContentUpdateProps {
  onInitialized?: () => void;
  /** Called once: whether the SDK has started and both of its catalogues are current. */
  updateStateCallback: (ok: boolean) => void;
}

async function updateLooks() {
  if (!(await LookHandler.checkNeedUpdate())) return;
  // The list is read after the sync, so that the downloads cover the looks it brought.
  await LookHandler.syncServer();
  await LookHandler.downloadLook((await LookHandler.getList()).map(({ guid }) => guid));
}

/** A catalogue that was left half done is fetched anew at the next visit. */
const giveUp = (catalogue: { clearAll: () => void }) => (error: Error) => {
  catalogue.clearAll();
  reportSdkError(error);
};

export function ContentUpdateViewV2({ onInitialized, updateStateCallback }: ContentUpdateProps) {
  const [skuPercent, setSkuPercent] = useState(0);
  useEffect(() => {
    SkuHandler.addListener(SKU_PROGRESS, setSkuPercent);
    return () => SkuHandler.removeListeners(SKU_PROGRESS);
  }, []);

  const start = useMakeupSdkInitialization({ retry: 2, onInitialized, onFinalFailed: reportSdkError });
  const enabled = start === 'success';
  const skus = useSdkJob('updateSkus', {
    enabled,
    async attempt() {
      if (await SkuHandler.checkNeedUpdate()) await SkuHandler.syncServer();
      // Also reached when no update was needed and no progress event came, so the bar still fills.
      setSkuPercent(100);
    },
    onFinalFailed: giveUp(SkuHandler),
  });
  const looks = useSdkJob('updateLooks', {
    enabled,
    attempt: updateLooks,
    onFinalFailed: giveUp(LookHandler),
  });

  // A failed start ends the update by itself, since neither job is enabled then. One failed job
  // doesn't: the other is waited for, and the answer is then false.
  const hasEnded = start === 'error' || (skus !== 'loading' && looks !== 'loading');
  const report = useEffectEvent(() => updateStateCallback(skus === 'success' && looks === 'success'));
  useEffect(() => {
    if (hasEnded) report();
  }, [hasEnded]);

  return <Ready progress={skuPercent / 100} />;
}
