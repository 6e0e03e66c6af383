import { Observer } from 'mobx-react-lite';
import { Component } from 'react';
import { storage } from '@/globals';
import { EmptyScreen, type Navigator } from '@/navigation';
import { locale, replaceData, setEn, setLocale, type LanguageTable } from './locale';

export { en_US, translate, zh_CN } from './locale';

/** A class component that redraws when observable fields that its `render` reads change. */
export class BaseComponent<Props = object, State = object> extends Component<
  Props & { navigator: Navigator },
  State
> {
  static getLocale = () => locale;
  static setLocale = setLocale;
  static replaceData = replaceData;
  static setEn = setEn;

  constructor(props: Props & { navigator: Navigator }) {
    super(props);
    const draw = this.render.bind(this);
    this.render = () => <Observer>{draw}</Observer>;
  }

  /** Drops every open screen: those opened afterwards are built with the new texts. */
  changeLocale(table: LanguageTable) {
    const data = table.lang === 'EN' ? 'EN' : 'CN';
    storage.save({ key: 'localeLang', data }).catch(() => {}); // the switch holds without it
    setLocale(table);
    this.props.navigator.immediatelyResetRouteStack([{ component: EmptyScreen }]);
  }
}
