/*
 * Puts the turnover cards into the example gallery under one heading.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { turnoverCards } from './turnover';

export const examples: AreaExamples = { gallery: { 团队业绩: turnoverCards } };
