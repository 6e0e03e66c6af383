import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { choosePicture } from '@/components/choosePicture';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useStaffInfo } from '@/components/load/useStaffInfo';
import { useSubmit } from '@/components/load/useSubmit';
import { Photo } from '@/components/Photo';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE } from '@/components/theme';
import type { StaffInfo } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { confirm } from './confirm';
import { changeFace } from './ownPictures';
import { Row, Rows } from './Row';
import { signOutForGood } from './signOut';
import { useCloseAccount } from './useCloseAccount';

interface Props extends HostProps {
  /** After the face picture has changed. */
  onRefresh?: () => void;
}

function useNewFace(onRefresh?: () => void) {
  const submit = useSubmit('更换头像', {
    loading: '头像上传中...',
    failure: '数据上传失败，请稍后再试!',
  });
  const uploadFaceImage = async () => {
    const read = await choosePicture();
    if (read) await submit(() => changeFace(read), onRefresh);
  };
  return () => confirm('是否确定更换头像', () => void uploadFaceImage());
}

const Data = ({ staff, onFace }: { staff: StaffInfo; onFace: () => void }) => (
  <Rows>
    <Row
      title="头像"
      value={<Photo uri={UtilFunc.getFaceUrlPath(staff.UserLogo)} style={styles.face} />}
      onPress={onFace}
    />
    <Row title="姓名" value={staff.StaffName ?? ''} />
    <Row title="性别" value={staff.Sex === 1 ? '男' : '女'} />
    <Row title="公司" value={staff.CompanyName ?? ''} />
    <Row title="部门" value={staff.DepartmentName ?? ''} />
    <Row title="联系号码" value={staff.WorkPhone ?? ''} />
    <Row title="电子邮箱" value={staff.Email ?? ''} />
    <Row title="个性签名" value={staff.Intro ?? ''} />
    <Row title="工作地址" value={staff.Address ?? ''} />
  </Rows>
);

/** What the agency knows of the adviser, and how he takes it back. */
export const PersonPage = observer(({ navigator, onRefresh }: Props) => {
  const { staff, failure, reload } = useStaffInfo();
  const setFaceImage = useNewFace(onRefresh);
  const cancelAccountEvent = useCloseAccount(navigator);
  const cleanCollectInfo = () =>
    confirm(
      '您确定要删除掉CorvixAPP操作所需收集的用户信息吗？删除后会自动退出登录，重新登录后CorvixAPP需要收集相应的用户数据才能进行各功能的操作！',
      () => void signOutForGood(navigator),
    );
  return (
    <HostScreen title="个人信息" navigator={navigator}>
      {staff ? (
        <ScrollView contentContainerStyle={styles.content}>
          <Data staff={staff} onFace={setFaceImage} />
          <Rows>
            <Row icon="0xe65d" title="撤回、删除同意收集的个人信息" onPress={cleanCollectInfo} />
            <Row
              icon="0xe750"
              color={COLORS.secondary}
              title="注销账户"
              onPress={() => cancelAccountEvent(staff)}
            />
          </Rows>
        </ScrollView>
      ) : failure ? (
        <StateView state="failed" text={failure} onAction={() => void reload()} />
      ) : (
        <StateView state="loading" />
      )}
    </HostScreen>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: SPACE.l },
  face: { width: 50, height: 50, borderRadius: 25 },
});
