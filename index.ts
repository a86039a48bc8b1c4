// Must stay first: installs the loader for lazy screens.
import 'expo';
import { AppRegistry, type ComponentProvider } from 'react-native';
import { reloadFailedPictures } from './src/platform/failedPictures';
import { dragWithMouse } from './src/platform/mouse';
import { afterInsets } from './src/platform/safeArea';

// What uses the theme is loaded here, so this file must not import it above.
const Root = afterInsets(() => {
  const { App }: typeof import('./src/app/App') = require('./src/app/App');
  const { oneClickViews }: typeof import('./src/app/oneClick') = require('./src/app/oneClick');
  for (const [name, view] of Object.entries(oneClickViews)) {
    AppRegistry.registerComponent(name, (() => view) as ComponentProvider);
  }
  return App;
});

// Generated phone projects start "main".
for (const name of ['Quorilex', 'main']) AppRegistry.registerComponent(name, () => Root);

if (typeof document !== 'undefined') {
  dragWithMouse();
  reloadFailedPictures();
  AppRegistry.runApplication('Quorilex', { rootTag: document.getElementById('root') });
}
