/*
 * Shows a sheet with the searched-for places of the current city, in groups that can be opened and
 * closed. The store holds everything: whether the sheet is visible, the places being loaded and
 * which groups are expanded. The views read that and send taps back to the store, while a picked
 * place goes to the caller.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Waiting } from '../load/Waiting';
import { Sheet } from '../sheet/Sheet';
import { SheetHeader } from '../sheet/SheetHeader';
import { StateView } from '../StateView';
import { FLEXBOX, SPACE } from '../theme';
import { Block, Handle, pictures } from './Block';
import { CityCells } from './CityCell';
import type { CityListStore } from './CityListStore';
import { stateTexts } from './cityComponentsLocale';
import { cityTheme } from './cityTheme';
import type { CityPlace, Place } from './types';

interface Props {
  store: CityListStore;
  onPick: (place: Place) => void;
}

/**
 * The places in these groups carry a name of their own; cityName would label them all with the
 * same city.
 */
const nameOf = ({ LocationName }: CityPlace) => LocationName!;

const Groups = observer(({ store, onPick }: Props) => {
  // A missing result means still loading or failed, and the waiting view offers a retry. An empty
  // result is an answer, so it gets a text without a retry. A group that already shows all its
  // places gets no handle.
  const { result, failure, reload } = store.locationDetails;
  if (!result)
    return <Waiting failure={failure} texts={stateTexts} onRetry={() => void reload()} />;
  if (!result.length) return <StateView state="empty" text="暂无相关数据" />;
  return (
    <ScrollView contentContainerStyle={styles.groups}>
      {result.map((group) => (
        <Block
          key={group.LocationTypeCName}
          title={group.LocationTypeCName}
          handle={
            !group.isAll && (
              <Handle
                title={group.IsExpand ? '收起' : '展开'}
                arrow={group.IsExpand ? pictures.up : pictures.down}
                color={cityTheme.COLORS.primary}
                onPress={() => store.toggleLocations(group)}
              />
            )
          }
        >
          <CityCells
            items={group.LocationDetails}
            labelOf={nameOf}
            columns={3}
            lines={2}
            onPress={onPick}
          />
        </Block>
      ))}
    </ScrollView>
  );
});

/** What people look for in the city where the phone is. */
export const HotSearchSheet = observer(({ store, onPick }: Props) => {
  // Until a position is known the title is just 酒店热搜; with 广州 it reads 广州酒店热搜.
  const title = `${store.currentPosition?.cityName ?? ''}酒店热搜`;
  return (
    <Sheet
      visible={store.showSurroundingLocation}
      title={title}
      onClose={store.closeLocations}
      panelStyle={styles.sheet}
    >
      <SheetHeader title={title} onClose={store.closeLocations} />
      <View style={styles.content}>
        <Groups
          store={store}
          onPick={(place) => {
            // Closed first, so that the store no longer has the sheet open when the caller acts on
            // the place.
            store.closeLocations();
            onPick(place);
          }}
        />
      </View>
    </Sheet>
  );
});

/**
 * Two thirds of the height, 600 of 900 for example; the groups scroll inside what the header
 * leaves.
 */
const styles = StyleSheet.create({
  sheet: { height: (FLEXBOX.height * 2) / 3 },
  content: { flex: 1 },
  groups: { paddingBottom: SPACE.l },
});
