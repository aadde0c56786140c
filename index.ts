import { registerRootComponent } from 'expo';
import { App } from './App/root/App';

const canShowGallery = __DEV__ || process.env.EXPO_PUBLIC_GALLERY;

// "?gallery" in the browser's address shows the pieces that the screens are made of.
if (canShowGallery && globalThis.location?.search.startsWith('?gallery')) {
  void import('./App/gallery/Gallery').then(({ Gallery }) => registerRootComponent(Gallery));
} else {
  registerRootComponent(App);
}
