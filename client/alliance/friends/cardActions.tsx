import { UI_Alert } from '#core/dialogs/UI_Alert';
import { Tool } from '#core/Tool';
import { Button } from '#kit';
import { request } from '#net/request';
import { friendStatus } from '#rules/alliance/friends';
import { addCardActions } from '#shared/playerCard/index';

// Of the three buttons on another player's card, the one that fits his status is shown.
addCardActions((row, { id, status }, close) => {
  const add = row.addChild(<Button name="btn_addFriend" colour="jade">添加好友</Button>);
  const waiting = row.addChild(<Button name="btn_waiting">等待同意</Button>);
  const remove = row.addChild(<Button name="btn_delFriend" colour="red">删除好友</Button>);
  const show = (shown: number) => {
    add.active = shown === friendStatus.stranger;
    waiting.active = shown === friendStatus.asked;
    remove.active = shown === friendStatus.friend;
  };
  show(status);
  waiting.setInteractable(false);
  Tool.setClickEvent(add, () => request('AddFriend', { id }, () => row.isValid && show(friendStatus.asked)));
  Tool.setClickEvent(remove, () =>
    UI_Alert.show({
      title: '提示',
      content: '是否确认删除好友？',
      showCancel: true,
      cbClick(ok) {
        if (!ok) return;
        request('DelFriend', { id });
        close();
      },
    }));
});
