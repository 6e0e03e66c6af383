export { BeingBuilt } from './BeingBuilt';
