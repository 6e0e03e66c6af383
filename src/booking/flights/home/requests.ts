/*
 * Loads what the home page shows: advertisements, flash sales, destinations, products and travel
 * plans. A loader sends its query, passes the answer through a shape declared above it and returns
 * typed rows. The row types are derived from the shapes, so changing a shape changes what callers
 * may rely on. Advertisements use a plain request and unpack the answer by hand, while the other
 * loaders go through answerOf. Plans need a second round, in which faces and chat numbers are
 * looked up and joined to them by UserCode.
 */
import { bookingSettings } from '@/booking/common/settings';
import { dayOf, daysBetween, timeInChina } from '@/i18n/times';
import { joinAddress } from '@/net/address';
import { answerOf, LIMIT_SECONDS, Unreadable } from '@/net/answers';
import { request } from '@/net/http';
import { parseJson } from '@/net/json';
import { DestInfo } from '@/net/services/DestInfo';
import { facePathsOf } from '@/net/services/faces';
import { IM } from '@/net/services/IM';
import { Knowledge } from '@/net/services/Knowledge';
import { ProductInfo } from '@/net/services/ProductInfo';
import {
  anyOf,
  code,
  flag,
  listOrNone,
  number,
  record,
  text,
  textOrNumber,
  word,
  type Shaped,
} from '@/net/shapes';
import { settings } from '@/settings';

/** What the home page offers. Whoever fills these lists may leave out anything. */

const price = anyOf(number, text);
/**
 * The day in China, whatever the clock of the device says. It is a function so that a page left
 * open past midnight asks for the new day.
 */
const today = () => dayOf(timeInChina());

/**
 * Fields in the second record may be missing: an advertisement with nothing but a picture still
 * passes.
 */
const advertisement = record({ Enabled: flag }, { FilePath: text, LinkURL: text, Subject: text });
const panel = record({ IsEnabled: flag, AdsCollection: listOrNone(advertisement) });
/**
 * adpanel is text that holds JSON of its own, which panel describes.
 */
const adList = record({ data: record({ adpanel: text }) });

export interface Advertisement {
  img: { uri?: string };
  link?: string;
  title?: string;
}

/**
 * An unreadable panel is an error, but one that is switched off is an empty list, so callers can
 * tell failure from nothing to show.
 */
export async function fetchAds(signal: AbortSignal): Promise<Advertisement[]> {
  const address = joinAddress(settings.mobileApiUrl, '/MiniAppUtil/GetAdList');
  const limitMs = LIMIT_SECONDS.read * 1000;
  const answer = await request(`${address}?id=${bookingSettings.homeAdPanelId}`, {
    limitMs,
    signal,
  });
  // Read from the inside out: the body is parsed and checked, then the text within it is parsed a
  // second time and checked as a panel.
  const ads = panel(parseJson(adList(parseJson(answer.text))?.data.adpanel ?? ''));
  if (!ads) throw new Unreadable();
  // Two switches count: that of the whole panel, then that of the single advertisement.
  return (ads.IsEnabled ? ads.AdsCollection : [])
    .filter(({ Enabled }) => Enabled)
    .map(({ FilePath, LinkURL, Subject }) => ({
      img: { uri: FilePath },
      link: LinkURL,
      title: Subject,
    }));
}

/**
 * Sales come in named groups, with the goods of a group in SKDetails. Only the price of these may
 * be missing, so whoever shows it must be ready for undefined.
 */
const flashSales = listOrNone(
  record({
    DisplayName: text,
    SKDetails: listOrNone(
      record(
        { ProductID: textOrNumber, ID: textOrNumber, SKPID: textOrNumber },
        { SecondKillSalesPrice: price },
      ),
    ),
  }),
);
export type FlashSale = Shaped<typeof flashSales>[number];

export async function fetchFlashSales(signal: AbortSignal) {
  const query = {
    StartDate: today(),
    OwnerTypeID: 2,
    OwnerCode: bookingSettings.homeFlashSaleOwnerCode,
    IsExpiry: 0,
    IsPublish: 1,
  };
  const { Result } = await answerOf(() => ProductInfo.getSecondKillByCondition(query, signal));
  return flashSales(Result.SecondKillLists);
}

const destinations = listOrNone(
  record({ Code: textOrNumber, Name: text, EName: word }, { ImageFileName: text }),
);
export type Destination = Shaped<typeof destinations>[number];

/**
 * Asks for the first page of six cities abroad. The list stands at the top of this answer, not
 * within Result as in the other services. There is no signal to pass, so the caller cannot break
 * it off.
 */
export async function fetchDestinations() {
  const query = { IsInternal: false, PageSize: 6, PageCount: 1 };
  const { HotCityList } = await answerOf(() => DestInfo.getHotCityByCountryCode(query));
  return destinations(HotCityList);
}

const products = listOrNone(
  record(
    { ID: textOrNumber, Name: text, CreateUserCode: code },
    { LogoFileName: text, LowestPrice: price },
  ),
);
export type Product = Shaped<typeof products>[number];

/**
 * The first four published products, the most recommended ahead and the newer first among equals.
 */
export async function fetchProducts(signal: AbortSignal) {
  const query = {
    IsPublish: true,
    PageSize: 4,
    PageCount: 1,
    IsDisallowSingleSales: false,
    PSPOwnerTypeID: 2,
    IsVendorProduct: false,
    OrderBy: 'RecommendLevel Desc,CreateDate Desc',
    PPSaleStartDate: today(),
    PSPOwnerCode: bookingSettings.homeProductOwnerCode,
  };
  const { Result } = await answerOf(() => ProductInfo.getProductByCondition(query, signal));
  return products(Result.ProductLists);
}

/**
 * A plan that lacks its title, dates or destinations still passes, so the code below must cope
 * with these gaps.
 */
const plans = listOrNone(
  record({
    ID: textOrNumber,
    Title: word,
    Tags: word,
    UserCode: code,
    PersonName: word,
    StartDate: word,
    EndDate: word,
    TravelFormulaDestns: listOrNone(record({ DistrictName: word, ImageFileName: word })),
  }),
);
type WrittenPlan = Shaped<typeof plans>[number];

/** A travel plan, and what is known of the adviser who has written it. */
export interface Plan extends Pick<
  WrittenPlan,
  'ID' | 'Title' | 'Tags' | 'UserCode' | 'PersonName'
> {
  UserPath?: string;
  /** Nobody can write to him without one. */
  IMNr?: string;
  /**
   * Just the name of the picture; the view builds the address from it.
   */
  CoverImagePath?: string;
  /** 东京 → 大阪 */
  Routes: string;
  /** Not every plan says when it begins and ends. */
  Days?: number;
}

/** Where advisers can be written to. Plans can be read without that. */
async function chatNumbersOf(UserCodes: string[], signal: AbortSignal) {
  // A failure, a cancelled request included, becomes undefined here and then an empty map, so it
  // costs the chat buttons but not the plans.
  const reply = await answerOf(() => IM.getUserIMNrByUserCodes({ UserCodes }, signal)).catch(
    () => undefined,
  );
  return new Map(reply?.UserIMList?.map(({ UserCode, IMNr }) => [UserCode, IMNr]));
}

/**
 * The plans must come first, since their authors decide what is looked up next. If this first
 * request fails, the caller gets the error.
 */
export async function fetchPlans(UserCode: string, signal: AbortSignal): Promise<Plan[]> {
  const query = {
    UserCode,
    DateType: 1,
    Effectiveness: true,
    NatureID: 1,
    PageSize: 4,
    IsFilterTestTitle: true,
    IsPublish: true,
    OrderBy: 'a.ViewCount desc',
    FormulaTypeID: 1,
  };
  const { Result } = await answerOf(() => Knowledge.getTravelFormulaByCondition(query, signal));
  const written = plans(Result.TravelFormulaInfos);
  // One lookup for an author of several plans: A, B, A asks for A and B.
  const authors = [...new Set(written.map((plan) => plan.UserCode))];
  // Neither lookup needs the other, so they run together. Without authors no chat numbers are
  // requested.
  const [faces, numbers] = await Promise.all([
    facePathsOf(authors),
    authors.length ? chatNumbersOf(authors, signal) : new Map<string, string>(),
  ]);
  // Dates and destinations are taken out of the row and return as Days, Routes and the cover. With
  // 东京 and 大阪 the route reads 东京 → 大阪 and the cover is that of 大阪, the last stop. A length of 0
  // becomes undefined.
  return written.map(({ TravelFormulaDestns, StartDate, EndDate, ...plan }) => {
    const face = faces.get(plan.UserCode);
    return {
      ...plan,
      UserPath: face && joinAddress(settings.faceUrl, `${face}!60`),
      IMNr: numbers.get(plan.UserCode),
      CoverImagePath: TravelFormulaDestns.at(-1)?.ImageFileName,
      Routes: TravelFormulaDestns.map(({ DistrictName }) => DistrictName).join(' → '),
      Days: daysBetween(StartDate, EndDate) || undefined,
    };
  });
}
