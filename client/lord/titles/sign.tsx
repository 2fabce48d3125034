import { g_loadPrefab } from '#core/resPath';
import { assets, definePrefab, type Node, type NodeProps, Puppet } from '#engine';
import { RedDot } from '#kit';

export const SIGN = 'textrue/heropkSkin/chenhao';

/** A title's sign, some 170 wide. `setSkin` chooses the title, also before its puppet has come. */
export function Sign(props: Omit<NodeProps, 'children'>): Node {
  const sign = <puppet {...props} />;
  assets.load('puppet', 'resources', SIGN, (data) => {
    if (sign.isDestroyed) return;
    const puppet = sign.require(Puppet);
    const { skin } = puppet;
    puppet.data = data;
    puppet.setSkin(skin);
    puppet.setAnimation(0, 'a1', true);
  });
  return sign;
}

/** What `LordTitle` and the duels put over a lord's head. */
definePrefab(g_loadPrefab.chenghaoItem, ['chenhao', 'red'], () => (
  <node width={150} height={44}>
    <Sign name="chenhao" />
    <RedDot name="red" />
  </node>
));
