/*
 * Builds one scene that sets drawing features side by side: rich text that wraps, sprites that are
 * plain, grey, tinted or partly filled, puppets, and an edit box. The panel holds a single column,
 * whose rows and clipping sprite group the samples. The browser test of the 2D canvas draws this
 * scene through both outputs, so a feature added here is compared there too.
 */
import { BLANK, EditBox } from '#engine';
import { type Gallery, show, startEngine } from '#testing';

const outline = { colour: '#43201a', width: 4, drop: 3 };
const rich =
  '<b>粗体</b>、<color=#d8412f>红字</c>和<size=34><outline color=#3d74b8 width=3><color=#fff>描边</c></o></size>';
const face = 'textrue/hicon/head_9';

export const gallery: Gallery = {
  'engine-views'() {
    // JSX makes its nodes at once, while the argument of `show` is evaluated, so the engine has to
    // be started first.
    startEngine();
    // In the row of attacking puppets, those at index 1 and 3 are mirrored by a `scaleX` of -1.
    show(
      <sprite frame="kit/panel" width={700} height={1500}>
        <column gap={36}>
          <label text="三国打鸡 1288" font="display" size={64} outline={outline} />
          <label
            text={`${rich}<br/>长句在行末折行，但不在数字12345678之中，也不在逗号之前。`}
            rich
            colour="#43201a"
            width={420}
            lines={4}
          />
          <row gap={16}>
            <sprite frame={face} />
            <sprite frame={face} gray />
            <sprite frame={face} color="#7fb0ff" opacity={180} />
            <sprite frame={face} fill="clockwise" progress={0.7} />
            <sprite frame={face} fill="bottom" progress={0.6} />
          </row>
          <sprite frame={BLANK} color="#5fb3d9" width={300} height={200} clips>
            <puppet path="textrue/general/role_001" clip="idle" scale={2.4} y={-190} />
          </sprite>
          <row gap={20}>
            {['role_011', 'role_009', 'role_007', 'role_010'].map((file, i) => (
              <puppet
                path={`textrue/general/${file}`}
                clip="attack"
                scaleX={i % 2 ? -1 : 1}
                width={120}
                height={160}
                anchor={[0.5, 0]}
              />
            ))}
          </row>
          <sprite frame="kit/field" width={400} height={72} use={new EditBox({ placeholder: '请输入' })} />
        </column>
      </sprite>,
    );
  },
};
