import { memo } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import { CityListNew } from '../../../src/components/city-list-new/CityListNew';
import table from '../../../src/reference/data/flightCities.json';
import { InPage } from './InPage';
import { rowsOf } from './plain';

const HEIGHT = 44;
const COLUMNS = 4;
/** So many lines fill the screen; the first city of the first letter stands in the last of them. */
const LINES = 16;
const FIRST = '鞍山';

const names = table.cities.map((record) => record.split('|')[5]!).filter((name) => name !== FIRST);
names.splice(LINES * COLUMNS - 1, 0, FIRST);
const lines = Array.from({ length: 100 }, (_, line) =>
  names.slice(line * COLUMNS, (line + 1) * COLUMNS),
);

export const PlainCities = () => (
  <FlatList
    data={lines}
    keyExtractor={(_, line) => String(line)}
    renderItem={({ item }) => (
      <View style={{ height: HEIGHT, flexDirection: 'row' }}>
        {item.map((name) => (
          <Pressable key={name} style={{ flex: 1 }}>
            <Text>{name}</Text>
          </Pressable>
        ))}
      </View>
    )}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={LINES}
  />
);

/** Made here, so that the code has loaded before the page opens. */
const Picker = memo(CityListNew);

export const Cities = () => (
  <InPage>
    <Picker type="flight" />
  </InPage>
);
