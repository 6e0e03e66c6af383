import { Image, Pressable, Text, View } from 'react-native';
import { settings } from '../../../src/settings';

export const HEIGHT = 61;

interface Props {
  name: string;
  time: string;
  text: string;
}

/** A picture, three texts and a press, in the toolkit's own elements and without any work behind. */
export const PlainRow = ({ name, time, text }: Props) => (
  <Pressable style={{ height: HEIGHT, flexDirection: 'row' }}>
    <Image
      source={{ uri: `${settings.faceUrl}/imface.jpg!60` }}
      style={{ width: 40, height: 40 }}
    />
    <View style={{ flex: 1 }}>
      <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
        <Text numberOfLines={1}>{name}</Text>
        <Text>{time.slice(11, 16)}</Text>
      </View>
      <Text numberOfLines={1}>{text}</Text>
    </View>
  </Pressable>
);
