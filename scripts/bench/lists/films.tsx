/*
 * Draws a thousand films, two to a row, in the app's FilmGrid and in a plain FlatList. Both read
 * the same records, and all films share one picture, so the rows differ only in their texts.
 */
import { runInAction } from 'mobx';
import { FlatList, Image, Pressable, Text, View } from 'react-native';
import { PagedList } from '../../../src/components/load/PagedList';
import { FilmGrid } from '../../../src/media/films/FilmGrid';
import type { VideoListItem } from '../../../src/media/films/records';
import { settings } from '../../../src/settings';
import { rowsOf } from './plain';

const HEIGHT = 237;
const ImageUrl = `${settings.faceUrl}/imface.jpg!60`;

const films: VideoListItem[] = Array.from({ length: 1000 }, (_, index) => ({
  ID: index,
  Title: `第${index}部影片`,
  UserCode: '200001',
  PersonName: `顾问${index}`,
  VideoDetail: { ImageUrl },
}));
/**
 * The plain list has one item for two films: 1000 films make 500 rows, and row 3 takes films 6 and
 * 7. The measuring waits for film 7, the last one in the four rows drawn first. An odd number of
 * films would need rounding here.
 */
const rows = Array.from({ length: films.length / 2 }, (_, row) => row);

const PlainFilm = ({ film: { Title, PersonName } }: { film: VideoListItem }) => (
  <Pressable style={{ flex: 1 }}>
    <Image source={{ uri: ImageUrl }} style={{ height: 190 }} />
    <Text numberOfLines={1}>{Title}</Text>
    <Text numberOfLines={1}>{PersonName}</Text>
  </Pressable>
);

export const PlainFilms = () => (
  <FlatList
    data={rows}
    keyExtractor={String}
    renderItem={({ item: row }) => (
      <View style={{ height: HEIGHT, flexDirection: 'row' }}>
        {films.slice(2 * row, 2 * row + 2).map((film) => (
          <PlainFilm key={film.ID} film={film} />
        ))}
      </View>
    )}
    getItemLayout={rowsOf(HEIGHT)}
    initialNumToRender={4}
  />
);

const list = new PagedList<VideoListItem>(() => Promise.resolve({ rows: [], complete: true }));
// The list has its rows and counts as complete before FilmGrid first sees it, so no loading comes
// into the measured time.
runInAction(() => Object.assign(list, { rows: films, status: 'complete' }));

export const Films = () => <FilmGrid list={list} onPress={() => undefined} />;
