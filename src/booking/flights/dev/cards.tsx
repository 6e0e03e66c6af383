import type { Example } from '@/components/dev/Examples';
import { Card } from '@/components/Card';
import { Toast } from '@/components/Toast';
import { FlightItem } from '../list/FlightItem';
import { allowedFlights, domesticFlights, flightsAbroad } from './samples';

type Given = Parameters<typeof FlightItem>[0];

const cards = (flights: readonly Given['data'][], given?: Partial<Given>) => () =>
  flights.map((data, place) => (
    <Card key={place} style={{ padding: 0, overflow: 'hidden' }}>
      <FlightItem data={data} {...given} />
    </Card>
  ));

const onItemClick = () => void Toast.info('选了这个航班');

export const cardExamples: Example[] = [
  { title: '国内；最后一个没有座位', Example: cards(domesticFlights) },
  { title: '已选的舱位，可以点', Example: cards(allowedFlights, { onItemClick }) },
  {
    title: '国际，未含税',
    Example: cards(flightsAbroad, { flightType: 'intl', onItemClick }),
  },
  {
    title: '国际，含税；不带价格',
    Example: () => (
      <>
        {cards(flightsAbroad, { flightType: 'intl', includingTax: () => true })()}
        {cards(flightsAbroad, { flightType: 'intl', hidePrice: true })()}
      </>
    ),
  },
];
