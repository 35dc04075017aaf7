const { mkdirSync, renameSync, utimesSync, writeFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { joinScripts } = require('./scripts/joinScripts.cjs');
const { writeLicences } = require('./scripts/licences.cjs');

const config = getDefaultConfig(__dirname);
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...given) =>
  keepPhoneScript(joinScripts(await serialize(...given)));

const started = new Date();

/** `npm run phone` tests the script of Android phones, which becomes bytecode here. */
function keepPhoneScript(output) {
  const script = output.artifacts?.find(({ filename }) => filename.startsWith('_expo/static/js/android/'));
  if (process.env.PHONE_SCRIPT && script) {
    const unfinished = `${process.env.PHONE_SCRIPT}.${process.pid}`;
    mkdirSync('dist', { recursive: true });
    writeFileSync(unfinished, script.source);
    // Whatever has changed since is newer than the script.
    utimesSync(unfinished, started, started);
    renameSync(unfinished, process.env.PHONE_SCRIPT);
  }
  return output;
}

// The notices of licences are a file of every build, which no page shows.
writeLicences();
config.resolver.assetExts.push('txt');

/** In browsers nobody moves whole lists or pictures, whose code would come with everything else that moves. */
const unmoved = /\/Animated(FlatList|SectionList|Image)$/;
const resolve = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && unmoved.test(name)
    ? { type: 'empty' }
    : (resolve ?? context.resolveRequest)(context, name, platform);

/**
 * On phones the modules of packages run when they are first used, as React Native's own settings have it: of those that
 * ran before login, half were not needed there. Ours keep the order of their imports, since some listen from the start.
 */
const ours = new Proxy({}, { has: (_, path) => !/[\\/]node_modules[\\/]/.test(path) });
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: {
    experimentalImportSupport: true,
    inlineRequires: platform !== 'web' && { blockList: ours },
  },
});

module.exports = config;
