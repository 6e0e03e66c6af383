/**
 * The screens of travellers, flights, hotels and trains load together: what they share would else stand
 * in a script that all screens but the first tab wait for. Orders have a module of their own.
 */
export * from '@/booking/flights/lazy';
export * from '@/booking/hotels/lazy';
export * from '@/booking/trains/lazy';
export * from '@/booking/travellers/lazy';
export { resumeOrders } from '@/booking/common/order/sent/sentOrders';
