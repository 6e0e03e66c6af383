/*
 * Asks for the advisers of the employee's company and hands their codes to AdviserList, which
 * finds the people behind them. The list is mounted only once the answer is there, which it needs,
 * as it reads its codes just once.
 */
import { observer } from 'mobx-react-lite';
import { HostScreen } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { locale } from '@/i18n/locale';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { commissionerListGetByCompanyCode } from '../requests';
import { AdviserList } from './AdviserList';

/** The agency's advisers who serve the employee's company. */
export const BizConsultantPage = forEmployees(
  observer(({ navigator, employee: { CorpCode } }: EmployeeProps) => {
    const advisers = useLoading((signal) =>
      commissionerListGetByCompanyCode({ CompanyCode: CorpCode }, signal),
    );
    // A result goes before a failure. An answer without Commissioners counts as no codes, and the
    // list then shows its empty state.
    const { result, failure, reload } = advisers;
    return (
      <HostScreen title={locale.myAdviser} navigator={navigator}>
        {result ? (
          <AdviserList
            codes={(result.Result.Commissioners ?? []).map(({ Account }) => Account)}
            navigator={navigator}
          />
        ) : (
          <Waiting failure={failure} onRetry={reload} />
        )}
      </HostScreen>
    );
  }),
);
