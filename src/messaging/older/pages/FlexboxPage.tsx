import { ScrollView, View } from 'react-native';
import { Text } from '@/platform/Text';
import { scaled } from '../../components/kitStyles';
import { imPageStyles } from './imPageStyles';

/** Shows that what scrolls leaves room for what stands below it. */
export const FlexboxPage = () => (
  <View style={imPageStyles.container}>
    <View style={imPageStyles.flexbox1}>
      <ScrollView tabIndex={0} style={imPageStyles.ScrollView}>
        <Text>滚动</Text>
        <Text style={{ height: scaled(10_000) }}>滚动内容2</Text>
      </ScrollView>
    </View>
    <View style={imPageStyles.flexbox2}>
      <Text>底部</Text>
      <Text style={{ height: scaled(200) }}>动态内容</Text>
    </View>
  </View>
);
