import { places } from '../posters/catalogue';
import { resource } from '../messaging/resources';
import { demoSettings } from '../settings';

/** Labels beside those that the places themselves carry, with the places that have them. */
const regions: Record<string, string> = {
  国内: 'SYX XMN BJS HGH KWL CTU KMG LJG LXA DNH HRB',
  亚洲: 'MLE DPS HKT OSA TYO SEL SIN KUL DXB IST',
  欧洲: 'JTR PAR ROM LON ZRH KEF',
  美洲: 'LAX',
  大洋洲: 'SYD',
  非洲: 'CAI',
  南极: '',
};
const seasons: Record<string, string> = {
  春: 'TYO HGH KMG PAR KWL LON ROM SEL',
  夏: 'DPS XMN JTR HKT ZRH DNH KUL',
  秋: 'OSA BJS LXA CTU IST LAX LJG',
  冬: 'SYX MLE HRB KEF SIN DXB CAI SYD',
};

const FOR_WHOM = ['亲子', '蜜月'];
const themes = [...new Set(places.flatMap(({ labels }) => labels))];
const byTheme = (names: string[]) =>
  Object.fromEntries(
    names.map((name) => [
      name,
      places
        .filter(({ labels }) => labels.includes(name))
        .map(({ key }) => key)
        .join(' '),
    ]),
  );

const types = [
  ['目的地', regions],
  ['主题', byTheme(themes.filter((name) => !FOR_WHOM.includes(name)))],
  ['季节', seasons],
  ['人群', byTheme(FOR_WHOM)],
] as const;

/** How the library is ordered: each type's labels, with the places that carry them. */
export const labelTypes = types.map(([LabelTypeName, labels], type) => ({
  ID: type + 1,
  LabelTypeID: 11 + type,
  LabelTypeName,
  labels: Object.entries(labels).map(([LabelName, keys], index) => ({
    ID: (type + 1) * 100 + index + 1,
    SourceTypeID: type + 1,
    LabelID: (type + 1) * 1000 + index + 1,
    LabelName,
    places: keys.split(' '),
  })),
}));

export const districts = [...new Set(places.map(({ district }) => district))];

const PICTURE = 1;
const FILM = 2;

/** Places whose second picture is the cover of a film. */
const filmed = ['MLE', 'SYX', 'DPS', 'SYD', 'KEF'];

/** Two pictures of each place, or a picture and a film. */
export const materials = places.flatMap(({ key, district }) =>
  [1, 2].map((number) => {
    const path = `library/${key}-${number}.jpg`;
    const isFilm = number === 2 && filmed.includes(key);
    return {
      place: key,
      district,
      FileTypeID: isFilm ? FILM : PICTURE,
      FileID: `${key}${number}`,
      FilePath: isFilm ? resource('/film.mp4') : path,
      Video: isFilm ? { ImageUrl: demoSettings().posterUrl + path } : null,
    };
  }),
);
