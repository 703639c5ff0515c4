/*
 * Runs the update view against an SDK told how often to fail, and checks the single final answer,
 * the error reports and the cleared catalogues.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, waitFor } from '@testing-library/react-native';
import { makeupSdkCriticalError } from '@/api/logging/errors';
import { steering } from '@/platform/browser/steering';
import { LookHandler, SkuHandler, type SdkFailures } from '@/platform/makeupSdk';
import { ContentUpdateViewV2 } from './ContentUpdateViewV2';

jest.mock('@/api/logging/errors', () => ({ makeupSdkCriticalError: jest.fn() }));
jest.mock('./Ready', () => ({ Ready: () => null }));

// Three failures in a row are still overcome, a fourth is final. Only failing looks clear a
// catalogue, and just their own.
test.each<[SdkFailures, ok: boolean, looksCleared: number]>([
  [{ init: 3, skus: 3 }, true, 0],
  [{ init: 4 }, false, 0],
  [{ looks: 4 }, false, 1],
])('with the failures %j the update ends once, as %s', async (failures, ok, looksCleared) => {
  // Spying again on a method returns the same spy, so counts would otherwise carry over from the
  // row before.
  jest.clearAllMocks();
  steering.sdkFailures = { ...failures };
  const cleared = [jest.spyOn(SkuHandler, 'clearAll'), jest.spyOn(LookHandler, 'clearAll')];
  const onEnd = jest.fn();
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retryDelay: 1 } } })}>
      <ContentUpdateViewV2 updateStateCallback={onEnd} />
    </QueryClientProvider>,
  );
  // Comparing the whole list of calls also fails on a second call.
  await waitFor(() => expect(onEnd.mock.calls).toEqual([[ok]]), { timeout: 4000 });
  expect(makeupSdkCriticalError).toHaveBeenCalledTimes(ok ? 0 : 1);
  expect(cleared.map(({ mock }) => mock.calls.length)).toEqual([0, looksCleared]);
});
