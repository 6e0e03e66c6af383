import type { ComponentProps } from 'react';
import { CalendarModal } from './CalendarModal';

/** Tells below each day what a product costs on it. */
export const PriceCalendarModal = (props: ComponentProps<typeof CalendarModal>) => (
  <CalendarModal {...props} hasPrices />
);
