import { details } from './details';

export const examples = details;
