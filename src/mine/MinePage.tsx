/*
 * Builds the adviser's own page from his card, rows that lead to other screens, the switch for
 * recommendations, signing out and the version. Staff data comes from useStaffInfo, while a
 * MinePageStore holds the switch and whether the large face is open. The store loads after the
 * first render, so the switch starts as off and then takes its stored value. The page and the
 * recommendation row are both observers and follow the store by themselves.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { choosePicture } from '@/components/choosePicture';
import { FormCard } from '@/components/form/FormCard';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useStaffInfo } from '@/components/load/useStaffInfo';
import { useSubmit } from '@/components/load/useSubmit';
import { Switch } from '@/components/Switch';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Toast } from '@/components/Toast';
import { domain } from '@/globals';
import { useOpen } from '@/navigation';
import { session } from '@/net/session';
import { UtilFunc } from '@/net/UtilFunc';
import { MyNativeModule } from '@/platform/native';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import { AdviserCard } from './AdviserCard';
import { BigFace } from './BigFace';
import { confirm } from './confirm';
import { MinePageStore } from './MinePageStore';
import { changeDouyinCode } from './ownPictures';
import { Row } from './Row';
import { signOut } from './signOut';

/**
 * Gives the press handler for the code picture. It runs in steps, and any of them can end it: the
 * login must have a PersonCode, the user must confirm, and a picture must be chosen before the
 * upload starts.
 */
function useDouyinCode() {
  const submit = useSubmit('上传抖音码', {
    loading: '抖音码图像上传中...',
    failure: '数据上传失败，请稍后再试!',
    // Each step has its own.
    limitSeconds: Infinity,
  });
  const uploadDouyinCode = async () => {
    // Chosen before submit, so the loading text belongs to the upload and not to the choice.
    // Without a picture nothing is submitted.
    const read = await choosePicture();
    if (read) await submit(() => changeDouyinCode(read));
  };
  // The login is read at the tap and not at the render, so the current one counts.
  return () => {
    if (session.loginUserResult.PersonCode)
      confirm('是否确定上传抖音码', () => void uploadDouyinCode());
    else Toast.info('没有找到您的登录资料，请重新登录后再上传');
  };
}

/**
 * Takes the store itself and not its value, so that a change of openPush can redraw this row on
 * its own.
 */
const Recommendation = observer(({ store }: { store: MinePageStore }) => {
  // The method may be taken off the store because autoBind ties it to its instance.
  const { openPush, openOrClosePush } = store;
  const title = '个性化推荐';
  // Row and switch end in the same method: a tap on the row passes the opposite of the current
  // value, true becoming false, and the switch passes what its onChange gives. The row is hidden
  // from screen readers as a control, which leaves them the labelled switch.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => openOrClosePush(!openPush)}>
      <Row
        title={title}
        note="关闭后仅使用基本功能，无法进行精准个性化推荐"
        value={<Switch label={title} isOn={openPush} onChange={openOrClosePush} />}
      />
    </Pressable>
  );
});

function About() {
  // Empty until the native side answers; the line then reads "当前版本: " with nothing after it.
  const [version, setVersion] = useState('');
  useEffect(() => {
    void MyNativeModule.getAppVersion().then((app) => setVersion(app.version));
  }, []);
  return (
    <View style={styles.about}>
      <Text style={TEXT.note}>{`问题反馈QQ群:${settings.feedbackGroup}`}</Text>
      <Text style={TEXT.note}>{`当前版本: ${version}`}</Text>
    </View>
  );
}

/** The adviser's own page: his data, his team, and the app's settings. */
export const MinePage = observer(({ navigator }: HostProps) => {
  const open = useOpen(navigator);
  // The function makes the store on the first render alone; a bare `new` would build another at
  // every render and throw it away.
  const [store] = useState(() => new MinePageStore());
  const { staff, failure, reload } = useStaffInfo();
  const setDouyinCode = useDouyinCode();
  // `void` has the effect return undefined, because React expects a cleanup function or nothing,
  // and load returns a promise.
  useEffect(() => void store.load(), [store]);

  // Serves the card's retry and also goes to the Person screen as onRefresh, so that the card can
  // be loaded anew from there.
  const refresh = () => void reload();
  // Undefined until the staff is there, which the row shows as "--". The test there is for a
  // number and not for truth, so a score of 0 still reads "0 分".
  const score = staff?.UserCommentScore?.AVGScore;
  return (
    <HostScreen title="个人数据" leftText=" ">
      <ScrollView contentContainerStyle={styles.content}>
        <AdviserCard
          staff={staff}
          failure={failure}
          onRetry={refresh}
          onFace={() => store.showFace(true)}
          onPress={() => open('Person', { onRefresh: refresh })}
        />
        <FormCard>
          <Row
            icon="0xe6ee"
            title="客户评价总体评分"
            value={typeof score === 'number' ? `${score} 分` : '--'}
          />
          <Row icon="0xe71e" title="我的联系人" onPress={() => open('ContactsScreen')} />
          <Row icon="0xe70e" title="团队毛利和提成" onPress={() => open('Turnover')} />
          {store.openPush && (
            <Row
              icon="0xe739"
              color={COLORS.secondary}
              title="爆款推荐"
              onPress={() => open('CustomWebView', { url: `${domain}member/card` })}
            />
          )}
          <Row icon="0xe652" title="上传我的抖音码" onPress={setDouyinCode} />
        </FormCard>
        <FormCard>
          <Row icon="0xe70f" title="隐私政策" onPress={() => open('PrivacyPolicy')} />
          <Row icon="0xe6ee" title="服务协议" onPress={() => open('ServiceAgreement')} />
          <Recommendation store={store} />
        </FormCard>
        <FormCard>
          <Row
            icon="0xe750"
            title="退出登录"
            onPress={() => confirm('您确定要退出当前系统账号吗？', () => signOut(navigator))}
          />
        </FormCard>
        <About />
      </ScrollView>
      {staff && store.bigImg && (
        <BigFace
          uri={UtilFunc.getFaceUrlPath(staff.UserLogo, 120)}
          onClose={() => store.showFace(false)}
        />
      )}
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.l },
  about: { marginTop: SPACE.l, alignItems: 'center', gap: SPACE.xs },
});
