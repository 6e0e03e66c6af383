import type { AreaExamples } from '@/components/dev/Examples';

export const examples: AreaExamples = {};
