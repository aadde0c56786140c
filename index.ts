import { registerRootComponent } from 'expo';
import { App } from './App/core/App';

registerRootComponent(App);
