export { ActionTabBar, type ActionTabBarProps, type TabBarAction } from './ActionTabBar';
export { Flex, FlexItem, type FlexItemProps, type FlexProps } from './Flex';
export { FormatPirce, type Price } from './FormatPirce';
export { GradientButton, type GradientButtonProps } from './GradientButton';
export { MarqueeText, type MarqueeTextProps } from './MarqueeText';
export { RoundedImageBackground } from './RoundedImageBackground';
export { SegmentedTabs, type SegmentedTabsProps } from './SegmentedTabs';
export { TabStrip } from './TabStrip';
