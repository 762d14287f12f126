const { createHash } = require('node:crypto');
const { basename, dirname } = require('node:path').posix;

const isShared = ({ type, filename }) => type === 'js' && basename(filename).startsWith('__common-');

/** Takes the shared script out of the page, and leaves its address there for `lateImport.js`. */
function deferShared(artifacts) {
  const shared = artifacts.find(isShared);
  if (!shared) return artifacts;
  shared.metadata.isAsync = true;
  const source = `globalThis.sharedScript=new URL("${basename(shared.filename)}",document.currentScript.src).href`;
  const hash = createHash('md5').update(source).digest('hex');
  const filename = `${dirname(shared.filename)}/__address-${hash}.js`;
  return [
    { type: 'js', filename, originFilename: filename, source, metadata: { requires: [] } },
    ...artifacts,
  ];
}

/**
 * Expo gathers what several lazy files share in one script, and loads that before the app. With this, a browser's
 * export loads it with the first `import()` instead. The phones and the development server have no such script.
 */
exports.withLateSharedScript = (config) => {
  const serialize = config.serializer.customSerializer;
  const serializeLate = async (...args) => {
    const output = await serialize(...args);
    return output.artifacts ? { ...output, artifacts: deferShared(output.artifacts) } : output;
  };
  // Expo knows its own serializer by the marks on it.
  config.serializer.customSerializer = Object.assign(serializeLate, serialize);

  const lateImport = require.resolve('./lateImport');
  config.resolver.resolveRequest = (context, name, platform) => {
    const isImport = name === config.transformer.asyncRequireModulePath;
    return platform === 'web' && isImport && context.originModulePath !== lateImport
      ? { type: 'sourceFile', filePath: lateImport }
      : context.resolveRequest(context, name, platform);
  };
  return config;
};
