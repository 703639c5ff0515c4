// Warns without throwing, so the caller's build carries on.
module.exports = function warnWithoutServers() {
  // An empty string also counts as unset.
  if (!process.env.EXPO_PUBLIC_BACKEND_URL)
    console.warn(
      'EXPO_PUBLIC_BACKEND_URL is not set: each server without an address of its own will be looked for on the device that runs the app.',
    );
};
