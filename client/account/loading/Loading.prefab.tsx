import { type Node, Prefab, VIEW } from '#engine';
import {
  Art,
  Bar,
  Board,
  Button,
  Centre,
  Check,
  Column,
  Hourglass,
  Icon,
  Line,
  Note,
  RoundButton,
  Row,
  Tag,
} from '#kit';

export const BAR_WIDTH = 560;

const Link = ({ name, children }: { name: string; children: string }) => (
  <Centre name={name} height={56} button>
    <Note tone="gold">{children}</Note>
  </Centre>
);

const LoadingPanel = () => (
  <node name="panel_loading">
    <Board y={-510} width={640} height={76} justify="center">
      <Line tone="strong">锦囊</Line>
      <Note name="lbstr" size="body" maxWidth={520}>武将正在干饭...</Note>
    </Board>
    <node name="loadPb" y={-680}>
      <Bar name="loadBar" colour="amber" width={BAR_WIDTH} height={32} />
      <Icon of="drumstick" size={64} x={BAR_WIDTH / 2 + 18} y={6} />
      <node name="Handle" x={-BAR_WIDTH / 2} y={10} />
    </node>
    <Line name="loadLb" y={-728} tone="cream" align="center">加载中...</Line>
  </node>
);

const StartPanel = () => (
  <node name="panel_starting" active={false}>
    <sprite name="txtBg" frame="image/loading/txtBg" y={-438} width={600} height={86}>
      <Row name="server" stretch padding={[0, 12, 0, 32]}>
        <sprite name="state" width={28} height={28} />
        <Line name="name" tone="cream" maxWidth={260} />
        <Tag name="full" active={false}>火爆</Tag>
        <Centre name="btn_selectServer" grow={1} height={80} justify="end" padding={[0, 20]} button={1}>
          <Line size="body" tone="gold">选择服务器</Line>
        </Centre>
      </Row>
    </sprite>
    <sprite name="btn_start" frame="image/loading/btn_start" y={-542} button />
    <Hourglass name="waiting" x={-205} y={-542} active={false} />
    <Column name="agreement" y={-688} width={700} gap="large">
      <Centre gap="none" height={56}>
        <Check name="btn_true" box="yjsjdi" mark="Oncliktrue" tone="cream" padding={[0, 8, 0, 14]}>
          我已详细阅读并同意
        </Check>
        <Link name="btn_yh">用户服务协议、</Link>
        <Link name="btn_ys">用户隐私条款、</Link>
      </Centre>
      <Centre gap="none">
        <Link name="btn_rt">儿童隐私保护指引、</Link>
        <Link name="btn_dsf">第三方信息共享清单</Link>
      </Centre>
    </Column>
  </node>
);

const AgeButton = (): Node => (
  <Art name="btn_age" of="board_plain" width={116} height={96} x={-296} y={734} button>
    <Line size="title" tone="good" align="center" y={14}>12+</Line>
    <Note align="center" y={-24}>适龄提示</Note>
  </Art>
);

export const loadingPrefab = new Prefab([
  'panel_loading',
  'panel_starting',
  'lbstr',
  'loadBar',
  'Handle',
  'loadLb',
  'state',
  'name',
  'full',
  'btn_selectServer',
  'btn_start',
  'waiting',
  'agreement',
  'btn_true',
  'Oncliktrue',
  'btn_yh',
  'btn_ys',
  'btn_rt',
  'btn_dsf',
  'zi',
  'logo',
  'btn_loadGame',
  'btn_again',
  'btn_age',
  'btn_xiufu',
  'btn_cxdz',
], () => (
  <node {...VIEW}>
    <sprite name="bg" frame="image/loading/bg" />
    <sprite name="zi" frame="image/loading/zi" y={520} />
    <node name="logo" y={435} />
    <LoadingPanel />
    <StartPanel />
    <Button name="btn_loadGame" size="large" y={-542} active={false}>重新登录</Button>
    <Button name="btn_again" size="large" y={-542} active={false}>重试</Button>
    <AgeButton />
    <RoundButton name="btn_xiufu" sign="help" x={314} y={742} active={false} />
    <Note name="btn_cxdz" tone="cream" align="center" y={-784} maxWidth={700} />
    <node name="layerNode" {...VIEW} />
  </node>
));
