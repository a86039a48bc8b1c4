import type { LinkingOptions } from '@react-navigation/native';
import { Linking } from 'react-native';
import type { Root } from './start/start';

/** The link that started the app. */
export const startLink = () => Linking.getInitialURL();

/** Routes have URLs only in a browser. */
export const linking = (_root: Root): LinkingOptions<object> | undefined => undefined;
