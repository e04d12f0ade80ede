export { RingCard } from './RingCard';
