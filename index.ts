import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { afterScript } from './App/platform/input/afterScript';
import { App } from './App/root/App';
import { rootReducer } from './App/root/store';

const canShowGallery = __DEV__ || process.env.EXPO_PUBLIC_GALLERY;

/** Is given what shows a component, since further code can be loaded only once that is there. */
const start = (show: typeof registerRootComponent): void => {
  // "?gallery" in the browser's address shows the pieces that the screens are made of.
  if (canShowGallery && globalThis.location?.search.startsWith('?gallery')) {
    void import('./App/gallery/Gallery').then(({ galleryWith }) => show(galleryWith(rootReducer)));
  } else {
    show(App);
  }
};

// The native projects that Expo makes start it as "main"; this is its own name.
AppRegistry.registerComponent('moxlet', () => App);
afterScript(() => start(registerRootComponent));
