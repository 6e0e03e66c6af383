import type { AreaExamples } from '@/components/dev/Examples';
import { referenceFlights } from './referenceFlights';
import { travellers } from './travellers';

export const examples: AreaExamples = {
  gallery: { 旅客登录: travellers, 参考行程: referenceFlights },
  properties: { NewPassword: { cellPhoneNum: '13600000001', verificationCode: '000000' } },
};
