import type { PageEvent } from '@/net/Analytics';
import type { HotelSummary } from '../hotels';
import { hotelPicture } from '../pictures';
import type { HotelRate } from '../rates';
import type { HotelSearchRequest } from '../request';
import { nightsOf } from '../search/searchRequest';

/** What the agency's statistics read of a hotel that is looked at. */
export const detailEvent = (hotel: HotelSummary, param: HotelSearchRequest): PageEvent => ({
  AccessURL: '酒店详情',
  PageTypeCode: 'I',
  PageFunctionCode: 'CX',
  AccessModeID: 2,
  Hotel: {
    MHotel: {
      HotelID: hotel.HotelID,
      CityCode: param.DistrictCode,
      InternalCityCode: param.DistrictCode,
      HotelCode: hotel.HotelCode,
      HotelCName: hotel.HotelName,
      HotelEName: hotel.HotelEName,
      HotelStar: hotel.Star,
      HotelAddress: hotel.Address,
      HotelTel: hotel.Tel,
      HotelFax: hotel.Fax,
      HotelLogo: hotelPicture(hotel.ImageList?.[0], '150x110') ?? null,
      DayQty: nightsOf(param),
      LowestPrice: hotel.Price,
      CurrencyID: '4',
    },
  },
});

/** The same of a rate that its supplier is asked for. */
export const checkEvent = (param: HotelSearchRequest, rate: HotelRate): PageEvent => ({
  AccessURL: '酒店验价',
  PageTypeCode: 'I',
  PageFunctionCode: 'CX',
  AccessModeID: 3,
  Hotel: {
    MCheckPrice: {
      VendorCode: rate.Vendor,
      InternalCityCode: param.DistrictCode,
      VendorCityCode: rate.VendorCityID,
      VendorHotelCode: rate.VendorHotelID,
      VendorRateCode: rate.VendorRateCode,
      CheckInDate: param.CheckInDate,
      CheckOutDate: param.CheckOutDate,
      RoomCount: param.RoomCount,
      EachRoomADTQty: param.Adult,
      EachRoomCHDQty: param.Children,
      Nationality: param.Nationality,
      HotelCheckPriceEachRoomCHDAges: param.ChildrenAge.map((Age) => ({ Age })),
    },
  },
});
