/*
 * Draws 500 hotels in the app's HotelRows and in a plain FlatList. Both use the same records, and
 * the app's store is handed them as if a search had found them, so no request is needed before
 * rows can show.
 */
import { runInAction } from 'mobx';
import { useState } from 'react';
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import { HotelListStore } from '../../../src/booking/hotels/list/HotelListStore';
import { HotelRows } from '../../../src/booking/hotels/list/HotelRows';
import { hotelPicture } from '../../../src/booking/hotels/pictures';
import { newRequest } from '../../../src/booking/hotels/search/searchRequest';
import { InPage } from './InPage';
import { PlainPrice, rowsOf } from './plain';

const COUNT = 500;
const HEIGHT = 127;

/**
 * The pictures repeat after 14: index 13 has front-14.jpg, index 14 front-1.jpg again. The index
 * in the name lets the measuring wait for hotel 5, the last of the six rows the plain list draws
 * first.
 */
const hotels = Array.from({ length: COUNT }, (_, index) => ({
  HotelID: String(index),
  HotelName: `第${index}家酒店`,
  HotelEName: 'Shanghai Yunting Grand Hotel',
  Star: 4,
  Price: 400 + index,
  LogoFilename: `front-${1 + (index % 14)}.jpg`,
  FacilityList: [1, 2, 3].map((FacilityID) => ({ FacilityID })),
}));

const PlainHotel = ({ hotel }: { hotel: (typeof hotels)[number] }) => (
  <Pressable style={{ height: HEIGHT, flexDirection: 'row' }}>
    <Image
      source={{ uri: hotelPicture(hotel.LogoFilename, '150x110') }}
      style={{ width: 132, height: 97 }}
    />
    <View>
      {[hotel.HotelName, hotel.HotelEName, '★★★★', '≋ ♨ Ⓟ'].map((text) => (
        <Text key={text} numberOfLines={1}>
          {text}
        </Text>
      ))}
      <PlainPrice from={hotel.Price} />
    </View>
  </Pressable>
);

/**
 * HotelID is the index as a string, so the keys are distinct.
 */
export const PlainHotels = () => (
  <FlatList
    data={hotels}
    keyExtractor={({ HotelID }) => HotelID}
    renderItem={({ item }) => <PlainHotel hotel={item} />}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={6}
  />
);

/** Its search still goes on. */
export function Hotels() {
  // Made once for each mounting and filled before the first render. The same array serves as all
  // hotels and as the rows to show, so nothing is filtered out, and total agrees with its length.
  const [store] = useState(() => {
    const opened = new HotelListStore({ param: newRequest() });
    const found = { hotels, rows: hotels, total: COUNT };
    runInAction(() => Object.assign(opened.hotels.run, { found }));
    return opened;
  });
  return (
    <InPage>
      <HotelRows isPrivate hotels={store.hotels} onOpen={() => undefined} />
    </InPage>
  );
}
