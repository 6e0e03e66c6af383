/*
 * Loads a company's cost centres into a SingleChoice and creates missing ones by name. addCostItem
 * first looks among the loaded ones and otherwise runs a Creation, kept per name, so that adding a
 * name twice leads to one cost centre. It doesn't put the new one into the choice; the caller does
 * that.
 */
import { SingleChoice } from '@/components/choice/SingleChoice';
import { Creation } from '@/components/load/Creation';
import { answerOf, changeOrFail } from '@/net/answers';
import type { BizAccountRecord } from '@/net/records';
import { CostInfo, type CostDetail } from '@/net/services/CostInfo';

/** The cost centres of the employee's company: one is chosen, or a missing one added. */
export class CostCenterStore {
  readonly choice: SingleChoice<CostDetail>;
  /** By name. */
  private readonly creations: Partial<Record<string, Creation<string, number>>> = {};

  constructor(
    private readonly userInfo: Pick<BizAccountRecord, 'Account' | 'CorpCode'>,
    costCenterID?: number | null,
  ) {
    // costGetList can be used here because fields are set before the constructor's body runs.
    this.choice = new SingleChoice(
      {
        load: this.costGetList,
        keyOf: ({ CostID }) => CostID,
        nameOf: ({ CostName }) => CostName,
      },
      costCenterID,
    );
  }

  /**
   * An arrow function, as it is handed over without its object and still needs userInfo.
   */
  private readonly costGetList = async (signal?: AbortSignal) => {
    const { CorpCode: CompanyCode } = this.userInfo;
    return (await answerOf(() => CostInfo.getList({ CompanyCode }, signal))).Result.CostDetails;
  };

  private readonly costInsert = async (CostName: string) => {
    const { Account: CreateUser, CorpCode: CompanyCode } = this.userInfo;
    const request = { CompanyCode, CostName, Remark: '', CreateUser };
    return (await changeOrFail(() => CostInfo.costInsert(request))).Result.CostID;
  };

  /** One that is there already is taken as it is. */
  async addCostItem(customValue: string) {
    // Trimmed before the comparison and before it becomes a key, so " 展会 " and "展会" share one
    // creation.
    const CostName = customValue.trim();
    const find = (list: readonly CostDetail[]) => list.find((one) => one.CostName === CostName);
    const known = find(this.choice.all);
    if (known) return known;
    // A second call with the same name gets the Creation of the first, even while that is still
    // running. Its find function loads the list anew, because the one in memory can't hold what
    // was just made.
    const creation = (this.creations[CostName] ??= new Creation(
      this.costInsert,
      async () => find(await this.costGetList())?.CostID,
    ));
    return { CostID: (await creation.run(CostName)).made, CostName };
  }
}
