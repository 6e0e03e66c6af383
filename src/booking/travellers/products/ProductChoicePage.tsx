import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SubmitBar } from '@/booking/common/show/BottomBar';
import { ChoiceRow } from '@/booking/common/show/ChoiceRow';
import { HostScreen } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { Waiting } from '@/components/load/Waiting';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { ProductText, type ProductLook } from './ProductText';

interface Props<Product, Selection> {
  title: string;
  /** What is on offer: known already, or asked for. */
  known?: readonly Product[];
  load?: (signal: AbortSignal) => Promise<readonly Product[]>;
  look: (product: Product) => ProductLook;
  /** What the order has so far, and whether it is this product. */
  earlier?: Selection | null;
  isEarlier: (product: Product, earlier: Selection) => boolean;
  selectionOf: (product: Product) => Selection;
  /**
   * Told once, when the page has closed, and whether anything was pressed on it; without a selection the
   * order shall have none.
   */
  onConfirm: (selection: Selection | undefined, isPressed: boolean) => void;
}

/** Adds one of several products to an order, or takes it away again. */
export const ProductChoicePage = observer(
  <Product, Selection>(props: Props<Product, Selection>) => {
    const { title, look, selectionOf, onConfirm } = props;
    const earlier = props.earlier ?? undefined;
    const page = usePage()!;
    const { known, load = async () => known ?? [] } = props;
    const { result: products, failure, reload } = useLoading(load, known);
    const [tick, setTick] = useState<{ product?: Product }>();
    const before = earlier && products?.find((one) => props.isEarlier(one, earlier));
    const chosen = tick ? tick.product : before;

    const press = (product: Product) =>
      setTick({ product: product === chosen ? undefined : product });
    const confirm = () =>
      page.answer(() => {
        // Nobody can have changed his mind about what he has not seen.
        if (!products) onConfirm(earlier, false);
        else onConfirm(chosen && selectionOf(chosen), !!tick);
      });

    return (
      <HostScreen title={title} navigator={page.navigator}>
        <ScrollView style={styles.list} contentContainerStyle={styles.content}>
          {!products && <Waiting failure={failure} onRetry={() => void reload()} />}
          {products?.length === 0 && <StateView state="notFound" />}
          {products?.map((one, place) => (
            <ChoiceRow
              key={place}
              checked={one === chosen}
              isFirst={!place}
              isLast={place === products.length - 1}
              onPress={() => press(one)}
            >
              <ProductText {...look(one)} />
            </ChoiceRow>
          ))}
        </ScrollView>
        <SubmitBar text={locale.booking_determine} onPress={confirm} />
      </HostScreen>
    );
  },
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: SPACE.m },
});
