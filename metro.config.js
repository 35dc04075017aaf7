const { getDefaultConfig } = require('expo/metro-config');
const { joinScripts } = require('./scripts/joinScripts.cjs');

const config = getDefaultConfig(__dirname);
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...given) => joinScripts(await serialize(...given));

module.exports = config;
