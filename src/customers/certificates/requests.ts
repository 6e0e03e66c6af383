/*
 * Sends a photo as Base64 text and gets passport fields back.
 */
import { serviceCall } from '@/net/facade';
import type { RecognisedPassport } from './records';

export const passportRead = serviceCall<
  { PassportInfo?: RecognisedPassport },
  { ImageBase64: string }
>('AI.OCRPassport');
