/*
 * Tests how the store verifies a room and what a shared link carries, with the server replaced by
 * a table of answers. These are packed as gzip in base64, so the real code unpacks and reads them.
 */
import { gzipSync, strToU8 } from 'fflate';
import { Refused } from '@/net/answers';
import { bytesToBase64 } from '@/net/crypto';
import { xServer } from '@/net/xServer';
import { readRate } from '../rates';
import { newRequest } from '../search/searchRequest';
import { HotelDetailStore } from './HotelDetailStore';
import { sharedPage } from './shareHotel';

/**
 * Serves twice: read into the rate that is chosen, and raw as the supplier's answer.
 */
const given = {
  Vendor: 'HB',
  VendorRateCode: 'K',
  RoomName: '大床房',
  AveragePrice: 9,
  TotalAmount: 9,
};
const rate = readRate(given)!;
const param = { ...newRequest(), DistrictName: '上海' };

/**
 * Shared by all tests and never emptied: an answer set in one is still there in the next.
 */
const answers: Record<string, object> = {};
/**
 * The last part of the service name picks the answer, so "A.VerifyRoom" finds VerifyRoom. A
 * service without one fails.
 */
const ask = jest.spyOn(xServer, 'execute').mockImplementation((serving) => {
  const answer = answers[serving.split('.').at(-1)!];
  if (!answer) return Promise.reject(new Error('offline'));
  return Promise.resolve(bytesToBase64(gzipSync(strToU8(JSON.stringify(answer)))));
});
jest.spyOn(console, 'debug').mockImplementation(() => undefined);

/**
 * The store isn't started, so only the requests of verifyRoom itself are made.
 */
const check = (data: HotelDetailStore['detail']) => {
  const store = new HotelDetailStore({ data, param, employee: [] });
  return { store, checked: store.verifyRoom(rate, new AbortController().signal) };
};

test('a room is not ordered before the name of its hotel is known', async () => {
  // The room is confirmed, but HotelDetail has no answer yet, so the missing name alone makes it
  // fail.
  answers.VerifyRoom = { Code: 0, Rate: { ...given, AveragePrice: 10 } };
  await expect(check({ HotelID: '1' }).checked).rejects.toThrow();
  answers.HotelDetail = { Hotel: { HotelID: 1, HotelName: '云庭' } };
  const { store, checked } = check({ HotelID: '1' });
  // The chosen rate costs 9, so 10 proves that the supplier's new rate is returned.
  expect((await checked).AveragePrice).toBe(10);
  expect(store.detail.HotelName).toBe('云庭');

  // Clears the counted calls but keeps the fake answers. With the name known, the record isn't
  // asked for, which leaves one call.
  ask.mockClear();
  await check({ HotelID: '1', HotelName: '云庭' }).checked;
  expect(ask).toHaveBeenCalledTimes(1);
});

test("a room that is gone is told in the supplier's words", async () => {
  answers.VerifyRoom = { Code: 1, Msg: '已订满', Rate: null };
  await expect(check({ HotelID: '1', HotelName: '云庭' }).checked).rejects.toEqual(
    new Refused('已订满'),
  );
});

test('who is sent a hotel sees the same stay, whatever its place is called', () => {
  // Unescaped, & would end the parameter, # would begin a fragment and % an escape.
  const detail = { HotelID: '1', DistrictCode: 'C', DistrictName: 'A&B #1 100%' };
  const { searchParams } = new URL(sharedPage({ data: detail, param, detail }, 'S&1'));
  expect(JSON.parse(searchParams.get('detail')!)).toMatchObject({
    id: '1',
    cityName: 'A&B #1 100%',
    checkInDate: param.CheckInDate,
  });
  expect(searchParams.get('shareCode')).toBe('S&1');
});
