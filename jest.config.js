// Tests run as iOS; TEST_OS=android runs them as Android.
const platform = process.env.TEST_OS ?? 'ios';
const preset = require(`jest-expo/${platform}/jest-preset`);
const { transform } = require('jest-expo/jest-preset');

// Compile with React Compiler, as the app is, and turn `import()` into `require`, which Jest can run.
const [files, [babelJest, options]] = Object.entries(transform).find(
  ([, use]) => Array.isArray(use) && use[0].includes('babel-jest'),
);
const caller = { ...options.caller, platform, supportsReactCompiler: true };
const plugins = ['@babel/plugin-transform-dynamic-import'];

module.exports = {
  preset: `jest-expo/${platform}`,
  setupFiles: ['<rootDir>/test/setup.js'],
  // With a cold cache, lazy modules are compiled inside the first test that loads them.
  testTimeout: 120_000,
  // FlashList ships as ES modules, which need compiling.
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', '(?!(@shopify|'),
  ),
  // The backend doesn't depend on the platform, so it runs once.
  testMatch: [`<rootDir>/${platform === 'ios' ? '{src,backend}' : 'src'}/**/*.test.{ts,tsx}`],
  transform: { ...transform, [files]: [babelJest, { ...options, caller, plugins }] },
};
