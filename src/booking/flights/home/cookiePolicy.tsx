/*
 * Shows the cookie statement as a fixed list of headed paragraphs, drawn in the order of the
 * array. Nothing is loaded: the operator's name and phone number come from the settings, and the
 * rest is written here.
 */
import { StyleSheet, View } from 'react-native';
import { SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';

/**
 * Read once when the module loads, so the paragraphs below keep the values of that moment.
 */
const { operator, servicePhone } = settings;

/**
 * Headings serve as React keys and must differ from one another. The first entry must stay first:
 * the date of the last update is drawn under it, and a later paragraph tells readers to look for
 * that date at the top.
 */
const sections: readonly [heading: string, text: string][] = [
  [
    'Cookie政策',
    `本声明说明${operator}的移动网站如何使用cookies及类似技术识别您的访问，包括这些技术是什么、我们为什么使用它们，以及您有权如何控制它们的使用。`,
  ],
  [
    '1.什么是cookies？',
    'cookies是您访问网站时存放在您设备上的小型数据文件，用于让网站正常运行、提高效率并提供统计信息。由网站所有者设置的称为第一方cookies；由其他方设置的称为第三方cookies，它们让广告、互动内容或访问分析等第三方功能得以在网站上提供。',
  ],
  [
    '2.我们为什么使用cookies？',
    '一部分cookies是网站运行所必需的，例如保持您的登录状态和预订内容；另一部分帮助我们了解网站的使用情况，以便改进服务，并向您展示您可能感兴趣的旅行产品。',
  ],
  [
    '3.其他追踪技术，如网络信标',
    '我们也可能使用网络信标（又称像素标签）。它们是带有唯一标识的小图片，让我们知道某个页面或某封邮件是否被打开。多数情况下网络信标依赖cookies工作，因此拒绝cookies也会使它们失效。',
  ],
  [
    '4.如何控制cookies',
    '您有权决定接受或拒绝cookies，并可随时在浏览器的设置中更改。拒绝后您仍可访问我们的网站，但部分功能可能受到限制。具体方法请参阅浏览器的帮助菜单。',
  ],
  [
    '更新Cookie声明的频次',
    '当我们使用的cookies发生变化，或因运营、法律及监管需要时，我们会不时更新本声明，请定期查阅。本Cookie声明顶部的日期表示其最近一次的更新时间。',
  ],
  [
    '获取更多信息',
    `如果您对我们使用cookies或其他技术有任何疑问，请与我们联系。全球：${servicePhone}`,
  ],
];

/** What the notice about cookies leads to. */
export const CookiePolicy = () => (
  <View style={styles.text}>
    {sections.map(([heading, text], place) => (
      <View key={heading}>
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
        {place === 0 && <Text style={styles.heading}>更新截至2019.1.30</Text>}
        <Text style={TEXT.caption}>{text}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  text: { gap: SPACE.m },
  heading: { ...TEXT.body, marginBottom: SPACE.xs, fontWeight: 'bold' },
});
