import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Button } from '../../Button';
import { cityListNewApi, TypesEmum } from '../../city-list-new';
import type { AreaExamples } from '../../dev/Examples';
import { SPACE, TEXT } from '../../theme';

/** Opens the pickers as the booking pages do, and tells what each of them handed over. */
function Picks() {
  const [picks, setPicks] = useState<string[]>([]);
  const take = (place: object) =>
    setPicks((earlier) => [JSON.stringify(place, null, 1), ...earlier]);
  const { showCityList } = cityListNewApi;
  const examples: Record<string, () => void> = {
    出发或到达城市: () => showCityList(TypesEmum.FLIGHT, take),
    酒店目的地: () => showCityList(TypesEmum.HOTEL, take),
  };
  return (
    <View style={styles.picks}>
      {Object.entries(examples).map(([title, open]) => (
        <Button key={title} onClick={open}>
          {title}
        </Button>
      ))}
      {picks.map((pick, index) => (
        <Text key={index} testID="pick" style={styles.pick}>
          {pick}
        </Text>
      ))}
    </View>
  );
}

export const examples: AreaExamples = {
  gallery: { 选择地点: [{ title: '选择后回到这里', Example: Picks }] },
  properties: { CityListNew: { type: 'flight' } },
};

const styles = StyleSheet.create({
  picks: { gap: SPACE.s },
  pick: { ...TEXT.note, paddingHorizontal: SPACE.m },
});
