/*
 * Shows two pages side by side in a sheet, the tree of departments and the list of travel
 * policies, and lets the user tick entries in both. A press writes to the EmployeeFilterStore at
 * once, and the rows draw their ticks and open branches from there. Confirming therefore just
 * closes the sheet and calls onApply. Choices wraps both pages and covers loading, failure and an
 * empty result.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SegmentedTabs } from '@/components/bars';
import { Checkbox } from '@/components/choice';
import { Icon } from '@/components/Icon';
import type { Loading } from '@/components/load/Loading';
import { Press } from '@/components/Press';
import { RetryLine } from '@/components/RetryLine';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetHeader } from '@/components/sheet/SheetHeader';
import { StateView } from '@/components/StateView';
import { COLORS, FLEXBOX, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Pager } from '@/platform/Pager';
import { Text } from '@/platform/Text';
import type { DepartmentNode } from './departmentTree';
import type { EmployeeFilterStore } from './EmployeeFilterStore';

interface Props {
  visible: boolean;
  filter: EmployeeFilterStore;
  onClose: () => void;
  onApply: () => void;
}

/** Chooses departments and a travel policy. Closed without "确定", it keeps its ticks for later. */
export const EmployeeFilterSheet = observer(({ visible, filter, onClose, onApply }: Props) => (
  <Sheet visible={visible} title={locale.filter} panelStyle={styles.sheet} onClose={onClose}>
    <SheetHeader
      title={locale.filter}
      closeText={locale.cancel}
      action={locale.confirm}
      onClose={onClose}
      onAction={() => {
        // onApply gets no values, because the ticks are in the filter already.
        onClose();
        onApply();
      }}
    />
    <Tabs filter={filter} />
  </Sheet>
));

const Tabs = observer(({ filter }: Pick<Props, 'filter'>) => {
  const pager = useRef<ScrollView>(null);
  // Follows the scroll position and is set nowhere else, so a tap on a tab and a swipe take the
  // same path. A tap just scrolls to page times width. With a width of 400, an offset of 180
  // rounds to page 0 and one of 220 to page 1.
  const [shown, setShown] = useState(0);
  // Has to equal the width in styles.page, or the tabs and the pages would drift apart.
  const { width } = FLEXBOX;
  return (
    <>
      <SegmentedTabs
        tabNames={[locale.passengers_organization, locale.businessTripPolicy]}
        activeTab={shown}
        goToPage={(page) => pager.current?.scrollTo({ x: page * width })}
      />
      <Pager
        ref={pager}
        width={width}
        onScroll={({ nativeEvent }) => setShown(Math.round(nativeEvent.contentOffset.x / width))}
      >
        <Choices from={filter.departments}>
          {({ roots }) =>
            roots.map((node) => (
              <Department key={node.department.DepartmentCode} node={node} filter={filter} />
            ))
          }
        </Choices>
        <Choices from={filter.policies}>
          {(policies) =>
            policies.map(({ PolicyID, PolicyName }) => (
              <View key={PolicyID} style={styles.row}>
                <Choice
                  title={PolicyName}
                  isTicked={filter.tickedPolicy === PolicyID}
                  onPress={() => filter.tickPolicy(PolicyID)}
                />
              </View>
            ))
          }
        </Choices>
      </Pager>
    </>
  );
});

interface ChoicesProps<Result> {
  from: Loading<Result>;
  /**
   * Called once there is a result, so it needn't deal with undefined.
   */
  children: (result: Result) => ReactNode[];
}

/**
 * observer would lose the type parameter; the cast at the end gives it back, so the result's type
 * still reaches the children function.
 */
const Choices = observer(function Choices<Result>({ from, children }: ChoicesProps<Result>) {
  const { result, failure, reload } = from;
  // Called during this component's own render, so what the function reads, such as tickedPolicy,
  // is tracked here and a new tick redraws this page. An undefined result means that it is still
  // loading, while an empty list of rows means that there is nothing to choose. A failure goes
  // before both and offers a retry.
  const rows = result === undefined ? [] : children(result);
  return (
    <ScrollView style={styles.page}>
      {failure ? (
        <RetryLine message={failure} onRetry={reload} />
      ) : rows.length ? (
        rows
      ) : (
        <StateView state={result === undefined ? 'loading' : 'empty'} />
      )}
    </ScrollView>
  );
}) as <Result>(props: ChoicesProps<Result>) => ReactNode;

interface ChoiceProps {
  title: string;
  isTicked: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * Not an observer: it gets plain values, so whoever uses it has to read the store in an observer.
 */
const Choice = ({ title, isTicked, disabled, onPress }: ChoiceProps) => (
  <View style={styles.choice}>
    <Checkbox right checked={isTicked} disabled={disabled} onChange={onPress}>
      <Text style={[styles.name, disabled && styles.disabled]}>{title}</Text>
    </Checkbox>
  </View>
);

interface DepartmentProps {
  node: DepartmentNode;
  filter: EmployeeFilterStore;
  /**
   * Depth in the tree, 0 for a root. It grows by one per generation and sets the indent.
   */
  level?: number;
}

/** A department and, once it is opened, those below it. */
const Department = observer(({ node, filter, level = 0 }: DepartmentProps) => {
  // Opening and ticking are separate: the arrow shows what is below, the checkbox chooses. A
  // department out of scope can't be ticked but can still be opened, to reach those below it. One
  // without sub-departments gets an empty box as wide as the arrow, so that names on one level
  // line up.
  const { department, subDepartments } = node;
  const { DepartmentCode: code, NameCn } = department;
  // Kept in the store by code. Closed branches are not rendered at all, so neither their ticks nor
  // their open state may live in the components.
  const isOpen = filter.isOpen(code);
  return (
    <>
      <View style={[styles.row, { paddingLeft: SPACE.xs + level * SPACE.l }]}>
        {subDepartments.length ? (
          <Press
            style={styles.toggle}
            aria-label={NameCn}
            aria-expanded={isOpen}
            onPress={() => filter.turn(code)}
          >
            <Icon icon={isOpen ? '0xe679' : '0xe677'} size={14} color={COLORS.textLight} />
          </Press>
        ) : (
          <View style={styles.toggle} />
        )}
        <Choice
          title={NameCn}
          isTicked={filter.isTicked(code)}
          disabled={!filter.isInScope(code)}
          onPress={() => filter.tick(code)}
        />
      </View>
      {isOpen &&
        subDepartments.map((below) => (
          <Department
            key={below.department.DepartmentCode}
            node={below}
            filter={filter}
            level={level + 1}
          />
        ))}
    </>
  );
});

const HEIGHT = 400;
/**
 * Taken off the sheet's height to leave 306 for a page that scrolls. If the header or the tabs
 * change in height, this has to follow, or the end of a long list is cut off.
 */
const TABS_AND_HEADER = 94;

const styles = StyleSheet.create({
  sheet: { height: HEIGHT },
  page: { width: FLEXBOX.width, height: HEIGHT - TABS_AND_HEADER },
  row: {
    minHeight: 48,
    paddingHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: theme.border.hairline,
    borderBottomColor: COLORS.listBorder,
  },
  toggle: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  choice: { flex: 1 },
  name: { ...TEXT.body, flexShrink: 1 },
  disabled: { color: theme.color.textDisabled },
});
