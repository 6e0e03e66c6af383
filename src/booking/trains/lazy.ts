/** The screens that are built. */
export { TrainDetailPage } from './detail/TrainDetailPage';
export { TrainListPage } from './list/TrainListPage';
export { TrainOrderFillPage } from './order/TrainOrderFillPage';
export { TrainChangeReturnPage } from './refund/TrainChangeReturnPage';
export { TrainHomePage } from './search/TrainHomePage';
