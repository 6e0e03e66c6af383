/*
 * Supplies example calls for certificates, passengers and the products sold for a journey, each
 * with the answer paths to be checked. Dates are reckoned from today, so searches for travel ask
 * about coming days and documents have not expired. Some of these dates are fixed when the module
 * loads and others when an example runs. The passenger examples share one record, which is added
 * as it stands and, for the update, added and then changed.
 */
import dayjs from 'dayjs';
import { services } from '@/net/services';
import type { ServiceExamples } from './ServiceExample';

/**
 * The examples call methods on these facades instead of detaching them, so a method that uses
 * `this` still finds its facade.
 */
const { CertificateInfo, PassengerInfo, ProductInfo } = services;

// People and things of the local agency's demo data.
const booker = '500001';
/**
 * The pricing call takes both identifiers by spreading this object; the sales unit and detail
 * calls pick the one they need. Both values must belong to the same product, or these examples
 * would describe different ones.
 */
const product = { ProductID: 9007, ProductCode: 'TP9007' };

/**
 * Negative numbers go back in time: `day(-1000)` is a birth date about 2.7 years ago, which gives
 * the age section example a small child.
 */
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
/**
 * Worked out once, at loading, unlike the `day` calls inside the examples. Loaded on 1 May it runs
 * from 11 to 18 May, and stays so if the page is still open the next day. The start matches the
 * `day(10)` that `productsMultiSearch` uses as its departure date.
 */
const week = { TravelStartDate: day(10), TravelEndDate: day(17) };

/** The smallest picture there is. */
const picture =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/**
 * Shared by the add and update examples, so it must not be changed in place; the update spreads it
 * into a new object. `AccountCode` puts the passenger under the booker's account, the one whose
 * passengers the list examples read. The passport's end date is fixed at loading, about 2.7 years
 * ahead.
 */
const newPassenger = {
  AccountCode: booker,
  Name: '新旅客',
  Birthday: '1990-01-01',
  Credentials: [{ ProofType: 'PP', Number: 'E87654321', EndDate: day(1000) }],
};

/**
 * Answers differ in shape, and the paths follow them: `getPage` has `Passengers` at the top,
 * `getList` has it under `Result`. The passenger lists must not be empty, since a path into a list
 * is read from its first entry. `addPassenger` and `updatePassenger` each add a passenger whenever
 * they run. The journal check gives its times in full, with the flight leaving at 08:00 and
 * landing at 11:05 on the same day, three days from now.
 */
const travellers: ServiceExamples = {
  'CertificateInfo.getList': [
    () => CertificateInfo.getList({ ProductCategoryID: 9 }),
    'Result.ProofTypes.TypeCode',
    'Result.ProofTypes.Name',
    'Result.ProofTypes.Invalid',
  ],
  'CertificateInfo.getCertificateInfo': [() => CertificateInfo.getCertificateInfo(10), 'Name'],
  'CertificateInfo.OCRPassport': [
    () => CertificateInfo.OCRPassport({ ImageBase64: picture }),
    'Code',
    'PassportInfo.No',
    'PassportInfo.EFirstnames',
    'PassportInfo.FirstName',
    'PassportInfo.ExpiryDate',
  ],
  'CertificateInfo.OCRIDCard': [
    () => CertificateInfo.OCRIDCard({ Url: 'https://example.com/card.jpg', CardType: 0 }),
    'Code',
    'IDCardInfo.Name',
    'IDCardInfo.Birth',
    'IDCardInfo.No',
  ],
  'PassengerInfo.getPage': [
    () => PassengerInfo.getPage({ AccountCode: booker, PageNo: 1, PageSize: 2 }),
    'RowCount',
    'Passengers.PersonCode',
  ],
  'PassengerInfo.getList': [
    () => PassengerInfo.getList({ AccountCode: booker }),
    'Result.Passengers.PersonCode',
    'Result.Passengers.FullName',
    'Result.Passengers.BirthDay',
    'Result.Passengers.PassengerAgeSection',
    'Result.Passengers.Contacts.Annt',
    'Result.Passengers.Credentials.Number',
    'Result.Passengers.Milescards',
  ],
  'PassengerInfo.addPassenger': [
    () => PassengerInfo.addPassenger(newPassenger),
    'Result.PassengerCode',
  ],
  'PassengerInfo.updatePassenger': [
    async () => {
      // The update gets a passenger of its own, so it leaves the existing ones as other examples
      // expect them.
      const added = await PassengerInfo.addPassenger(newPassenger);
      // Undefined if the add gave no answer; the update is sent all the same. The name is
      // capitalised because it becomes the request's key by shorthand.
      const PassengerCode = added?.Result.PassengerCode;
      // `Name` must come after the spread to replace '新旅客' with '老旅客'. The birthday and
      // credentials are sent again unchanged along with it.
      return PassengerInfo.updatePassenger({ ...newPassenger, PassengerCode, Name: '老旅客' });
    },
  ],
  'PassengerInfo.getPassengerAgeSection': [() => PassengerInfo.getPassengerAgeSection(day(-1000))],
  'PassengerInfo.getPSOPassengerByBookerID': [
    () =>
      PassengerInfo.getPSOPassengerByBookerID({
        BookerID: booker,
        StartDate: dayjs().subtract(10, 'day').format(),
        EndDate: dayjs().format(),
        PageSize: 3,
        PageCount: 1,
      }),
    'PSOPassengerList.PersonCode',
  ],
  'PassengerInfo.checkPassengerJournal': [
    () =>
      PassengerInfo.checkPassengerJournal({
        Passengers: [
          {
            Name: '陈立群',
            CertNr: 'E20600001',
            Segments: [
              {
                DepartureDate: `${day(3)} 08:00:00`,
                ArrivalDate: `${day(3)} 11:05:00`,
                DepartureCity: 'CAN',
                ArrivalCity: 'BJS',
              },
            ],
          },
        ],
      }),
    'PassengerOrders',
  ],
};

/**
 * Conditions are written in the form each call takes, which varies: `IsPublish` is `true` for
 * `getProductByCondition` but 1 for `getSecondKillByCondition`, and `productQuery` takes its
 * category as a string. Some conditions are passed as an explicit null, which stays in a JSON
 * body, whereas an undefined one would be dropped. `getServiceList` describes one segment with one
 * leg, leaving at 09:10 and arriving at 13:30 ten days ahead; it lists no paths, so its fields are
 * not checked.
 */
const products: ServiceExamples = {
  'ProductInfo.getProductConfigure': [
    () => ProductInfo.getProductConfigure({ CompanyCode: 'C5001' }),
    'Result.ProductConfigures.Content.ProductInsure',
    'Result.ProductConfigures.Content.ProductTrain',
  ],
  'ProductInfo.productsMultiSearch': [
    () =>
      ProductInfo.productsMultiSearch({
        ...week,
        DestinationIataCode: 'NRT',
        TrafficAir: { Departures: ['CAN'], Arrivals: ['TYO'], DepartureDates: [day(10)] },
      }),
    'Insurances.Premium',
    'Insurances.PlanCode',
    'Visas.GoodCode',
    'Visas.MinPrice',
    'ProductScores.RecommendRuleName',
    'ProductForAlls.LowestPrice',
  ],
  'ProductInfo.getProductPricingByID': [
    () => ProductInfo.getProductPricingByID({ ...week, ...product }),
    'Result.PPProductSales.SaleEndDate',
    'Result.PPProductSales.PPSalesUnits.DisplayName',
    'Result.PPProductSales.PPSalesUnits.SalesPrice',
  ],
  'ProductInfo.getPPSalesUnitByCondition': [
    () =>
      ProductInfo.getPPSalesUnitByCondition({
        ...week,
        ProductCode: product.ProductCode,
        DepartureCityCode: null,
        TicketPackageID: 1,
      }),
    'SalesDayItems.TravelDate',
    'SalesDayItems.SalesPrice',
    'SalesDayItems.StockQty',
  ],
  'ProductInfo.getComboProductCategory': [
    () => ProductInfo.getComboProductCategory({}),
    'ComboProductCategoryList.ID',
    'ComboProductCategoryList.Code',
  ],
  'ProductInfo.getProductByID': [
    () => ProductInfo.getProductByID({ ProductID: product.ProductID }),
    'Result.ProductDetail.Intro',
    'Result.ProductDetail.SecurityGuideInfo',
  ],
  'ProductInfo.productQuery': [
    () =>
      ProductInfo.productQuery({ OfficeID: null, ProductCode: '1206', ProductCategoryID: '743' }),
    'Result.Products.ProductDescribe',
  ],
  'ProductInfo.insuranceRateReport': [
    () => ProductInfo.insuranceRateReport({ Start: day(10), End: day(17), ProductCode: '2101' }),
    'Result.InsuranceRates.InsuredType',
    'Result.InsuranceRates.Premium',
  ],
  'ProductInfo.getGoodOwners': [
    () => ProductInfo.getGoodOwners({ GoodTypeCode: 'I', PageIndex: 1, PageSize: 100 }),
    'Result.GoodOwners.GoodOwnerCode',
    'Result.GoodOwners.OwnerNameCn',
  ],
  'ProductInfo.getProductByCondition': [
    () => ProductInfo.getProductByCondition({ IsPublish: true, PageSize: 4, PageCount: 1 }),
    'Result.ProductLists.Name',
    'Result.ProductLists.LogoFileName',
    'Result.ProductLists.LowestPrice',
    'Result.ProductLists.CreateUserCode',
  ],
  'ProductInfo.getSecondKillByCondition': [
    () =>
      ProductInfo.getSecondKillByCondition({
        StartDate: day(0),
        OwnerTypeID: 2,
        OwnerCode: 328,
        IsExpiry: 0,
        IsPublish: 1,
      }),
    'Result.RowCount',
    'Result.SecondKillLists.DisplayName',
    'Result.SecondKillLists.SKDetails.SecondKillSalesPrice',
  ],
  'ProductInfo.getServiceList': [
    () =>
      ProductInfo.getServiceList({
        Segments: [
          {
            Legs: [
              {
                Airline: 'CZ',
                FlightNumber: '385',
                Departure: 'CAN',
                Arrival: 'NRT',
                DepartureDate: `${day(10)} 09:10:00`,
                ArrivalDate: `${day(10)} 13:30:00`,
                Cabin: 'Y',
                MarriageGrp: null,
              },
            ],
          },
        ],
        Legs: null,
      }),
  ],
};

/** Certificates, passengers, and what can be bought for a journey. */
export const travellerExamples = { ...travellers, ...products };
