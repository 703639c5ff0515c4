import { graphqlApi } from '@/api/graphql';
import { useAppSelector } from '@/store/hooks/state';
import { dispatchStore } from '@/store/rootStore';

/** A flag that the server keeps for this person: "1" until they have seen what is new. */
export function useServerRedDot(name: string): [flag: string, offRedDot: () => Promise<void>] {
  const flag = useAppSelector((state) => state.serverData.redDot[name]?.[0] ?? '0');
  async function offRedDot() {
    if (flag !== '1') return;
    await graphqlApi.globalOffRedDot(name);
    dispatchStore({ type: 'SET_SERVER_RED_DOT', data: { [name]: ['0', ''] } });
  }
  return [flag, offRedDot];
}
