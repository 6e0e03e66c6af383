/** Texts that the older screens know, too. */
export const shared = {
  zh_CN: {
    insurance: '保险',
    visa: '签证',
    man: '男',
    sex: '性别',
    other: '其他',
    departureDate: '出发日期',
    noData: '暂无数据',
    cancel: '取消',
    loading: '加载中...',
    select: '请选择',
  },
  en_US: {
    insurance: 'insurance',
    visa: 'Visa',
    man: 'Male',
    sex: 'Gender',
    other: 'Other',
    departureDate: 'Depart',
    noData: 'No DAta',
    cancel: 'Cancel',
    loading: 'Loading',
    select: 'select',
  },
};
