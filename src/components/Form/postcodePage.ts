/*
 * Builds the HTML page that hosts the address search and the script that sets it going. The page
 * does nothing until `initOnReady` runs: this keeps the options, loads the service's script and
 * then embeds the search. Messages leave through `sendToApp`, a global that the surrounding frame
 * has to provide: a chosen address goes as JSON text, a failed load as the bare word in
 * `UNREACHABLE`.
 */
import { settings } from '@/config/settings';
import { asScript } from '@/platform/pageFrame/scripts';

/** What the page says when the service's script does not come. */
export const UNREACHABLE = 'unreachable';

/** The page around the address search, which its service draws into the one block. */
export const postcodePage = (width: number) => `<!doctype html>
<html lang="ko">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=no" />
    <style>
      html, body { width: ${width}px; height: 100%; margin: 0; padding: 0; background: #fff; }
      #layer { width: 100%; min-height: 100%; }
    </style>
  </head>
  <body>
    <div id="layer"></div>
    <script>
      function callback() {
        const layer = document.getElementById('layer');
        daum.postcode.load(() => {
          new daum.Postcode({
            ...window.options,
            oncomplete: (data) => sendToApp(JSON.stringify(data)),
            onresize: (size) => { layer.style.height = size.height + 'px'; },
            // A search that has closed makes room for the next one.
            onclose: () => callback(),
            width: '95%',
            height: '100%',
          }).embed(layer);
        });
      }
      function initOnReady(options) {
        window.options = options;
        const loader = document.createElement('script');
        loader.src = ${asScript(settings.POSTCODE_SCRIPT_URL)};
        loader.onload = callback;
        loader.onerror = () => sendToApp('${UNREACHABLE}');
        const first = document.getElementsByTagName('script')[0];
        first.parentNode.insertBefore(loader, first);
      }
    </script>
  </body>
</html>`;

/**
 * Can only run once the page has defined `initOnReady`. The page spreads these options before its
 * own, so `oncomplete`, `onresize`, `onclose`, `width` and `height` cannot be changed from here.
 */
export const startSearch = (options: object) => `initOnReady(${asScript(options)});void(0);`;
