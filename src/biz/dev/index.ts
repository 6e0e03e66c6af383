import type { AreaExamples } from '@/components/dev/Examples';
import { travellers } from './travellers';

export const examples: AreaExamples = {
  gallery: { 旅客登录: travellers },
  properties: { NewPassword: { cellPhoneNum: '13600000001', verificationCode: '000000' } },
};
