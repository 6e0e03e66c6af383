/*
 * Shows an invitation with a form for a telephone number, and on submission stores a coupon for
 * that number. The form has no action, so it posts back to the same address and the userCode of
 * the inviter stays in the query for the second request.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import { invitationCoupon } from '../data/coupons';
import { findPerson } from '../data/people';
import type { Env } from '../gateways/serve';
import { refuse } from '../refusal';
import { icon } from './icon';
import { page } from './layout';

const inviter = (visit: Context<Env>) =>
  findPerson(visit.get('sandbox').data.people, visit.req.query('userCode') ?? '');

/** What an employee sends to people whom he invites; each telephone number gets one coupon. */
export const invitationPages = new Hono<Env>()
  .get('/biz/Register/Invite', (visit) =>
    visit.html(
      page('送你 100 元差旅费', `${inviter(visit).PersonName} 邀请你一起用企业差旅`, [
        html`<section class="card middle">
          <p>国际机票现金券</p>
          <p class="amount">¥100</p>
          <form method="post" class="search">
            <input
              name="phone"
              type="tel"
              required
              pattern="1[3-9][0-9]{9}"
              placeholder="手机号码"
            />
            <button class="button">领取</button>
          </form>
        </section>`,
      ]),
    ),
  )
  .post(async (visit) => {
    const { ShareCode } = inviter(visit);
    const { phone = '' } = await visit.req.parseBody();
    // A form field can also arrive as a file, hence the type check. The pattern repeats the one in
    // the form, because a request need not come from that form.
    if (typeof phone !== 'string' || !/^1[3-9]\d{9}$/.test(phone)) {
      return refuse('手机号码格式不正确');
    }
    const { invitationCoupons } = visit.get('sandbox').data;
    // Only the number is compared, not the inviter: a second invitation from another colleague
    // adds no coupon and shows the other heading.
    const isNew = !invitationCoupons.some((one) => one.phone === phone);
    if (isNew) invitationCoupons.unshift(invitationCoupon(ShareCode, phone));
    return visit.html(
      page(isNew ? '领取成功' : '您已经领取过了', '用这个手机号码注册后即可使用', [
        html`<section class="card middle"><i class="done">${icon('check-circle')}</i></section>`,
      ]),
    );
  });
