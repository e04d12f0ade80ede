export { hasPlan } from './Plan/steps';
