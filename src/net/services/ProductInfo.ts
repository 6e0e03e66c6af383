import { restCall, serviceCall } from '../facade';

/** A plan of travel insurance has a row for adults ("IND") and one for children ("CHD"). */
export interface InsuranceProduct {
  InsuredType: 'IND' | 'CHD';
  ProductCode: string;
  PlanCode: string;
  ProductName: string;
  /** The price for a traveller, and what the agency pays for it. */
  Premium: number;
  Cost: number;
  SubProductCategoryID: number;
  Provider: string;
  OfficeID: string;
  GDSCode: string;
}

export interface VisaProduct {
  GoodCode: string;
  VisaTypeCode: string;
  VisaName: string;
  Country: string;
  Cost: number;
  MinPrice: number;
  /** Working days until it is ready, days for which it holds, and the longest stay in days. */
  Needday: number;
  Validday: number;
  Stay: number;
  /** Sorts the list. */
  Premium: number;
}

/** A travel product, such as a ticket or a day trip. */
export interface TravelProduct {
  ID: number;
  Code: string;
  Name: string;
  LowestPrice: number;
  /** Twice the number of stars. */
  RecommendLevel: number;
  /** The full address of its picture. */
  LogoFileName: string;
  CreateUserCode: string;
}

/** Why and until when a product is recommended for a journey. */
export interface ProductScore {
  ProductID: number;
  RecommendRuleID: number;
  RecommendRuleName: string;
  EffectiveStart: string;
  EffectiveEnd: string;
}

interface MultiProducts {
  Insurances?: InsuranceProduct[];
  Visas?: VisaProduct[];
  ProductScores?: ProductScore[];
  ProductForAlls?: TravelProduct[];
}

export interface MultiProductSearchRequest {
  OfficeID?: string;
  TravelStartDate: string;
  TravelEndDate: string;
  DestinationIataCode?: string;
  /** Several, joined by commas. */
  ProductCategoryID?: string;
  TrafficAir: {
    Airlines?: string[];
    Departures: string[];
    Transfers?: string[];
    Arrivals: string[];
    DepartureDates: string[];
  };
}

/** A package of a product on one day. */
export interface PPSalesUnit {
  Code: string;
  DisplayName: string;
  PassengerTypeDisplayName: string;
  SalesPrice: number;
  PolicyInfo: string;
}

/** The lowest price of a day. */
export interface SalesDayItem {
  TravelDate: string;
  SalesPrice: number;
  StockQty: number;
}

/** Each field is HTML. */
export interface ProductDetail {
  Intro: string;
  BookingInfo: string;
  ExpenseIntro: string;
  JourneyIntro: string;
  CautionInfo: string;
  SecurityGuideInfo: string;
}

export interface SecondKill {
  DisplayName: string;
  SKDetails: { ID: number; ProductID: number; SKPID: number; SecondKillSalesPrice: number }[];
}

interface ProductDates {
  ProductCode: string;
  TravelStartDate: string;
  TravelEndDate: string;
}

interface InsuranceQuery {
  OfficeID?: string | null;
  ProductCode: string;
  ProductCategoryID?: string;
}

interface InsuranceRateQuery {
  Start: string;
  End: string;
  ProductCode?: string;
  PlanCode?: string;
}

interface OwnerQuery {
  GoodTypeCode: string;
  PageIndex: number;
  PageSize: number;
}

export class ProductInfo {
  /** The insurance that a company has chosen for its flights and trains. */
  static getProductConfigure = restCall<
    { ProductConfigures: { Content: { ProductInsure?: object; ProductTrain?: object } }[] },
    { CompanyCode: string }
  >('Biz3.ProductConfigureGet');
  /** What goes with a journey: insurance, visas and travel products. */
  static productsMultiSearch = serviceCall<MultiProducts, MultiProductSearchRequest>(
    'ProductsSys.MultiProductsSearch',
  );
  static getProductPricingByID = restCall<
    { PPProductSales: { SaleEndDate: string; PPSalesUnits: PPSalesUnit[] }[] },
    ProductDates & { ProductID: number }
  >('SiteGroup.ProductPricingByID');
  static getPPSalesUnitByCondition = serviceCall<
    { SalesDayItems?: SalesDayItem[] },
    ProductDates & { DepartureCityCode: string | null; TicketPackageID: 1 }
  >('ProductCatalog.PPSalesUnitByCondition');
  /** The ids of orders that hold several kinds of products. */
  static getComboProductCategory = serviceCall<{
    ComboProductCategoryList?: { ID: number; Code: string }[];
  }>('Ormida.ComboProductCategoryGetAll');
  static getProductByID = restCall<{ ProductDetail: ProductDetail }, { ProductID: number }>(
    'SiteGroup.ProductByIDGet',
  );
  static productQuery = restCall<{ Products: { ProductDescribe?: string }[] }, InsuranceQuery>(
    'INS.ProductQuery',
  );
  static insuranceRateReport = restCall<{ InsuranceRates: InsuranceProduct[] }, InsuranceRateQuery>(
    'INS.InsuranceRateReport',
  );
  /** Those who provide a kind of goods; "I" is insurance. */
  static getGoodOwners = restCall<
    { GoodOwners: { GoodOwnerCode: string; OwnerNameCn: string }[] },
    OwnerQuery
  >('Base.GoodOwnersGet');
  static getProductByCondition = restCall<{ ProductLists: TravelProduct[] }>(
    'SiteGroup.ProductByConditionGet',
  );
  /** Offers for a short time. */
  static getSecondKillByCondition = restCall<{ RowCount: number; SecondKillLists: SecondKill[] }>(
    'SiteGroup.SecondKillByConditionGet',
  );
  /** Further services on the flights of a journey. */
  static getServiceList = serviceCall('Shopping.GetServiceList');
}
