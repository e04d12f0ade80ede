import { registerRootComponent } from 'expo';
import './src/platform/splash';
import './src/platform/fonts';
import { LocaleGate } from './src/app/LocaleGate';

registerRootComponent(LocaleGate);
