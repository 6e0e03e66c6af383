/*
 * Examples of bottom popups and modal dialogs, each behind a button. `Opener` owns the open flag
 * and passes it, with a close function, to a child function that draws the overlay. Control then
 * runs back through the overlay's callbacks, which are wired to that close function. The group
 * name dialog also keeps its text, in a component around `Opener`.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { Text } from '@/platform/Text';
import { TextInput } from '@/platform/TextInput';
import {
  AtModal,
  AtModalAction,
  AtModalContent,
  AtModalHeader,
  ModalButton,
  Popup,
} from '../components';

const LONG = '感谢您使用本次服务。为了让旅途更顺利，请在出发前核对姓名、证件和航班时间。'.repeat(
  30,
);

/**
 * What `Opener` hands to its child function: the flag for the overlay and the way to clear it.
 */
interface Openable {
  isOpened: boolean;
  close: () => void;
}

/** A button that opens what it holds. */
const Opener = ({ children }: { children: (open: Openable) => ReactNode }) => {
  // The button only sets this flag, so it is cleared only where an example wires `close` to a
  // callback. The child function is called on every render, open or not, so the overlay itself has
  // to honour isOpened.
  const [isOpened, setIsOpened] = useState(false);
  return (
    <View style={{ padding: 15 }}>
      <Button onClick={() => setIsOpened(true)}>打开</Button>
      {children({ isOpened, close: () => setIsOpened(false) })}
    </View>
  );
};

const GroupName = () => {
  // Held outside `Opener`, so the text outlives the dialog. Both buttons merely close, and
  // reopening shows what was typed last, cancelled or not.
  const [name, setName] = useState('国庆出行');
  // With closeOnClickOverlay off and no onClose, the two buttons are the only callers of `close`.
  return (
    <Opener>
      {({ isOpened, close }) => (
        <AtModal isOpened={isOpened} closeOnClickOverlay={false}>
          <AtModalHeader>群名称</AtModalHeader>
          <AtModalContent>
            <TextInput autoFocus value={name} onChangeText={setName} placeholder="请输入群名字" />
            {!name && <Text style={{ color: 'red' }}>请输入群名字</Text>}
          </AtModalContent>
          <AtModalAction>
            <ModalButton onPress={close}>取消</ModalButton>
            <ModalButton isMain onPress={close}>
              确定
            </ModalButton>
          </AtModalAction>
        </AtModal>
      )}
    </Opener>
  );
};

export const messagingOverlays: Example[] = [
  {
    title: '底部弹层',
    Example: () => (
      <Opener>
        {({ isOpened, close }) => (
          <Popup
            visible={isOpened}
            height={500}
            navbarTitleText="对本次会话服务的评价"
            onClose={close}
            onNavbarRight={close}
          >
            <Text style={{ padding: 15 }}>内容</Text>
          </Popup>
        )}
      </Opener>
    ),
  },
  {
    title: '底部弹层：没有高度和标题',
    // Without height, title and onNavbarRight, Popup has to use its own defaults; onClose is the
    // one callback that clears the flag.
    Example: () => (
      <Opener>
        {({ isOpened, close }) => (
          <Popup visible={isOpened} navbarRightText="" onClose={close}>
            <Text style={{ padding: 15 }}>内容</Text>
          </Popup>
        )}
      </Opener>
    ),
  },
  {
    title: '对话框',
    // The three callbacks lead to the same `close`, so the flag is cleared whichever of them the
    // dialog calls.
    Example: () => (
      <Opener>
        {({ isOpened, close }) => (
          <AtModal
            isOpened={isOpened}
            title="温馨提示"
            content={LONG}
            cancelText="取消"
            confirmText="确定"
            onClose={close}
            onCancel={close}
            onConfirm={close}
          />
        )}
      </Opener>
    ),
  },
  {
    title: '对话框：要求输入',
    // There is no cancel text or callback here. The field starts with 靠窗, and onConfirm is the
    // plain `close`, so a text passed to it would be dropped.
    Example: () => (
      <Opener>
        {({ isOpened, close }) => (
          <AtModal
            isOpened={isOpened}
            title="备注"
            inputValue="靠窗"
            confirmText="保存"
            onClose={close}
            onConfirm={close}
          />
        )}
      </Opener>
    ),
  },
  { title: '对话框：自带内容，点旁边不关闭', Example: GroupName },
];
