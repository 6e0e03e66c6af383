import { answerOf } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import type { Trade } from '@/net/services/Trade';

/**
 * Finds the order that came of a request whose answer was lost: it is new among those of its booker.
 * Without this, whoever tries again orders twice.
 */
export class OrderSearch {
  /** Tells the order that was sent from all others; absent while none was. */
  private isSent?: (trade: Trade) => boolean;

  constructor(private readonly UserCode: string) {}

  private async latest() {
    const request = { UserCode: this.UserCode, PageNo: 0, PageSize: 10 };
    return (await answerOf(() => OrderInfo.getBizSimTrades(request))).Result.Trades;
  }

  /** To be called before an order goes out for these travellers. Where it fails none may go out. */
  async remember(category: number, travellers: readonly string[]) {
    const known = (await this.latest()).map(({ TradeID }) => TradeID);
    this.isSent = ({ TradeID, Orders }) =>
      !known.includes(TradeID) &&
      Orders[0]?.OrderType === category &&
      travellers.every((name) =>
        Orders.some(({ Passengers }) => Passengers.some((one) => one.Name === name)),
      );
  }

  /** Fails when nobody can tell. */
  async find(): Promise<PlacedOrder | undefined> {
    const found = this.isSent && (await this.latest()).find(this.isSent);
    return found && { SOShortNr: found.TradeID, ID: found.InnerID.ID };
  }
}
