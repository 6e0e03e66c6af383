/** What to tell whoever chose a file that cannot be opened as a film. The phone plays all that it shoots. */
export const filmProblem = (_path: string) => Promise.resolve('无法打开这个文件，请选择一段视频');
