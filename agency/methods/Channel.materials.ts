import { districts, labelTypes, materials } from '../data/materials';
import { date, oneOf, optional, text, whole } from '../fields';
import { service, type Methods } from '../method';
import { page } from '../paging';
import { refuse } from '../refusal';

/** The places that carry a label, or any label of its type. */
function placesOf(LabelTypeID: number, LabelID?: number) {
  const { labels } =
    labelTypes.find((type) => type.LabelTypeID === LabelTypeID) ?? refuse('标签类型不存在');
  if (LabelID === undefined) return labels.flatMap(({ places }) => places);
  return (labels.find((label) => label.LabelID === LabelID) ?? refuse('标签不存在')).places;
}

/** The agency's pictures and films, which advisers build posters on. */
export const materialMethods: Methods = {
  LabelInfoGetAll: service({}, () => ({
    LabelTypeInfos: labelTypes.map(({ labels, ...type }) => ({
      ...type,
      LabelInfos: labels.map(({ places: _places, ...label }) => label),
    })),
    MLOfDistricts: districts.map((DistrictName) => ({ DistrictName })),
  })),

  /** By type and label, or by the name of a district. Any period covers all of the library. */
  MaterialLibraryByCondition: service(
    {
      StartDate: date,
      EndDate: date,
      PageSize: whole,
      PageCount: optional(whole),
      FileTypeID: optional(oneOf(1, 2)),
      LabelTypeID: optional(whole),
      LabelID: optional(whole),
      Condition: optional(text),
    },
    ({ PageSize, PageCount, FileTypeID, LabelTypeID, LabelID, Condition }) => {
      const places = LabelTypeID === undefined ? undefined : placesOf(LabelTypeID, LabelID);
      const found = materials.filter(
        (one) =>
          (!FileTypeID || one.FileTypeID === FileTypeID) &&
          (!places || places.includes(one.place)) &&
          (!Condition || one.district === Condition),
      );
      return {
        RowCount: found.length,
        MaterialLibraryList: page(found, PageSize, PageCount).map(
          ({ place: _place, district: _district, ...material }) => material,
        ),
      };
    },
  ),
};
