const importFile = require('expo/internal/async-require-module');

const fetchShared = async () =>
  globalThis.sharedScript &&
  globalThis[`${__METRO_GLOBAL_PREFIX__}__loadBundleAsync`](globalThis.sharedScript);

/** What `import()` is in a browser. One after the other: a file that is there is taken to be ready to run. */
module.exports = Object.assign((...args) => fetchShared().then(() => importFile(...args)), importFile);
