/*
 * Builds the consent dialog: a greeting, a button for each agreement, a box to tick, and the
 * buttons to decline or confirm, with the tick itself exposed as `Oncliktrue` for UI_Privacy to
 * read.
 */
import { definePrefab, host } from '#engine';
import { Button, Buttons, Centre, Check, Dialog, Prose } from '#kit';

/**
 * The default stands in only for an undefined name; an empty one would be printed as it is.
 */
const greeting = (game = 'Varnook') =>
  `欢迎您进入《${game}》，我们非常重视您的个人信息和隐私保护。为更好地保障您的个人权益，请您仔细阅读我们的《用户服务协议》和《隐私政策》。通过这些条款您可以了解我们如何收集、使用、保护和管理这些信息。点击“同意”即表示您已阅读完毕并同意上述协议和政策中的全部内容。`;

export const privacyPrefab = definePrefab(
  'prefab/ui/public/UIPrivacy',
  ['Oncliktrue', 'btn_User', 'btn_Privacy', 'btnCancel', 'btnOK'],
  () => (
    <Dialog title="提示" close={false}>
      <Prose>{greeting(host.settings.registeredName)}</Prose>
      <Centre gap="medium">
        <Button name="btn_User" size="small" colour="blue" width={190}>用户协议</Button>
        <Button name="btn_Privacy" size="small" colour="blue" width={190}>隐私协议</Button>
      </Centre>
      <Check name="btn_true" mark="Oncliktrue" padding={0}>我已详细阅读并同意《用户协议》《隐私协议》</Check>
      <Buttons>
        <Button name="btnCancel" colour="blue">取消</Button>
        <Button name="btnOK">确定</Button>
      </Buttons>
    </Dialog>
  ),
);
