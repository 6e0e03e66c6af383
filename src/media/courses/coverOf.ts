/*
 * Gives a course's picture, or the configured one when it is missing or empty.
 */
import { settings } from '@/settings';
import type { Course } from './records';

export const coverOf = (course?: Course) => course?.ImageUrl || settings.coursePictureUrl;
