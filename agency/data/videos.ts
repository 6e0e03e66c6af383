import { happened, isoTime, moment } from '../dates';
import { classes, films, folders, hotLabels, published } from '../films/catalogue';
import { newId } from '../ids';
import type { Data } from '.';
import { citizen } from './citizens';
import { colleagues } from './colleagues';
import { customers } from './customers';
import type { Person } from './people';

interface Viewer {
  UserCode: string;
  PersonName: string;
}

interface Access {
  AccessOwnerTypeID: number;
  AccessOwnerCode?: string;
}

/** A film of the academy's channel, with all that people do with it. */
export interface Video {
  ID: number;
  /** Of the film at the film service. */
  FileID: string;
  FileName: string;
  /** The cover on the host of posters. Without one it is that of the film service. */
  picture?: string;
  Title: string;
  Intro: string;
  ClassID: number;
  FolderID: number | null;
  UserCode: string;
  CreateDate: string;
  IsPublic: boolean;
  IsAllowDownload: boolean;
  PlayStartDate: string | null;
  PlayEndDate: string | null;
  VideoAccessAuthoritys: Access[];
  VideoLabels: { LabelID: number; LabelName: string }[];
  VideoRelateds: {
    ID?: number;
    RelateOwnerTypeID: number;
    RecordID: string | number;
    DisplayName?: string;
  }[];
  PlayCount: number;
  PlacetCount: number;
  /** Who watched, the latest first; each of them once. */
  viewers: Viewer[];
  comments: (Viewer & { ID: number; CreateDate: string; Content: string })[];
  likedBy: Set<string>;
  /** The ids of the favourites, by the users who keep it. */
  favourites: Map<string, number>;
}

export const STAFF = 6;
const COMPANIES = 7;
const OTHER_AGENCIES = 8;

/** Everybody may use a folder that is for nobody in particular. */
export const foldersOf = (UserCode: string) =>
  folders.filter(({ onlyFor }) => !onlyFor || onlyFor.includes(UserCode));

const isInPeriod = ({ PlayStartDate, PlayEndDate }: Video, now = isoTime()) =>
  (!PlayStartDate || PlayStartDate <= now) && (!PlayEndDate || now <= PlayEndDate);

/** One that others may watch now, whoever they are. */
export const isPublished = (video: Video) => video.IsPublic && isInPeriod(video);

/** Who uploaded a film may always watch it. */
export function mayWatch(video: Video, person: Person | undefined) {
  if (person?.UserCode === video.UserCode) return true;
  const { VideoAccessAuthoritys, FolderID } = video;
  const isAudience = ({ AccessOwnerTypeID, AccessOwnerCode }: Access) =>
    AccessOwnerTypeID === STAFF
      ? AccessOwnerCode === person?.UserCode
      : // Nobody here works for another agency.
        AccessOwnerTypeID === COMPANIES && person?.OUSubTypeCode === 'US4';
  return (
    isPublished(video) &&
    (VideoAccessAuthoritys.length === 0 || VideoAccessAuthoritys.some(isAudience)) &&
    (!FolderID || foldersOf(person?.UserCode ?? '').some(({ ID }) => ID === FolderID))
  );
}

export const findVideo = ({ videos }: Data, ID: number) => videos.find((one) => one.ID === ID);

const UPLOADERS = [3, 4, 2, 5, 6, 7, 8, 1, 9, 10].map((number) => String(200000 + number));

/** People of the agency, its customers, and others that nobody here knows. */
const audience: Viewer[] = [
  ...colleagues(),
  ...customers(),
  ...Array.from({ length: 100 }, (_, index) => ({
    UserCode: String(810001 + index),
    PersonName: citizen(700 + index).name,
  })),
].map(({ UserCode, PersonName }) => ({ UserCode, PersonName }));

const remarks = `
讲得清楚，客户一看就懂。
转机那一段能不能单独剪出来？
刚发给客户，马上就问价格了。
画面真好看，想自己去一趟。
时刻表下个月要换季，记得更新。
新人看这一条就够了。
带孩子的客户最爱问这个。
请问配乐可以商用吗？
行李额那里再强调一下更好。
已收藏，培训时放给大家看。
第二次看了，还是有收获。
能不能出一期返程的？`
  .trim()
  .split('\n');

const people = (count: number, from: number) =>
  Array.from({ length: count }, (_, index) => audience[(from + index) % audience.length]!);

/** The oldest one first, as the service answers them. */
const comments = (count: number, from: number): Video['comments'] =>
  people(count, from * 3).map((person, index) => ({
    ...person,
    ID: newId(),
    CreateDate: moment(Math.floor((index - count) / 2), `${10 + (index % 9)}:${15 + (index % 40)}`),
    Content: remarks[(from + index) % remarks.length]!,
  }));

interface Told extends Partial<Video> {
  /** Of the film, which stands for it in the lists. */
  view: string;
  Title: string;
  ClassName: string;
  labels?: string[];
}

function video({ view, ClassName, labels = [], ...told }: Told, index: number): Video {
  const film = films.find(({ shots }) => shots.some((shot) => shot.view === view))!;
  return {
    ID: 0,
    FileID: film.id,
    FileName: `${film.id}.mp4`,
    picture: `library/${view}.jpg`,
    Intro: film.intro,
    ClassID: classes.indexOf(ClassName) + 1,
    FolderID: null,
    UserCode: UPLOADERS[index % UPLOADERS.length]!,
    // Those of today are there from its first minutes, so that a new one comes before them.
    CreateDate: index < 2 ? happened(0, `00:0${2 - index}`) : moment(1 - index, '10:30'),
    IsPublic: true,
    IsAllowDownload: index % 4 !== 1,
    PlayStartDate: null,
    PlayEndDate: null,
    VideoAccessAuthoritys: [],
    VideoLabels: hotLabels
      .filter(({ Name }) => labels.includes(Name))
      .map(({ ID, Name }) => ({ LabelID: ID, LabelName: Name })),
    VideoRelateds: [],
    PlayCount: (index * 137) % 900,
    PlacetCount: (index * 29) % 80,
    viewers: people(index % 9, index * 5),
    comments: comments(index % 6, index),
    likedBy: new Set(),
    favourites: new Map(),
    ...told,
  };
}

const related = (RecordID: string, DisplayName: string) => ({
  ID: 0,
  RelateOwnerTypeID: 1,
  RecordID,
  DisplayName,
});

/** Some that show a boundary, by their titles' first words. */
const special = (): Record<string, Partial<Video>> => ({
  京都奈良两日精华: {
    IsAllowDownload: true,
    Intro: '跟着苏晓雯，慢慢走过清水寺和奈良公园。',
    PlayCount: 326,
    PlacetCount: 48,
    viewers: people(150, 0),
    VideoRelateds: [related('T800124', '(东方航空) 关西古寺温泉六日')],
  },
  一号公路自驾: { comments: comments(40, 0), PlayCount: 512 },
  瑞士通票和半价卡: {
    VideoRelateds: [
      related('T800150', '(瑞士航空) 瑞士火车七日'),
      { ...related('T800125', '(中国国航) 欧洲三国经典十日'), ID: 1 },
    ],
  },
  // Another program has written this one.
  埃及落地签现场填写示范: { VideoRelateds: [related('12/../x?y', '(阿联酋航空) 埃及尼罗河九日')] },
  古城客栈要提前问的五件事: { picture: undefined },
});

function forEverybody() {
  const more = Object.entries(special());
  return published.map((row, index) => {
    const [view = '', ClassName = '', labels = '', folder, Title = ''] = row.split(' ');
    const told = {
      ID: 5000 + published.length - index,
      view,
      Title,
      ClassName,
      labels: labels.split(','),
      FolderID: folders.find(({ Name }) => Name === folder)?.ID ?? null,
    };
    const [, own] = more.find(([start]) => Title.startsWith(start)) ?? [];
    return video({ ...told, ...own }, index);
  });
}

const onlyFor = (UserCode: string) => [{ AccessOwnerTypeID: STAFF, AccessOwnerCode: UserCode }];

/** What some may watch and others not. */
const forSome = () => {
  const rows: Told[] = [
    {
      view: 'TYO-2',
      Title: '试剪：下周分享会开场',
      ClassName: '其它',
      UserCode: '200001',
      IsPublic: false,
      VideoAccessAuthoritys: onlyFor('200001'),
    },
    {
      view: 'MLE-2',
      Title: '海岛踩点原片，还没配音',
      ClassName: '其它',
      UserCode: '200002',
      IsPublic: false,
      VideoAccessAuthoritys: onlyFor('200002'),
    },
    {
      view: 'SIN-1',
      Title: '给苏晓雯：新加坡团的交接说明',
      ClassName: '其它',
      UserCode: '200003',
      VideoAccessAuthoritys: onlyFor('200001'),
    },
    {
      view: 'SYX-2',
      Title: '给方志远：三亚团的交接说明',
      ClassName: '其它',
      UserCode: '200003',
      VideoAccessAuthoritys: onlyFor('200002'),
    },
    {
      view: 'LON-1',
      Title: '企业客户专享：差旅升舱规则',
      ClassName: '票价',
      UserCode: '200001',
      VideoAccessAuthoritys: [{ AccessOwnerTypeID: COMPANIES }],
    },
    {
      view: 'HRB-2',
      Title: '同行合作：冬季包机结算价',
      ClassName: '票价',
      UserCode: '200002',
      VideoAccessAuthoritys: [{ AccessOwnerTypeID: OTHER_AGENCIES }],
    },
    {
      view: 'ZRH-2',
      Title: '下周开放：春季滑雪季收官价',
      ClassName: '票价',
      UserCode: '200001',
      PlayStartDate: moment(5, '09:00'),
      PlayEndDate: moment(35, '18:00'),
    },
    {
      view: 'KWL-2',
      Title: '上月促销：漓江竹筏买一送一',
      ClassName: '票价',
      UserCode: '200004',
      PlayStartDate: moment(-40, '09:00'),
      PlayEndDate: moment(-10, '18:00'),
    },
    {
      view: 'DPS-2',
      Title: '海岛组周会录像',
      ClassName: '其它',
      UserCode: '200012',
      FolderID: 105,
    },
  ];
  const unseen = () => ({ PlayCount: 0, PlacetCount: 0, viewers: [], comments: [] });
  return rows.map((row, index) => video({ ID: 5101 + index, ...unseen(), ...row }, 3 + index * 4));
};

/** Both advisers keep some: 苏晓雯 each ninth, 方志远 each fifteenth. */
const KEEPERS = [
  ['200001', 9],
  ['200002', 15],
] as const;

/** The latest first. */
export const videos = () => {
  const all = [...forEverybody(), ...forSome()].toSorted((one, other) =>
    other.CreateDate.localeCompare(one.CreateDate),
  );
  for (const [index, { favourites }] of all.entries())
    for (const [UserCode, each] of KEEPERS)
      if (index % each === 2) favourites.set(UserCode, newId());
  return all;
};
