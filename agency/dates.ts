import dayjs from 'dayjs';

/** Dates of demo data are told from today, so that a trip of next week is always next week's. */
export const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
/** `moment(-1, '09:30')`: yesterday at half past nine, as servers write it. */
export const moment = (days: number, time: string) => `${day(days)}T${time}:00`;
