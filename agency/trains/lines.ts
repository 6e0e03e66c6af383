/** From, to, and the trains between them: number, departure, arrival, price. */
export const lines: Record<string, string> = {
  '广州南—深圳北': 'G6201 08:05 08:34 74.5,G6215 12:20 12:56 74.5,D7117 18:40 19:20 64',
  '北京南—上海虹桥': 'G1 07:00 11:29 662,G13 13:00 17:36 662,D709 19:36 07:30 630',
  '成都东—重庆北': 'G8501 09:12 10:40 154,C6013 15:30 17:05 96',
};
