import { answerOf } from '@/net/answers';
import { labelMTRGetAllV2 } from './requests';

/** The labels that are offered before all others. */
export async function fetchHotLabels() {
  const { LabelMTRList = [] } = await answerOf((signal) =>
    labelMTRGetAllV2({ LabelTypeID: 19 }, signal),
  );
  return LabelMTRList.map(({ ID, Name }) => ({ id: ID, name: Name }));
}
