/*
 * Buttons that open the passenger and employee edit pages as a booking would, plus sample props
 * for those pages by page name. The passenger examples go through Caller, which supplies the
 * function that opens a page and the callback that takes the answer. The employee example pushes
 * its pages itself and prints what comes back. Records are requested only on a press.
 */
import { useState } from 'react';
import type { Employee, Passenger } from '@/booking/common/travellers/travellers';
import { Button } from '@/components/Button';
import { Caller } from '@/components/dev/Caller';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { screen, usePage } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { bookingUser } from '@/net/bookingUser';
import { EmployeeInfo } from '@/net/services/EmployeeInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { ProductCategory } from '@/net/services/ProductCategory';
import { Text } from '@/platform/Text';

const nothing = () => undefined;

const { Domestic_Ticket, International_Ticket } = ProductCategory;

/** The first of the booker's passengers, on the last of his certificates. */
async function firstPassenger() {
  // With no booking user the code falls back to an empty string, and the request still goes out.
  const AccountCode = bookingUser()?.Account ?? '';
  const reply = await PassengerInfo.getList({ AccountCode });
  // No reply and an empty list both give null, which the edit page takes as a new passenger.
  return reply?.Result.Passengers[0] ?? null;
}

/** Employees are edited by one of them alone, whose home lies below. */
function EmployeeExample({ PersonCode }: { PersonCode: string }) {
  // The assertion holds only while this is rendered inside a page.
  const page = usePage()!;
  const [answer, setAnswer] = useState<Employee>();
  const ask = async () => {
    // The result is not used, but the list is requested only after this settles; if it rejects, no
    // page opens.
    await AccountInfo.getEmployee();
    const reply = await EmployeeInfo.getList({ PersonCode, PageSize: 1, PageCount: 1 });
    const [passenger] = reply?.Result.EmployeeInfos ?? [];
    // Without a record neither page is pushed, so the press has no visible effect.
    if (!passenger) return;
    // This has to be pushed before the edit page; the other way round it would cover the form.
    page.push({ component: screen('BizTravelHome') });
    page.navigator.push({
      component: screen('EmployeeTravellerEditPage'),
      passProps: {
        passenger,
        selectedCertificate: passenger.Proofs[0],
        ProductCategoryID: Domestic_Ticket,
        refresh: setAnswer,
      },
    });
  };
  return (
    <>
      <Button onClick={() => void ask()}>{`编辑员工${PersonCode}`}</Button>
      {answer && <Text>得到：{JSON.stringify(answer)}</Text>}
    </>
  );
}

/** As the pages of orders open them. */
export const editors: Example[] = [
  {
    title: '新旅客，国内机票',
    Example: () => (
      <Caller<Passenger>
        title="添加旅客"
        ask={(open, refresh) =>
          open('PassengerEditPage', {
            passenger: null,
            ProductCategoryID: Domestic_Ticket,
            refresh,
          })
        }
      />
    ),
  },
  {
    title: '旅客，国际机票',
    // After a first answer the next press reopens that passenger instead of fetching one, so edits
    // can be chained. A passenger with an empty certificate list is opened with none selected.
    Example: () => (
      <Caller<Passenger>
        title="编辑旅客"
        ask={(open, refresh, last) =>
          void (last ? Promise.resolve(last) : firstPassenger()).then((passenger) =>
            open('PassengerEditPage', {
              passenger,
              selectedCertificate: passenger?.Credentials.at(-1),
              ProductCategoryID: International_Ticket,
              refresh,
            }),
          )
        }
      />
    ),
  },
  { title: '员工', Example: () => <EmployeeExample PersonCode="600001" /> },
  { title: '没有证件的员工', Example: () => <EmployeeExample PersonCode="610010" /> },
];

/**
 * The employee has two fields only, hence the cast; with no Milescards the store starts him on one
 * blank card.
 */
export const editorPages: AreaExamples['properties'] = {
  PassengerEditPage: { passenger: null, refresh: nothing },
  EmployeeTravellerEditPage: {
    passenger: { PersonCode: '600001', PersonName: '陈立群' } as Employee,
    refresh: nothing,
  },
};
