import { serviceCall } from '../facade';

const verify = serviceCall('OpenXSer.IntlAirVerifyPriceV3');

export class FlightInfo {
  /** Checks seats and prices of a journey. `Result` is null when there was no answer. */
  static verifyPrice = async (request: object, signal?: AbortSignal) => ({
    Result: await verify(request, signal),
  });
}
