import { demoFlight } from '@/booking/common/dev/demoFlight';
import type { AirSummary } from '@/booking/common/flights';
import { Button } from '@/components/Button';
import type { AreaExamples, Example } from '@/components/dev/Examples';
import { useAsk } from '@/components/load/useSubmit';
import { daysLater, timeInChina } from '@/i18n/times';
import { screen, usePage, type Given, type ScreenProps } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { answerOf } from '@/net/answers';
import { EmployeeInfo } from '@/net/services/EmployeeInfo';
import { breaches } from './samples';

const days = [10, 16].map((later) => daysLater(timeInChina(), later)) as [string, string];
const guangzhou = { cityCode: 'CAN', cityName: '广州' };
const shanghai = { cityCode: 'SHA', cityName: '上海' };
const tokyo = { cityCode: 'TYO', cityName: '东京' };

type Order = Given<ScreenProps<'FlightOrderPage'>>;

const order = (ticketType: 0 | 1, selectedFlights: AirSummary[]): Order => ({
  param: {
    isPrivate: true,
    ticketType,
    tripType: 1,
    adultQty: 1,
    childQty: 0,
    departureDates: days,
  },
  employee: [],
  selectedFlights,
});

const atHome = order(0, [
  demoFlight(guangzhou, shanghai, days[0]),
  demoFlight(shanghai, guangzhou, days[1]),
]);
const abroad = order(1, [
  demoFlight(guangzhou, tokyo, days[0], 4860),
  demoFlight(tokyo, guangzhou, days[1], 4860),
]);

const againstPolicy = ({ selectedCabin, ...flight }: AirSummary): AirSummary => ({
  ...flight,
  selectedCabin: { ...selectedCabin!, BreachPolicy: breaches },
});

/** Only above his home the employee acts: with his rights, and under the rules of his company. */
function OnBusiness({ title, given }: { title: string; given: Order }) {
  const { navigator } = usePage()!;
  const ask = useAsk();
  const book = () =>
    void ask(
      async () => {
        await AccountInfo.getEmployee();
        const request = { PersonCode: '600001', PageSize: 1, PageCount: 1 };
        return (await answerOf(() => EmployeeInfo.getList(request))).Result;
      },
      ({ EmployeeInfos }) => {
        const passProps = {
          ...given,
          param: { ...given.param, isPrivate: false },
          employee: EmployeeInfos,
          selectedFlights: given.selectedFlights.map(againstPolicy),
        };
        navigator.push({ component: screen('BizTravelHome') });
        navigator.push({ component: screen('FlightOrderPage'), passProps });
      },
    );
  return <Button onClick={book}>{title}</Button>;
}

/** Each opens the form; on business only for an employee who is signed in. */
export const orderExamples: Example[] = [
  {
    title: '因公，违背政策',
    Example: () => (
      <>
        <OnBusiness title="国内往返" given={atHome} />
        <OnBusiness title="国际往返" given={abroad} />
      </>
    ),
  },
];

export const orderProperties: AreaExamples['properties'] = { FlightOrderPage: atHome };
