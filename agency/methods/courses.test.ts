/*
 * Tests the training courses: paging and labels, the record of played videos, likes and
 * favourites, comments, and the pictures. The helpers find a course by its title, open it as a
 * certain user and play its videos as the adviser. Plays, marks and comments are stored under a
 * UserCode, so most checks read the same course as a second user to see what is personal and what
 * is shared.
 */
import { testAgency } from '../testing';

const agency = testAgency();

interface Course {
  ID: number;
  Title: string;
  ImageUrl: string;
  Views: number;
  LikedQty: number;
  IsLiked: boolean;
  IsCollected: boolean;
  TotalDuration: number;
  Chapters: { Videos: { Url: string; Duration: number; IsPlayed: boolean }[] }[];
}

const ADVISER = '200004';
const COLLEAGUE = '200005';

/**
 * Pages count from 0 here, and fields in asked replace the defaults.
 */
async function list(UserCode: string, asked: object = {}) {
  const { TotalResults, Courses } = await agency.service('CourseXSer.CourseGets', {
    PageSize: 20,
    PageNo: 0,
    IsPublish: true,
    UserCode,
    ...asked,
  });
  return { TotalResults, titles: (Courses as Course[]).map(({ Title }) => Title) };
}
/**
 * SearchMethod 2 lists the courses of which this user has played a video, the latest first.
 */
const learned = async (UserCode = ADVISER) => (await list(UserCode, { SearchMethod: 2 })).titles;

/**
 * Takes the first hit of a keyword search, so the title must be distinctive; without a hit the
 * line that reads the ID throws.
 */
async function find(Title: string) {
  const { Courses } = await agency.service('CourseXSer.CourseGets', {
    PageSize: 1,
    PageNo: 0,
    IsPublish: true,
    Keywords: Title,
  });
  return (Courses as Course[])[0]!.ID;
}
const open = async (ID: number, UserCode = ADVISER) =>
  (await agency.service('CourseXSer.CourseGet', { ID, UserCode })).Course as Course;
/**
 * Borrows the parameters of open, so that both take the same arguments and the same default user.
 */
const lessons = async (...asked: Parameters<typeof open>) =>
  (await open(...asked)).Chapters.flatMap(({ Videos }) => Videos);

const play = (CourseID: number, VideoUrl: string) =>
  agency.service('CourseXSer.CourseVideoPlayRecordSave', { CourseID, VideoUrl, UserCode: ADVISER });

test('all courses come once, page by page, and each is found by its label', async () => {
  const pages = await Promise.all([0, 1, 2, 3].map((PageNo) => list(ADVISER, { PageNo })));
  // 20 + 20 + 5 makes 45 courses, and the page after the last is empty.
  expect(pages.map(({ titles }) => titles.length)).toEqual([20, 20, 5, 0]);
  const all = pages.flatMap(({ titles }) => titles);
  expect(new Set(all).size).toBe(45);

  const answer = await agency.service('CourseXSer.CourseGroupByLableGets', { UserCode: ADVISER });
  const groups = answer.CourseCategorys as { Lable: { Name: string }; Courses: Course[] }[];
  expect(groups).toHaveLength(8);
  // Compared as sets, since a course may stand under several labels and the groups have an order
  // of their own.
  expect(new Set(groups.flatMap(({ Courses }) => Courses.map(({ Title }) => Title)))).toEqual(
    new Set(all),
  );
  const visas = groups.find(({ Lable }) => Lable.Name === '签证')!;
  // The keyword may also hit courses outside the group, so the group only has to be contained in
  // the result.
  expect((await list(ADVISER, { Keywords: '签证' })).titles).toEqual(
    expect.arrayContaining(visas.Courses.map(({ Title }) => Title)),
  );
});

test('what was learned last comes first, for the one who learned it', async () => {
  const [swiss, visa] = [await find('瑞士火车旅行'), await find('申根签证入门')];
  const [first, second] = await lessons(swiss);
  // Read before anything is played, as the base for the count below.
  const { Views } = await open(swiss);
  await play(swiss, first!.Url);
  await play(visa, (await lessons(visa))[0]!.Url);
  expect(await learned()).toEqual(['申根签证入门', '瑞士火车旅行']);
  // Another video of the same course moves it back to the front without listing it twice.
  await play(swiss, second!.Url);
  expect(await learned()).toEqual(['瑞士火车旅行', '申根签证入门']);

  const played = async (who: string) => (await lessons(swiss, who)).map((one) => one.IsPlayed);
  expect((await played(ADVISER)).slice(0, 3)).toEqual([true, true, false]);
  expect(await played(COLLEAGUE)).not.toContain(true);
  expect(await learned(COLLEAGUE)).toEqual([]);
  // Two plays by one user, and several openings in between, add a single view.
  expect((await open(swiss, COLLEAGUE)).Views).toBe(Views + 1);
  // An address that belongs to no video of the course is refused, so it cannot enter the record.
  expect(await play(swiss, 'https://films.example/other')).toMatchObject({
    Msg: '课程里没有这个视频',
  });
});

test('likes and favourites are set and taken back, each for itself', async () => {
  const ID = await find('关西赏枫');
  const { LikedQty } = await open(ID);
  // Each call switches a mark: 1 stands for the like, 0 for the favourite.
  const mark = (AttentionType: number) =>
    agency.service('CourseXSer.CourseAttentionSave', {
      CourseID: ID,
      AttentionType,
      UserCode: ADVISER,
    });
  await mark(1);
  expect(await open(ID)).toMatchObject({ IsLiked: true, IsCollected: false });
  // The colleague sees the higher number but no like of his own.
  expect(await open(ID, COLLEAGUE)).toMatchObject({ IsLiked: false, LikedQty: LikedQty + 1 });
  await mark(0);
  await mark(1);
  // The second call with 1 has taken the like back, so LikedQty is at its first value, while the
  // favourite stays.
  expect(await open(ID)).toMatchObject({ IsLiked: false, IsCollected: true, LikedQty });
  expect((await list(ADVISER, { SearchMethod: 3 })).titles).toEqual(['关西赏枫']);
});

test('a comment comes first, with the name and face of who wrote it', async () => {
  const CourseID = await find('三句话问清需求');
  const comments = (PageNo: number) =>
    agency.service('CourseXSer.CourseCommentGets', { CourseID, PageSize: 30, PageNo });
  // With 30 to a page, the second page holds the last 10 of 40 comments.
  expect((await comments(1)).Comments).toHaveLength(10);
  const save = (Content: string) =>
    agency.service('CourseXSer.CourseCommentSave', { CourseID, UserCode: '200001', Content });
  expect(await save(' ')).toMatchObject({ Msg: '请输入评论内容' });
  const { ID } = await save('学到了');
  const { TotalResults, Comments } = await comments(0);
  // 40 and the new one; the blank comment was refused and does not count.
  expect(TotalResults).toBe(41);
  expect((Comments as object[])[0]).toMatchObject({
    ID,
    UserName: '苏晓雯',
    UserLogo: '/staff/200001.png',
    Content: '学到了',
  });
});

test('every lesson has an address of its own in its course, and every picture is there', async () => {
  // A page of 45 holds the whole catalogue.
  const found = await agency.service('CourseXSer.CourseGets', {
    PageSize: 45,
    PageNo: 0,
    IsPublish: true,
  });
  for (const { ID, Title, ImageUrl, TotalDuration } of found.Courses as Course[]) {
    const videos = await lessons(ID);
    // The title stands on both sides only to name the course when the check fails.
    expect([Title, new Set(videos.map(({ Url }) => Url)).size]).toEqual([Title, videos.length]);
    expect(videos.reduce((sum, { Duration }) => sum + Duration, 0)).toBe(TotalDuration);
    // Only the path is used, so the picture comes from the test agency whatever host the address
    // names. A course without a picture falls back on the common one.
    const path = ImageUrl ? new URL(ImageUrl).pathname : '/courses/course.jpg';
    const picture = await fetch(agency.url + path);
    expect([Title, picture.headers.get('content-type')]).toEqual([Title, 'image/jpeg']);
  }
});
