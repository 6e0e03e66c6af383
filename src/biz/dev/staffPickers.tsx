/*
 * Tries out the pickers for staff data and the wizard for a new employee, each through the shared
 * Caller. An example's `ask` opens the screen and hands it the callback for the answer; where it
 * uses `last`, the earlier answer goes back in as the current choice.
 */
import { Caller } from '@/components/dev/Caller';
import type { Example } from '@/components/dev/Examples';
import type { CostDetail } from '@/net/services/CostInfo';
import type { Department } from '@/net/services/DepartmentInfo';
import type { NationalityItem } from '@/net/services/NationalityInfo';

/** For an employee who has signed in. */
export const staffPickers: Example[] = [
  {
    title: '成本中心',
    Example: () => (
      <Caller<CostDetail>
        title="选择成本中心"
        ask={(open, confirm, last) =>
          open('CostCenterPickerPage', { costCenterID: last?.CostID, confirm })
        }
      />
    ),
  },
  {
    title: '所属组织',
    Example: () => (
      <Caller<Department>
        title="选择所属组织"
        ask={(open, confirm, last) =>
          open('OrganizationPickerPage', { departmentCode: last?.DepartmentCode, confirm })
        }
      />
    ),
  },
  {
    title: '国籍',
    Example: () => (
      <Caller<NationalityItem>
        title="选择国籍"
        ask={(open, callback) => open('NationalityPicker', { callback })}
      />
    ),
  },
  {
    title: '新增员工',
    // The wizard's refresh brings no value along, so a fixed text is taken as the answer to show
    // that it was called.
    Example: () => (
      <Caller<string>
        title="添加一位同事"
        ask={(open, take) => open('EmployeeAddWizard', { refresh: () => take('刷新员工列表') })}
      />
    ),
  },
];
