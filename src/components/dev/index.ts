/*
 * Gathers the example lists of the neighbouring modules into one object, grouped under a single
 * area.
 */
import type { AreaExamples } from './Examples';
import { bars } from './bars';
import { blocks } from './blocks';
import { buttons } from './buttons';
import { choices } from './choices';
import { filterMenu } from './filterMenu';
import { forms } from './forms';
import { inputs } from './inputs';
import { lists } from './lists';
import { notices } from './notices';
import { pickers } from './pickers';
import { script } from './script';

/**
 * The keys are the headings' text, and their order here is the order in which the object lists
 * them.
 */
export const examples: AreaExamples = {
  gallery: {
    卡片照片与状态: blocks,
    提示: notices,
    列表: lists,
    勾选与单选: choices,
    按钮: buttons,
    输入: inputs,
    表单: forms,
    选择器: pickers,
    栏与标签: bars,
    筛选菜单: filterMenu,
    繁体显示: script,
  },
};
