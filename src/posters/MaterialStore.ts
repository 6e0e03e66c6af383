/*
 * Holds two chosen positions, a type and an entry within it, and loads the materials for that pair
 * through one paged list. Choosing a type goes on to choose its first entry, and choosing an entry
 * reloads the list. The list then calls back for its pages: a label is fetched ten rows at a time,
 * a district in a single answer.
 */
import { makeAutoObservable } from 'mobx';
import { countedPage, PagedList, type RowPage } from '@/components/load/PagedList';
import { answerOf } from '@/net/answers';
import {
  FileType,
  type MaterialDistrict,
  type MaterialItem,
  type MaterialLabel,
  type MaterialLabelType,
} from './records';
import { materialLibraryByCondition } from './requests';

const PAGE_SIZE = 10;
/** A district's materials come all at once. */
const WHOLE_DISTRICT = 1000;
const PERIOD = { StartDate: '2016-11-19T00:00:00', EndDate: '2030-01-10T00:00:00' };

/** The agency's library of pictures and films, by type and by label or district. */
export class MaterialStore {
  selectIndex = 0;
  selectSecondIndex = 0;
  /**
   * The entry is looked up when a page is asked for, not when the list is built, so a reload
   * follows the current choice. An entry with a LabelName is fetched as a label, any other as a
   * district.
   */
  readonly materials = new PagedList<MaterialItem>((page, signal) =>
    'LabelName' in this.entry
      ? this.fetchLabel(this.entry, page, signal)
      : fetchDistrict(this.entry, signal),
  );

  constructor(readonly types: readonly MaterialLabelType[]) {
    makeAutoObservable(this, { types: false, materials: false }, { autoBind: true });
  }

  get type() {
    return this.types[this.selectIndex]!;
  }

  /**
   * Both positions must lie inside their lists, since the exclamation marks check nothing at run
   * time.
   */
  private get entry() {
    return this.type.LabelInfos[this.selectSecondIndex]!;
  }

  /**
   * The second position has to return to 0, because the old one may not exist in the new type:
   * entry 5 means nothing where there are three. As one MobX action, observers never see the mixed
   * pair.
   */
  chooseType(index: number) {
    this.selectIndex = index;
    this.chooseEntry(0);
  }

  chooseEntry(index: number) {
    this.selectSecondIndex = index;
    void this.materials.reload();
  }

  private async fetchLabel({ LabelID }: MaterialLabel, PageCount: number, signal: AbortSignal) {
    const { RowCount, MaterialLibraryList } = await answerOf(() =>
      materialLibraryByCondition(
        {
          ...PERIOD,
          PageSize: PAGE_SIZE,
          PageCount,
          FileTypeID: FileType.picture,
          LabelTypeID: this.type.LabelTypeID,
          LabelID,
        },
        signal,
      ),
    );
    return countedPage(MaterialLibraryList, RowCount, PageCount, PAGE_SIZE);
  }
}

async function fetchDistrict(
  { DistrictName }: MaterialDistrict,
  signal: AbortSignal,
): Promise<RowPage<MaterialItem>> {
  const request = { ...PERIOD, PageSize: WHOLE_DISTRICT, Condition: DistrictName };
  const { MaterialLibraryList = [] } = await answerOf(() =>
    materialLibraryByCondition(request, signal),
  );
  // Marked complete because one request brings the whole district, so there is no second page to
  // ask for.
  return { rows: MaterialLibraryList, complete: true };
}
