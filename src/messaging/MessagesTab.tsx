import { observer } from 'mobx-react-lite';
import { BaseComponent } from '../i18n/BaseComponent';
import { BeingBuilt } from '../workbench';

const locale = BaseComponent.getLocale();

export const MessagesTab = observer(() => (
  <BeingBuilt title={locale.home_nav_news} text="消息功能正在建设中，敬请期待" />
));
