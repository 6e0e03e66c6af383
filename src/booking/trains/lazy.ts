/** The screens that are built. */
export { TrainOrderFillPage } from './order/TrainOrderFillPage';
export { TrainChangeReturnPage } from './refund/TrainChangeReturnPage';
