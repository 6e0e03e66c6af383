import { makeAutoObservable } from 'mobx';
import { Linking } from 'react-native';
import type { PaymentEnd, WebPayProps } from '@/booking/common/screenProps';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { screen, type Page } from '@/navigation';
import { destinationOf } from '@/net/address';
import { bookingUser } from '@/net/bookingUser';
import { log } from '@/platform/log';
import { isWebAddress } from '@/platform/nativeParts';
import { endOf, payAddress } from './payPage';

const LIMIT_MS = 60_000;

type Props = Omit<WebPayProps, 'navigator'>;

const pathOf = (address: string) => address.split('?')[0];

function addressFor({ OrderID, PayMoney, LoginAccount, AccountNo }: Props) {
  const user = bookingUser();
  const payment = {
    OrderId: OrderID,
    PayLoginAccount: LoginAccount || user?.Phone || user?.Email || user?.Account || '',
    PayMoney,
    ClientID: AccountNo || user?.Account || '',
    PayRemark: 'test',
  };
  return payAddress(payment, encodeURIComponent);
}

/** A visit to the payment site: which of its pages shows, and how the payment ended. */
export class WebPayStore {
  isLoading = true;
  /** The page did not come in time. */
  isLate = false;
  /** What the web view begins with; each try has a view of its own. */
  first: { address: string; attempt: number };
  end: PaymentEnd = 'unpaid';
  private current: string;
  /** Where the user chooses how to pay; the site may lead there by other pages. */
  private choice?: string;
  private limit?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly props: Props,
    private readonly page: Page | null,
  ) {
    this.current = addressFor(props);
    this.first = { address: this.current, attempt: 0 };
    makeAutoObservable<this, 'props' | 'page' | 'current' | 'choice' | 'limit'>(
      this,
      { props: false, page: false, current: false, choice: false, limit: false },
      { autoBind: true },
    );
  }

  startLoading() {
    this.endLoading();
    this.isLoading = true;
    this.limit = setTimeout(this.expire, LIMIT_MS);
  }

  private endLoading() {
    clearTimeout(this.limit);
    this.isLoading = false;
    this.isLate = false;
  }

  private expire() {
    this.isLoading = false;
    this.isLate = true;
    Toast.fail(locale.loadingFailed);
  }

  retry() {
    this.first = { address: this.current, attempt: this.first.attempt + 1 };
    this.startLoading();
  }

  arrived() {
    this.choice ??= pathOf(this.current);
    this.endLoading();
  }

  /** Payment apps open beside the page; answers whether an address loads in it. */
  mayLoad(address: string, page: string) {
    if (destinationOf(address, page) === 'wechat') {
      this.end = 'unknown';
      Linking.openURL(address).catch((error: unknown) => log.debug('WeChat does not open', error));
      return false;
    }
    if (!isWebAddress(address) || this.visit(address)) return false;
    this.startLoading();
    return true;
  }

  /** Answers whether the payment ends there. */
  visit(address: string) {
    this.current = address;
    if (this.choice && pathOf(address) !== this.choice) this.end = 'unknown';
    const end = endOf(address);
    if (!end) return false;
    if (this.end === 'unknown') this.end = 'paid';
    this.leave(end);
    return true;
  }

  private leave(end: 'back' | 'home') {
    const { page } = this;
    if (!page?.onTop) return;
    const isHome = ({ component }: { component: unknown }) => component === screen('BizTravelHome');
    const home = end === 'home' ? page.navigator.getCurrentRoutes().findLast(isHome) : undefined;
    if (home) page.navigator.popToRoute(home);
    else page.pop();
  }

  close() {
    clearTimeout(this.limit);
    this.props.onClosed?.(this.end);
  }
}
