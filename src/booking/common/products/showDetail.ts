import { ModalBox } from '@/components/ModalBox';
import { screen } from '@/navigation';

/** Tells all about a travel product, on a page that slides up. */
export const showDetail = (productID: number) =>
  ModalBox.set(screen('BundleProductDetailPage'), { ID: productID });
