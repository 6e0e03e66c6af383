/*
 * Shows the consent and keeps it twice: in the store for the page at hand, and in storage, where
 * wasAgreed finds it later. If nothing is stored or reading fails, wasAgreed answers false, and
 * consent has to be given anew.
 */
import { observer } from 'mobx-react-lite';
import { ConsentRow } from '@/components/choice/ConsentRow';
import { domain, storage } from '@/globals';
import { BaseComponent } from '@/i18n/BaseComponent';
import { screen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';

const locale = BaseComponent.getLocale();
const KEY = 'agreeClause';

interface Consenting {
  agreed: boolean;
  edit: (values: { agreed: boolean }) => void;
}

/** Whether a traveller has agreed before. */
export const wasAgreed = () =>
  storage.load<string>({ key: KEY }).then(
    (text) => text === 'true',
    () => false,
  );

/**
 * Only shows the message; the caller has to break off by himself.
 */
export const handlAgreed = () =>
  Alert.alert(null, '请先阅读并同意勾选底部我司的服务协议和隐私政策', [{ text: locale.ok }]);

/** The traveller's consent, with links to what he agrees to. */
export const AgreementRow = observer(({ store }: { store: Consenting }) => {
  const page = usePage();
  const change = (agreed: boolean) => {
    store.edit({ agreed });
    // Written as the text true or false, which wasAgreed compares with. Nobody waits for it, so
    // the tick shows at once.
    void storage.save({ key: KEY, rawData: JSON.stringify(agreed) });
  };
  // Returns a handler, since it is called while rendering and must not open the page then.
  const read = (text: string) => () =>
    page?.push({
      name: 'Webview',
      component: screen('CustomWebView'),
      passProps: { url: `${domain}member/xieyi/?page=${text}` },
    });
  return (
    <ConsentRow
      text="已阅读并同意"
      agreed={store.agreed}
      onChange={change}
      onServiceAgreement={read('fuwuxieyi')}
      onPrivacyPolicy={read('YinSiZhengCe')}
    />
  );
});
