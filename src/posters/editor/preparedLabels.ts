import type { MaterialLabelInfo } from '../records';
import { labelInfoGetAll } from '../requests';

/** The library's labels as they are offered: each type begins with all of it, the first ends with the districts. */
export function preparedLabels<Reply extends MaterialLabelInfo>(reply: Reply): Reply {
  const { LabelTypeInfos = [], MLOfDistricts = [] } = reply;
  return {
    ...reply,
    LabelTypeInfos: LabelTypeInfos.map((type, place) => ({
      ...type,
      LabelInfos: [
        { ID: 0, SourceTypeID: type.ID, LabelID: null, LabelName: '全部' },
        ...type.LabelInfos,
        ...(place === 0 ? MLOfDistricts : []),
      ],
    })),
  };
}

export async function fetchLabels(signal: AbortSignal) {
  const reply = await labelInfoGetAll({}, signal);
  return reply && preparedLabels(reply);
}
