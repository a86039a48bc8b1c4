// Must stay first: installs the loader for lazy screens.
import 'expo';
import { AppRegistry, type ComponentProvider } from 'react-native';
import { App } from './src/app/App';
import { oneClickViews } from './src/app/oneClick';
import { dragWithMouse } from './src/platform/mouse';

// Generated phone projects start "main".
const views = { ...oneClickViews, Quorilex: App, main: App };
for (const [name, view] of Object.entries(views)) {
  AppRegistry.registerComponent(name, (() => view) as ComponentProvider);
}

if (typeof document !== 'undefined') {
  dragWithMouse();
  AppRegistry.runApplication('Quorilex', { rootTag: document.getElementById('root') });
}
