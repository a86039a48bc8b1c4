const preset = require('jest-expo/jest-preset');

// Tests run the code that ships: with the React Compiler. Jest itself can't fetch modules on demand.
const [files, [babelJest, options]] = Object.entries(preset.transform).find(
  ([, use]) => Array.isArray(use) && use[0].includes('babel-jest'),
);
const caller = { ...options.caller, supportsReactCompiler: true };
const plugins = ['@babel/plugin-transform-dynamic-import'];

module.exports = {
  preset: 'jest-expo',
  setupFiles: ['<rootDir>/test/setup.js'],
  // The first run of all compiles each module within the test that asks for it first.
  testTimeout: 120_000,
  // The list comes as modules, which Jest can't read as they are.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((one) => one.replace('(?!(', '(?!(@shopify|')),
  testMatch: ['<rootDir>/{src,backend}/**/*.test.{ts,tsx}'],
  transform: { ...preset.transform, [files]: [babelJest, { ...options, caller, plugins }] },
};
