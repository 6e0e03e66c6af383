export { AdviserCard } from './AdviserCard';
