/*
 * Checks the request that the store builds, with the service replaced so that nothing is sent.
 */
import { ProductInfo } from '@/net/services/ProductInfo';
import { flightsAbroad } from '../dev/samples';
import { AncillaryServiceStore } from './AncillaryServiceStore';

test.each([
  ['at home in the cabin that was chosen', 0, 'E'],
  ['abroad in that of each flight', 1, 'Y'],
])('services are asked for each flight of a leg, %s', (_, ticketType, Cabin) => {
  const ask = jest.spyOn(ProductInfo, 'getServiceList').mockResolvedValue(null);
  // The last sample is one option of two flights, which have to become two legs of one segment.
  const [first, , last] = flightsAbroad;
  const chosen = { ...last!, selectedCabin: { ...last!.BerthList[0]!, FlightCOS: 'E' } };
  const param = { ticketType } as ConstructorParameters<typeof AncillaryServiceStore>[0]['param'];
  // The first sample goes in second and must not appear in the request, as the store keeps one
  // option.
  void new AncillaryServiceStore({ flights: [chosen, first!], param }).getServiceList();
  const leg = (FlightNumber: string, Departure: string, Arrival: string) =>
    expect.objectContaining({ Airline: 'TK', FlightNumber, Departure, Arrival, Cabin });
  expect(ask).toHaveBeenLastCalledWith(
    expect.objectContaining({
      Segments: [{ Legs: [leg('73', 'CAN', 'IST'), leg('1979', 'IST', 'LHR')] }],
    }),
  );
});
