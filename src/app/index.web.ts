// Whenever something asks where the code is, as an error does, the browser reads every running function once more.
// Inside the script's own run that is the whole script, a tenth of the start. So the app begins right after it.
queueMicrotask(() => {
  require('./main');
});
