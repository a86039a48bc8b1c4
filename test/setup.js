jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// The request log would bury what fails.
console.debug = () => {};

// Native modules that have no stand-in of their own.
jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('expo-video', () => require('./video'));
