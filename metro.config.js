const { getDefaultConfig } = require('expo/metro-config');
const { joinScripts } = require('./scripts/joinScripts.cjs');
const { writeLicences } = require('./scripts/licences.cjs');

const config = getDefaultConfig(__dirname);
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...given) => joinScripts(await serialize(...given));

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

module.exports = config;
