const { unusedLibraries } = require('./tools/device/services');

// Some of these libraries start with the app and end it when they find no keys.
module.exports = {
  dependencies: Object.fromEntries(unusedLibraries.map((name) => [name, { platforms: { android: null } }])),
};
