/*
 * Gives each product code its icon and its name, with one fallback for both, so that the two
 * always match.
 */
import { locale } from '@/i18n/locale';
import { Product } from '../codes';

interface Look {
  /** In the icon font. */
  icon: string;
  /**
   * A function, so that the language is looked up at each call and not fixed when the module
   * loads.
   */
  name: () => string;
}

const flight: Look = { icon: '0xe660', name: () => locale.flights };
const train: Look = { icon: '0xe662', name: () => locale.trains };

/**
 * Codes without an entry, and a missing code, end up at the fallback below.
 */
const looks: Partial<Record<number, Look>> = {
  [Product.domesticFlight]: flight,
  [Product.internationalFlight]: flight,
  [Product.train]: train,
  [Product.hotel]: { icon: '0xe661', name: () => locale.hotel },
  [Product.insurance]: { icon: '0xe697', name: () => locale.insurance },
  [Product.visa]: { icon: '0xe696', name: () => locale.visa },
  [Product.carHire]: { icon: '0xe6c2', name: () => '用车' },
  [Product.travelProduct]: { icon: '0xe668', name: () => '旅游产品' },
};

/** What nobody knows passes for a train, in every list. */
const lookOf = (product?: number) => looks[product ?? 0] ?? train;

export const productIcon = (product?: number) => lookOf(product).icon;
export const productName = (product?: number) => lookOf(product).name();
