import { chance } from '../flights/chance';
import type { Hotel } from './catalogue';
import { HOUSE_WITH_SCRIPT } from './houses';

const styles = ['简约现代', '温暖的木色', '明亮开阔', '安静雅致'];

/** Suppliers' texts come as they are, and one of them would like to run. */
const script =
  '<script>window.ranFromHotel = true</script><img src="nowhere" onerror="window.ranFromHotel = true">';

/** What a hotel says of itself, as HTML. */
export function introduction({ HotelID, HotelName, Star, house }: Hotel) {
  const about = (part: string, limit: number) => chance(HotelID + part, limit);
  return [
    `<p><b>${HotelName}</b>临近${house.district.Name}，${2004 + about('opened', 18)} 年开业，共有 ${40 + about('rooms', 60 * Star)} 间客房。</p>`,
    `<p>客房以${styles[about('style', styles.length)]!}为主，配有免费无线网络、空调和遮光窗帘。</p>`,
    Star > 3 ? '<ul><li>早餐 6:30–10:00</li><li>健身房</li><li>会议室</li></ul>' : '',
    house.index === HOUSE_WITH_SCRIPT ? script : '',
  ].join('');
}
