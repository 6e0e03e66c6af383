import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { HostScreen } from '../../components/HostScreen';
import { countedPage } from '../../components/load/PagedList';
import { PagedTabs } from '../../components/load/PagedTabs';
import { locale } from '../../i18n/locale';
import { answerOf } from '../../net/answers';
import { forEmployees, type EmployeeProps } from '../forEmployees';
import { BTAByApplicantByCondition, type BusinessTripApplication } from '../requests';
import { decide } from '../trips/application';
import { useOpenApplication } from '../trips/useOpenApplication';
import { ApplicationApprovalItem } from './ApplicationApprovalItem';
import { ApprovalTabs } from './ApprovalTabs';
import { RemarkSheet } from '../trips/RemarkSheet';
import { useDecide } from './useDecide';

interface Props {
  /** The approver's user code. */
  AccountNo: string;
  /** The code of his company. */
  CompanyID: string;
  /** After each decision. */
  RefreshEvent: () => void;
}

const PAGE_SIZE = 10;

const keyOf = ({ ID }: BusinessTripApplication) => String(ID);

/** The applications that wait for an approver, and those that he has decided. */
const tabsOf = (approver: string) =>
  new PagedTabs<BusinessTripApplication>(
    (['ApprovingUserCode', 'ApprovedUserCode'] as const).map((role) => async (PageCount) => {
      const request = { [role]: approver, PageSize: PAGE_SIZE, PageCount };
      const reply = await answerOf((signal) => BTAByApplicantByCondition(request, signal));
      return countedPage(reply.ApplicantUsers, reply.RowCount, PageCount, PAGE_SIZE);
    }),
  );

interface Asked {
  application: BusinessTripApplication;
  isPass: boolean;
}

/** Where companies approve a journey before anything is booked. */
export const ApplicationApprovalListPage = forEmployees<Props>(
  observer(({ navigator, AccountNo, RefreshEvent }: Props & EmployeeProps) => {
    const [tabs] = useState(() => tabsOf(AccountNo));
    const [asked, setAsked] = useState<Asked>();
    const [isAsking, setIsAsking] = useState(false);
    const refresh = () => {
      RefreshEvent();
      tabs.renew();
    };
    const submit = useDecide(tabs, keyOf, refresh);
    const openApplication = useOpenApplication(
      navigator,
      {
        get rows() {
          return tabs.lists.flatMap(({ rows }) => rows);
        },
        renew: refresh,
      },
      1,
    );
    return (
      <HostScreen title={locale.myApproval} navigator={navigator}>
        <ApprovalTabs
          tabs={tabs}
          keyOf={keyOf}
          renderCard={(application, isWaiting) => (
            <ApplicationApprovalItem
              itemInfo={application}
              onOpen={() => openApplication(application.ID)}
              onDecide={
                isWaiting
                  ? (isPass) => {
                      setAsked({ application, isPass });
                      setIsAsking(true);
                    }
                  : undefined
              }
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
