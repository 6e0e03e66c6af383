/*
 * Makes two groups of customers through `member`: one from a written table, one generated from
 * `citizen`. In both the user code is a 7 before the messaging number, and the number ranges don't
 * overlap. `customerOrders.ts` computes its bookers from 710101 and a count of 26, so the table's
 * rows must stay consecutive and keep that number.
 */
import { citizen } from './citizens';
import { member } from './members';

/** Travellers whom the two advisers look after: messaging number, name, 1 male and 0 female. */
const table = `
10101 王思远 WANG SIYUAN 1
10102 李静怡 LI JINGYI 0
10103 陈嘉树 CHEN JIASHU 1
10104 安然 AN RAN 0
10105 白雪 BAI XUE 0
10106 曹国庆 CAO GUOQING 1
10107 丁一鸣 DING YIMING 1
10108 范晓琳 FAN XIAOLIN 0
10109 高远 GAO YUAN 1
10110 韩梦洁 HAN MENGJIE 0
10111 江浩 JIANG HAO 1
10112 孔令宜 KONG LINGYI 0
10113 林子墨 LIN ZIMO 1
10114 马晓东 MA XIAODONG 1
10115 倪佳 NI JIA 0
10116 欧阳倩 OUYANG QIAN 0
10117 潘伟 PAN WEI 1
10118 秦岚 QIN LAN 0
10119 任志刚 REN ZHIGANG 1
10120 沈冰清 SHEN BINGQING 0
10121 田野 TIAN YE 1
10122 吴秀英 WU XIUYING 0
10123 夏雨荷 XIA YUHE 0
10124 杨帆 YANG FAN 1
10125 周建平 ZHOU JIANPING 1
10126 Emma_Brown BROWN EMMA 0`
  .trim()
  .split('\n');

export const customers = () =>
  table.map((row) => {
    // Spaces part the columns, so a name with a space is written with an underscore, as in
    // Emma_Brown. The surname comes before the given name.
    const [IMNr = '', name = '', LastNameEN = '', FirstNameEN = '', sex] = row.split(' ');
    const UserCode = `7${IMNr}`;
    return member({
      IMNr,
      UserCode,
      PersonName: name.replace('_', ' '),
      LastNameEN,
      FirstNameEN,
      Sex: Number(sex),
      Phone: `1370001${IMNr.slice(1)}`,
      Email: `${FirstNameEN}.${LastNameEN}@example.com`.toLowerCase(),
      UserLogo: `/member/${UserCode}.png`,
    });
  });

const EARLIER = 40;

/** Whom 苏晓雯 has looked after in earlier years; their orders and chats are no longer at hand. */
export const earlierCustomers = () =>
  Array.from({ length: EARLIER }, (_, index) => {
    // Index 0 gives citizen 400, number 10201 and user code 710201. Every sixth one, beginning
    // with the first, has no picture.
    const someone = citizen(400 + index);
    const IMNr = String(10201 + index);
    const UserCode = `7${IMNr}`;
    return member({
      IMNr,
      UserCode,
      PersonName: someone.name,
      LastNameEN: someone.surnameEn,
      FirstNameEN: someone.givenEn,
      Sex: someone.sex,
      Phone: someone.phone,
      Email: someone.email,
      UserLogo: index % 6 ? `/member/${UserCode}.png` : '',
    });
  });
