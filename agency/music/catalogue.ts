export const genres = [
  { ID: 195, Name: '流行' },
  { ID: 196, Name: '古典' },
  { ID: 197, Name: '摇滚' },
  { ID: 198, Name: '激昂' },
];

/** The songs that `make.ts` plays, by their genres. */
export const songs = {
  流行: ['weekend', 'window', 'postcard'],
  古典: ['courtyard', 'carousel', 'candle'],
  摇滚: ['highway', 'neon', 'summit'],
  激昂: ['departure', 'victory', 'storm'],
};

/**
 * The tracks of the music library, the latest first: song, genre, name and introduction. One has no
 * file, one no genre, some no introduction.
 */
const told = `
weekend 流行 周末的第一班车 轻快的鼓点托着钢琴，适合两天一夜的短途视频。
courtyard 古典 庭院午后 竖琴一样的拨弦慢慢铺开，配古镇和园林都合适。
highway 摇滚 一号公路 失真吉他一路向前，自驾和越野画面的老搭档。
departure 激昂 启程 铜管从远处走近，年会开场和新线路发布都用过它。
window 流行 靠窗的座位 节拍不急，旋律好记，配飞机舷窗和云海。
carousel 古典 旋转木马 三拍子的小圆舞曲，亲子乐园的画面一放就活。
neon 摇滚 霓虹街口 低音扎实，鼓点利落，给城市夜景加点速度。
victory 激昂 冲过终点 适合团队合影、颁奖和最后的大合唱。
postcard 流行 寄一张明信片
candle 古典 烛光晚餐 安静的弦乐，蜜月短片的最后三十秒。
summit 摇滚 登顶 前半段压着，副歌一下打开，留给看见山顶的那一刻。
storm 激昂 乘风破浪 定音鼓像海浪，邮轮和帆船的画面配它很有气势。
weekend 流行 沙滩拖鞋 海岛组剪三亚亲子视频时用的配乐。
courtyard 古典 苏州的雨 雨天的园林，慢镜头，不用字幕也好看。
highway 摇滚 戈壁加油站 西北大环线预告片的配乐，前奏十秒可以单独剪。
departure 激昂 新航线首飞 首航仪式现场放过，适合配飞机推出的画面。
window 流行 地铁到机场 走路、拖箱子、过闸机，镜头跟着拍子切就行。
carousel 古典 维也纳的早晨 咖啡馆、马车和广场，欧洲团的开场。
- 摇滚 现场版待上传 去年年会乐队的录音，正在整理。
victory 激昂 百人大团出发 集合、清点、上车，一气呵成。
postcard 流行 旧相机 适合用照片拼成的回忆短片。
candle 古典 雪夜木屋 窗外下雪，屋里有火，配北欧小屋。
summit 摇滚 滑雪道 雪板切过雪面的声音可以叠在鼓点上。
storm 激昂 钱塘江大潮
weekend - 门市门口的吉他 同事随手录的，还没想好放进哪一类。
courtyard 古典 茶山清晨 采茶、揉捻、冲泡，一段刚好一分钟以内。
neon 摇滚 末班地铁 夜里赶路的感觉，配首尔和东京。
departure 激昂 万里长城 航拍城墙时用，越到后面越开阔。
window 流行 晚风 日落收尾用，淡出也很自然。
carousel 古典 八音盒 给孩子看的行程介绍，温柔不吵。
highway 摇滚 摩托日记 骑行和房车的画面都撑得住。
victory 激昂 龙舟鼓点 端午专题用过，节奏对得上划桨。
postcard 流行 慢递 写给一年后的自己，古镇邮局的那一段。
candle 古典 湖上月色 游船夜景，少说话，多留白。
neon 摇滚 音乐节的晚上 人群、灯光、跳起来的那一秒。
storm 激昂 飞越冰川 直升机视角，配冰岛和新西兰。
weekend 流行 早餐铺 热气、油条、豆浆，城市美食短片的开头。
courtyard 古典 石板路 脚步声可以留着，和拨弦很合。
summit 摇滚 最后一公里 徒步和马拉松的收尾，别太早放副歌。
departure 激昂 我们出发吧 培训营的队歌伴奏，欢迎填词。`
  .trim()
  .split('\n');

/** A song's file, by its path on the host of music. */
export const fileOf = (song: string) => `/${song}.mp3`;

export const tracks = told.map((row, index) => {
  const [song = '', genre, MusicName = '', Intro = ''] = row.split(' ');
  return {
    ID: 7000 + told.length - index,
    MusicName,
    Intro,
    Labels: genres.filter(({ Name }) => Name === genre),
    MusicDetails: song === '-' ? [] : [{ Url: fileOf(song) }],
    /** The user code of who uploaded it. */
    uploader: String(200003 + ((index * 7) % 30)),
  };
});
