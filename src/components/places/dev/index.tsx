/*
 * Supplies the example gallery with a page whose entries open the two city lists, one entry for
 * each type a list is asked for. Picks gives each entry a `take` callback, which goes straight on
 * to the list that opens.
 */
import { cityListModalApi } from '../../city-list-modal';
import { cityListNewApi, TypesEmum } from '../../city-list-new';
import type { AreaExamples } from '../../dev/Examples';
import { Picks } from '../../dev/Picks';

const { showCityList } = cityListNewApi;
/**
 * Both modules export `showCityList`, so this one gets another name here.
 */
const { showCityList: showShortList } = cityListModalApi;

const Places = () => (
  <Picks
    modes={{
      出发或到达城市: (take) => showCityList(TypesEmum.FLIGHT, take),
      酒店目的地: (take) => showCityList(TypesEmum.HOTEL, take),
      '短列表：飞机': (take) => showShortList('flight', take),
      '短列表：酒店': (take) => showShortList('hotel', take),
      '短列表：火车': (take) => showShortList('train', take),
    }}
  />
);

export const examples: AreaExamples = {
  gallery: { 选择地点: [{ title: '选择后回到这里', Example: Places }] },
  properties: { CityListNew: { type: 'flight' }, CityListModal: { type: 'flight' } },
};
