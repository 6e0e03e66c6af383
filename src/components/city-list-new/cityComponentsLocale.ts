import { zh_CN } from '@/i18n/locale';

/** The picker speaks Chinese, whatever the language of the app. */
export const cityComponentsLocale = {
  ...zh_CN,
  city_list_inputpl: '全球城市/国家（中文名/拼音/英文/三字码）',
};

const { loading, state_retry, noDataTip_val1 } = cityComponentsLocale;

/** For the views that would take their texts from the app's language. */
export const stateTexts = { loading, retry: state_retry, none: noDataTip_val1 };
