/*
 * Draws the second step of the wizard for a new employee, where policy, approval rule, cost centre
 * and role are chosen. The three lists are loaded for the company of the employee at work, and
 * each choice goes straight into the shared ClientManInfo store, from which the rows read it back.
 * Saving sends that store off and, with the person code it yields, opens the account step.
 */
import { observer } from 'mobx-react-lite';
import { useForm } from '@/components/form';
import { FormCard } from '@/components/form/FormCard';
import { LinkRow, LoadedPickerRow } from '@/components/form/formRows';
import { useLoading } from '@/components/load/Loading';
import { useSubmit } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { fetchApproveRules, fetchPolicies, fetchRoles } from '../options';
import type { ClientManInfo } from './ClientManInfo';
import { WizardStep } from './WizardStep';

interface Props {
  store: ClientManInfo;
  /** Back to whoever wanted a new employee. */
  leave: () => void;
}

/** How the new employee travels and who approves it; then he is created. */
export const EmployeePolicyStep = forEmployees<Props>(
  observer(({ navigator, employee, store, leave }: Props & EmployeeProps) => {
    const open = useOpen(navigator);
    const submit = useSubmit(locale.passengers_newEmployees);
    const { rows, isComplete } = useForm();
    const { CorpCode } = employee;
    const policyList = useLoading((signal) => fetchPolicies(CorpCode, signal));
    const approveRules = useLoading((signal) => fetchApproveRules(CorpCode, signal));
    const roles = useLoading((signal) => fetchRoles(CorpCode, signal));
    // Two places, two ways to change them: policy and cost centre are read from ClientMan and
    // written with edit, while role and approval rule lie beside it and are written with
    // editTerms.
    const { RoleID, ApproveID, ClientMan } = store.info;

    const chooseCostCenter = () =>
      open('CostCenterPickerPage', {
        costCenterID: ClientMan.CostCenterID,
        // The picker may confirm without a cost centre; the earlier choice then stays. The name is
        // stored along with the id because the row shows the name but takes the id as its value.
        confirm: (cost) => {
          if (cost) store.edit({ CostCenterID: cost.CostID, CostCenterInfo: cost.CostName });
        },
      });
    const save = () => {
      // Nothing is sent until the form counts as complete. The next step opens from the callback,
      // since it needs the personCode that only the insertion brings. insertClientManInfo is
      // handed over as a bare function, so it has to work without being called on the store.
      if (isComplete())
        void submit(store.insertClientManInfo, (personCode) =>
          open('EmployeeAccountStep', { store, leave, personCode }),
        );
    };
    return (
      <WizardStep
        step={2}
        rows={rows}
        buttons={[
          { title: locale.passengers_returnList, onPress: leave },
          { title: locale.passengers_save, isMain: true, onPress: save },
        ]}
      >
        <FormCard required title={locale.passengers_relevantPolicy}>
          <LoadedPickerRow
            title={locale.businessTripPolicy}
            list={policyList}
            value={ClientMan.PolicyID}
            onChange={(PolicyID) => store.edit({ PolicyID })}
          />
          <LoadedPickerRow
            title={locale.passengers_approvalRules}
            list={approveRules}
            value={ApproveID}
            onChange={(chosen) => store.editTerms({ ApproveID: chosen })}
          />
          <LinkRow
            optional={false}
            value={ClientMan.CostCenterID}
            text={ClientMan.CostCenterInfo}
            placeholder={locale.booking_please_select_the_cost_center}
            onClick={chooseCostCenter}
          >
            {locale.booking_cost_center}
          </LinkRow>
          <LoadedPickerRow
            title={locale.passengers_employeeRole}
            list={roles}
            value={RoleID}
            onChange={(chosen) => store.editTerms({ RoleID: chosen })}
          />
        </FormCard>
      </WizardStep>
    );
  }),
);
