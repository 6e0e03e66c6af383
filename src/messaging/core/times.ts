import dayjs from 'dayjs';

/** Milliseconds since 1970; 0 for what is no time. */
export const timeOf = (text: string | undefined) => (text && dayjs(text).valueOf()) || 0;
