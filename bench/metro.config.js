// Applies the shared bundler configuration to this folder.
module.exports = require('../tools/metro.cjs')(__dirname);
