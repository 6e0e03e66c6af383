/*
 * Draws the hotel page against a fetch of its own, which answers from replies packed beforehand. A
 * search starts as a job, and each question for its result gets all 200 rates again at slightly
 * other prices, until endSearch is called from outside. After that the answers say the search is
 * complete.
 */
import { gzipSync, strToU8 } from 'fflate';
import { useLayoutEffect } from 'react';
import { HotelDetailPage } from '../../../src/booking/hotels/detail/HotelDetailPage';
import { newRequest } from '../../../src/booking/hotels/search/searchRequest';
import { EmptyScreen, Navigator } from '../../../src/navigation';
import { bytesToBase64 } from '../../../src/net/crypto';
import { InPage } from './InPage';

/**
 * Room names repeat after 40, so each of them has five rates: 0, 40, 80, 120 and 160 are the same
 * room.
 */
const COUNT = 200;

/** All of them again, each at another price. */
const rates = (answer: number) =>
  Array.from({ length: COUNT }, (_, index) => ({
    Vendor: ['EAN', 'HB', 'QT'][index % 3],
    VendorRateCode: String(index),
    RoomName: `大床房 ${index % 40}`,
    RoomDescription: '<p>30 平方米，一张1.8米大床，最多入住 2 位成人。</p>'.repeat(5),
    ImageList: [1, 2, 3].map((place) => `https://127.0.0.1/${place}.jpg`),
    AveragePrice: 400 + index + (answer % 2),
    TotalAmount: 800,
    Breakfast: { Breakfast: index % 2 > 0, BreakfastDesc: '含2份早餐' },
    CancelPolicy: { Cancelable: index % 4 > 1, PolicyIntro: '免费取消至入住当天 18:00' },
    CheckInInstructions: '<p>入住时间 14:00 以后，退房时间 12:00 以前。</p>'.repeat(5),
  }));

/**
 * JSON, then gzip, then base64. All replies are packed when the module loads, so this work does
 * not fall into the time the page is in use.
 */
const packed = (reply: object) => bytesToBase64(gzipSync(strToU8(JSON.stringify(reply))));
const hotel = packed({ Hotel: { HotelID: '1', HotelName: '上海云庭大酒店', Star: 5 } });
const job = packed({ AsyncId: 'job' });
/**
 * Rate 5 costs 405 in the first answer and 406 in the second; taking turns between them changes
 * every average price each time.
 */
const prices = [0, 1].map((answer) => packed({ RateList: rates(answer), IsCompleted: false }));
const allPrices = packed({ RateList: rates(0), IsCompleted: true });

const navigator = new Navigator({ component: EmptyScreen });

/** The rooms of a hotel, of which every answer has new prices until the measuring program ends that. */
export function Rates() {
  // Before the page asks.
  useLayoutEffect(() => {
    // A layout effect runs before the passive effects of the same commit. In a plain effect this
    // would come after the effects of the page inside, which could already have asked the real
    // fetch.
    const { fetch } = globalThis;
    let told = 0;
    let isComplete = false;
    // The question is known by words in its body. One without a body, or with neither word, gets
    // the job.
    const answerTo = (question = '') => {
      if (question.includes('HotelDetail')) return hotel;
      if (!question.includes('HotelPriceAsyncResult')) return job;
      return isComplete ? allPrices : prices[told++ % 2];
    };
    globalThis.fetch = (_, options) =>
      Promise.resolve(new Response(answerTo(options?.body as string | undefined)));
    Object.assign(globalThis, { endSearch: () => (isComplete = true) });
    // Gives the real fetch back once the component goes; endSearch stays on the global object.
    return () => {
      globalThis.fetch = fetch;
    };
  }, []);
  return (
    <InPage>
      <HotelDetailPage
        isPrivate
        navigator={navigator}
        data={{ HotelID: '1' }}
        param={newRequest()}
        employee={[]}
      />
    </InPage>
  );
}
