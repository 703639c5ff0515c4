interface PageOptions {
  videoId: string;
  playerVars: Record<string, string | number | undefined>;
}

/**
 * The page that holds the video site's player on a phone. It takes orders through `order` and reports in
 * messages `{ kind, value }`; answers to a question carry its number as their kind.
 */
export const playerPage = (options: PageOptions) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
<style>html, body, #player { width: 100%; height: 100%; margin: 0; border: 0; background: #000; overflow: hidden }</style>
<div id="player"></div>
<script>
  const tell = (kind, value) => ReactNativeWebView.postMessage(JSON.stringify({ kind, value }));
  let player;
  function order(name, values, question) {
    const answer = player?.[name]?.(...values);
    if (question) tell(question, answer);
  }
  function onYouTubeIframeAPIReady() {
    const made = new YT.Player('player', {
      ...${JSON.stringify(options).replaceAll('<', '\\u003c')},
      width: '100%',
      height: '100%',
      events: {
        onReady() { player = made; tell('ready'); },
        onStateChange: ({ data }) => tell('state', data),
        onError: ({ data }) => tell('error', data),
      },
    });
  }
  document.addEventListener('fullscreenchange', () => tell('fullscreen', document.fullscreenElement !== null));
</script>
<script src="https://www.youtube.com/iframe_api" onerror="tell('error')"></script>`;
