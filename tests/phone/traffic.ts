import { act } from '@testing-library/react-native';
import { app as backend } from '../../backend/app';
import { UNKNOWN_PATH } from '../../backend/unknownPath';
import { layOut } from './look';

const traffic = { begun: 0, open: 0 };

/** The requests that the back end had no answer for. */
export const unanswered: string[] = [];

/** Lets the back end answer the app, without a network between them. */
export function connect() {
  globalThis.fetch = async (url, init) => {
    traffic.begun += 1;
    traffic.open += 1;
    try {
      const answer = await backend.request(url, init);
      if (answer.status >= 500 || answer.headers.has(UNKNOWN_PATH))
        unanswered.push(`${answer.status} for ${url as string}`);
      return answer;
    } finally {
      traffic.open -= 1;
    }
  };
}

/** Moves the clock on until nothing is asked for and nothing new is drawn. */
export async function settle() {
  for (let quiet = 0, round = 0; quiet < 2 && round < 30; round += 1) {
    const { begun } = traffic;
    let grew = false;
    await act(() => jest.advanceTimersByTimeAsync(100));
    await act(async () => void (grew = layOut()));
    quiet = grew || traffic.open || traffic.begun !== begun ? 0 : quiet + 1;
  }
}
