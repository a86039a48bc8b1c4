const { getDefaultConfig } = require('expo/metro-config');
const { deferSharedChunk } = require('./tools/deferSharedChunk.cjs');

module.exports = deferSharedChunk(getDefaultConfig(__dirname));
