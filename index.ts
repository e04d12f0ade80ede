import { registerRootComponent } from 'expo';
import { LocaleGate } from './src/app/LocaleGate';

registerRootComponent(LocaleGate);
