import { Text } from 'react-native';

/** Where each row stands in a list whose rows are all as high. */
export const rowsOf = (length: number) => (_: unknown, index: number) => ({
  index,
  length,
  offset: length * index,
});

/** As lists of offers show it: the sign and the word after it are smaller. */
export const PlainPrice = ({ from }: { from: number | string }) => (
  <Text>
    <Text>
      <Text>¥</Text>
      {from}
    </Text>
    <Text>起</Text>
  </Text>
);
