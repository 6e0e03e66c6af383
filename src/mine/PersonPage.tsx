/*
 * Shows a staff record from useStaffInfo as rows of text, of which only the picture answers a tap,
 * with two account actions below. Nothing is changed without a question first: a new face and the
 * withdrawal of consent go through confirm, the closing of the account through the agreement in
 * useCloseAccount. Uploads and requests run in the modules beside this one; here they are only
 * wired to the rows.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { AvatarImage } from '@/components/AvatarImage';
import { choosePicture } from '@/components/choosePicture';
import { FormCard } from '@/components/form/FormCard';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { InfoBar } from '@/components/InfoBar';
import { useStaffInfo } from '@/components/load/useStaffInfo';
import { useSubmit } from '@/components/load/useSubmit';
import { StateView } from '@/components/StateView';
import { COLORS, SPACE } from '@/components/theme';
import type { StaffInfo } from '@/net/records';
import { UtilFunc } from '@/net/UtilFunc';
import { confirm } from './confirm';
import { changeFace } from './ownPictures';
import { Row } from './Row';
import { signOutForGood } from './signOut';
import { useCloseAccount } from './useCloseAccount';

interface Props extends HostProps {
  /** After the face picture has changed. */
  onRefresh?: () => void;
}

/**
 * Gives back the handler for the tap, not the upload: the question comes first, then the picker,
 * and only then does submit run changeFace, with onRefresh handed along.
 */
function useNewFace(onRefresh?: () => void) {
  const submit = useSubmit('更换头像', {
    loading: '头像上传中...',
    failure: '数据上传失败，请稍后再试!',
  });
  const uploadFaceImage = async () => {
    const read = await choosePicture();
    // Without a picked picture nothing is submitted. changeFace calls read itself, so a picture
    // that cannot be read fails inside the submission, just as a failed upload does.
    if (read) await submit(() => changeFace(read), onRefresh);
  };
  return () => confirm('是否确定更换头像', () => void uploadFaceImage());
}

/**
 * A missing text becomes an empty string, so its row keeps its place and label.
 */
const Data = ({ staff, onFace }: { staff: StaffInfo; onFace: () => void }) => (
  <FormCard>
    <InfoBar
      isVisible
      leftText="头像"
      rightText={
        <AvatarImage
          pathType={1}
          imagePath={UtilFunc.getFaceUrlPath(staff.UserLogo)}
          imgWidth={50}
          imgHeight={50}
        />
      }
      clickEvent={onFace}
    />
    <InfoBar leftText="姓名" rightText={staff.StaffName ?? ''} />
    <InfoBar leftText="性别" rightText={staff.Sex === 1 ? '男' : '女'} />
    <InfoBar leftText="公司" rightText={staff.CompanyName ?? ''} />
    <InfoBar leftText="部门" rightText={staff.DepartmentName ?? ''} />
    <InfoBar leftText="联系号码" rightText={staff.WorkPhone ?? ''} />
    <InfoBar leftText="电子邮箱" rightText={staff.Email ?? ''} />
    <InfoBar leftText="个性签名" rightText={staff.Intro ?? ''} />
    <InfoBar leftText="工作地址" rightText={staff.Address ?? ''} />
  </FormCard>
);

/** What the agency knows of the adviser, and how he takes it back. */
export const PersonPage = observer(({ navigator, onRefresh }: Props) => {
  const { staff, failure, reload } = useStaffInfo();
  const setFaceImage = useNewFace(onRefresh);
  // The request to close is built from the staff record, so the row that calls this stands in the
  // branch where staff is loaded.
  const cancelAccountEvent = useCloseAccount(navigator);
  // signOutForGood ends at the login screen even if some data could not be removed; it then says
  // so in an alert.
  const cleanCollectInfo = () =>
    confirm(
      '您确定要删除掉CorvixAPP操作所需收集的用户信息吗？删除后会自动退出登录，重新登录后CorvixAPP需要收集相应的用户数据才能进行各功能的操作！',
      () => void signOutForGood(navigator),
    );
  // The record is tested first: a failure shows only while there is no record, and with neither of
  // them the page is still loading.
  return (
    <HostScreen title="个人信息" navigator={navigator}>
      {staff ? (
        <ScrollView contentContainerStyle={styles.content}>
          <Data staff={staff} onFace={setFaceImage} />
          <FormCard>
            <Row icon="0xe65d" title="撤回、删除同意收集的个人信息" onPress={cleanCollectInfo} />
            <Row
              icon="0xe750"
              color={COLORS.secondary}
              title="注销账户"
              onPress={() => cancelAccountEvent(staff)}
            />
          </FormCard>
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
});
