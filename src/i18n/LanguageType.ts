import { observableTexts } from './observableTexts';
import { localeTables } from './tables';

const { home, account, shared } = localeTables;

export const zh_CN = Object.freeze({ ...home.zh_CN, ...account.zh_CN, ...shared.zh_CN });
export const en_US = Object.freeze({ ...home.en_US, ...account.en_US, ...shared.en_US });

/** The older holder: the texts of home and account, which stay Chinese in English mode too. */
export class LanguageType {
  private static readonly older = observableTexts(zh_CN);

  static setType() {
    return this.older.texts;
  }

  static getType() {
    this.changeLocal(zh_CN);
  }

  static changeLocal(table: typeof zh_CN | typeof en_US) {
    this.older.merge(table);
  }
}

/** What the screens read that know only these texts. */
export const lan = LanguageType.setType();
