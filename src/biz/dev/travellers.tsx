/*
 * Tries out signing in as a traveller and binding a phone, and shows the countdown button for
 * codes. Caller passes its options on to the function it was given and writes down the name of the
 * user who comes back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { NavBar } from '@/components/NavBar';
import { usePage, type NavRoute } from '@/navigation';
import { Text } from '@/platform/Text';
import { CaptchaBtn } from '../traveller/CaptchaBtn';
import { bindPhone, login } from '..';

/** Asks for a traveller as any screen would, and names the one who came. */
function Caller({ ask, title, next, stay }: CallerProps) {
  const page = usePage();
  // Empty until somebody has come; the line with the name stays hidden till then.
  const [name, setName] = useState('');
  return (
    <View>
      <Button onClick={() => ask(page?.navigator, next, (user) => setName(user.EmpName!), stay)}>
        {title}
      </Button>
      {!!name && <Text style={{ padding: 10 }}>已登录：{name}</Text>}
    </View>
  );
}

interface CallerProps {
  /**
   * Login and bindPhone are called alike, so both must accept the arguments in the order
   * navigator, next, callback, stay.
   */
  ask: typeof login;
  title: string;
  next?: NavRoute;
  stay?: boolean;
}

const next: NavRoute = {
  component: ({ navigator }) => <NavBar title="下一页" navigator={navigator} />,
};

export const travellers: Example[] = [
  {
    title: '旅客登录',
    Example: () => (
      <View style={{ gap: 10 }}>
        <Caller ask={login} title="登录后回到这里" />
        <Caller ask={login} title="登录后打开下一页" next={next} />
        <Caller ask={login} title="登录后停留" stay />
        <Caller ask={bindPhone} title="绑定手机号码" />
      </View>
    ),
  },
  { title: '获取验证码，自带倒计时', Example: () => <CaptchaBtn count={10} /> },
];
