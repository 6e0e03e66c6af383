/*
 * Fetches a product by its ID, passes it through the shape of its six text fields and keeps the
 * outcome in a `Loading` for the page.
 */
import { Loading } from '@/components/load/Loading';
import { answerOf } from '@/net/answers';
import { ProductInfo } from '@/net/services/ProductInfo';
import { record, word } from '@/net/shapes';

const Detail = record({
  Intro: word,
  BookingInfo: word,
  ExpenseIntro: word,
  JourneyIntro: word,
  CautionInfo: word,
  SecurityGuideInfo: word,
});

async function getProductByID(ProductID: number, signal: AbortSignal) {
  const { Result } = await answerOf(() => ProductInfo.getProductByID({ ProductID }, signal));
  // A missing `Result` or a shape that yields nothing ends as null, not undefined.
  return Detail(Result?.ProductDetail) ?? null;
}

/** All that is told about a travel product, as HTML. */
export class BundleProductStore {
  readonly detail: Loading<NonNullable<ReturnType<typeof Detail>>>;

  constructor(ID: number) {
    this.detail = new Loading((signal) => getProductByID(ID, signal));
  }
}
