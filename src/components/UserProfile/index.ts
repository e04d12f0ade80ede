export { ProfileSheet } from './UserProfile';
