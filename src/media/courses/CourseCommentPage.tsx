import { useState } from 'react';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { sure } from '@/components/load/Change';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { usePage } from '@/navigation';
import { Refused } from '@/net/answers';
import { TextBox } from '../TextBox';
import { Unsaved } from '../Unsaved';
import { fetchComments } from './fetchComments';
import { courseCommentSave } from './requests';

interface Props extends HostProps {
  CourseID: number;
  UserCode: string;
  /** After it was saved. */
  Refresh: () => void;
}

const unsavedComments = new Unsaved<string>();

/** What an adviser has to say of a course. It stays until it is saved. */
export function CourseCommentPage({ CourseID, UserCode, Refresh, navigator }: Props) {
  const subject = `${UserCode} ${CourseID}`;
  const [commText, setCommText] = useState(unsavedComments.of(subject) ?? '');
  // Tells whether it was saved when no answer comes: he, or somebody else, may have said the same before.
  const earlier = useLoading((signal) => fetchComments(CourseID, 1, signal));
  const page = usePage();
  const submit = useSubmit('发表评论', {
    loading: '评论发表中...',
    failure: '评论发表出错，请检查网络是否正常！',
    expired: '发表失败，请稍后再试!',
  });
  const sendComment = () => {
    const count = (comments: readonly { Content: string }[]) =>
      comments.filter(({ Content }) => Content === commText).length;
    // It goes with the page, which he may leave.
    const before = earlier.result;
    const save = async () => {
      const reply = await courseCommentSave({ UserCode, Content: commText, CourseID });
      if (reply && !reply.ID && !reply.Msg) throw new Refused('暂无数据');
      return reply;
    };
    const find = async () => {
      const now = before && (await fetchComments(CourseID, 1).catch(() => undefined));
      return now && count(now.rows) > count(before.rows) ? {} : undefined;
    };
    const tell = () => {
      Toast.info('评论发表成功!');
      Refresh();
    };
    const finish = () => {
      tell();
      page?.pop();
    };
    // Whoever has left would else write it again.
    const saveOnce = () => sure<object>(save, find);
    void submit(() => unsavedComments.keepUnless(saveOnce, subject, () => commText), finish, tell);
  };
  return (
    <HostScreen title="评论" rightText="提交" onRightClick={sendComment} navigator={navigator}>
      <TextBox label="评论" hint="请输入评论内容" value={commText} onChange={setCommText} />
    </HostScreen>
  );
}
