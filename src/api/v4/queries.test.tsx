import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { queryClient } from '@/store/queryCache';
import { useAutoKeyApiV4Query } from './queries';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

type Answer = { data: string[] };

const mount = () =>
  renderHook(
    () => useAutoKeyApiV4Query('widget/', { id: 3 }, { transform: ({ data }: Answer) => data.join(' ') }),
    { wrapper },
  );

test('screens share what one of them read, and what it changed', async () => {
  const network = jest.fn(async () => new Response('{"data":["a","b"]}'));
  globalThis.fetch = network;

  const first = mount();
  await waitFor(() => expect(first.result.current.data).toBe('a b'));
  const second = mount();
  expect(second.result.current.data).toBe('a b');
  act(() => first.result.current.updateCache((text) => `${text} c`));
  await waitFor(() => expect(second.result.current.data).toBe('a b c'));
  expect(network).toHaveBeenCalledTimes(1);
});
