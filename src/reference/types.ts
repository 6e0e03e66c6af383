/** Places to fly to or to sleep in, as two texts that pickers read anew each time they open. */
export interface CityTable {
  /** The names of the continents by their codes, as JSON text, in the order of their tabs. */
  continents: string;
  /**
   * The places, joined by "^"; the nine fields of each by "|": country code, country name, continent
   * code, continent name, district code, name, name in Latin letters, IATA code, "1" on the mainland.
   */
  cities: string;
}

export interface AirlineRecord {
  carriercode: string;
  airwayname?: string;
  /** What people read. */
  shortname?: string;
  englishname?: string;
  country?: string;
}

/** A district with its city and province; a city without districts has one row of its own. */
export interface RegionRecord {
  ProvinceCode: string;
  ProvinceName: string;
  CityCode: string;
  CityName: string;
  DistrictCode?: string;
  DistrictName?: string;
}
