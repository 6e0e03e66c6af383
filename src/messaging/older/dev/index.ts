import type { AreaExamples } from '@/components/dev/Examples';

export const examples: AreaExamples = {
  properties: {
    ChatRoomPage: { conversation: { conversationType: 'C2C', peer: '10103' } },
  },
};
