import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { HostScreen } from '@/components/HostScreen';
import { countedPage } from '@/components/load/PagedList';
import { PagedTabs } from '@/components/load/PagedTabs';
import { locale } from '@/i18n/locale';
import { answerOf } from '@/net/answers';
import { BusinessTrip, type BusinessTripApplication } from '@/net/services/BusinessTrip';
import { decide } from '../applications/application';
import { RemarkSheet } from '../applications/RemarkSheet';
import { useOpenApplication } from '../applications/useOpenApplication';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { ApplicationApprovalItem } from './ApplicationApprovalItem';
import { ApprovalTabs, type ApprovalsProps } from './ApprovalTabs';
import { useDecide } from './useDecide';

const PAGE_SIZE = 10;

const keyOf = ({ ID }: BusinessTripApplication) => String(ID);

/** The applications that wait for an approver, and those that he has decided. */
const tabsOf = (approver: string) =>
  new PagedTabs<BusinessTripApplication>(
    (['ApprovingUserCode', 'ApprovedUserCode'] as const).map(
      (role) => async (PageCount, signal) => {
        const request = { [role]: approver, PageSize: PAGE_SIZE, PageCount };
        const reply = await answerOf(() => BusinessTrip.BTAByApplicantByCondition(request, signal));
        return countedPage(reply.ApplicantUsers, reply.RowCount, PageCount, PAGE_SIZE);
      },
    ),
  );

interface Asked {
  application: BusinessTripApplication;
  isPass: boolean;
}

/** Where companies approve a journey before anything is booked. */
export const ApplicationApprovalListPage = forEmployees<ApprovalsProps>(
  observer(({ navigator, AccountNo, RefreshEvent }: ApprovalsProps & EmployeeProps) => {
    const [tabs] = useState(() => tabsOf(AccountNo));
    const [asked, setAsked] = useState<Asked>();
    const [isAsking, setIsAsking] = useState(false);
    const { decide: submit, decided } = useDecide(tabs, keyOf, RefreshEvent);
    const openApplication = useOpenApplication(navigator, (ID) => decided(String(ID)), 1);
    return (
      <HostScreen title={locale.myApproval} navigator={navigator}>
        <ApprovalTabs
          tabs={tabs}
          keyOf={keyOf}
          onDecide={(application, isPass) => {
            setAsked({ application, isPass });
            setIsAsking(true);
          }}
          renderCard={(application, onDecide) => (
            <ApplicationApprovalItem
              itemInfo={application}
              onOpen={() => openApplication(application)}
              onDecide={onDecide}
            />
          )}
        />
        <RemarkSheet
          key={asked?.application.ID}
          isPass={isAsking ? asked?.isPass : undefined}
          onClose={() => setIsAsking(false)}
          onDecide={(IsPass, Remark) => {
            const { application } = asked!;
            submit(application, IsPass, () => decide(application, AccountNo, { IsPass, Remark }));
          }}
        />
      </HostScreen>
    );
  }),
);
