/*
 * Loads the splash module for its side effects, then registers the root component.
 */
import { registerRootComponent } from 'expo';
import './src/platform/splash';
import { LocaleGate } from './src/app/LocaleGate';

registerRootComponent(LocaleGate);
