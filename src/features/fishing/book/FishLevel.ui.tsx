/*
 * Lays out the level bonus popup: a sea scene with the level title, then the present bonus above
 * the next one, a hint on how experience is earned, and a confirm button. The named nodes are
 * found by these names in FishLevelView.ts, so a rename must be made in both places.
 */
import { Button, Image, Popup, Row, Scenery, Text } from '#uic';
import { Bonus, NEXT, NOW } from '../parts';

export const FishLevelView = () => (
  <Popup title={{ sc: '等级加成', en: 'Level Bonus' }} width={680} height={790} gap={12}>
    <Scenery width={608} height={200} sky="sea">
      <Row gap={16}>
        <Image src="fish/angler" size={170} />
        <Text name="TitleShow" style="lightBig" size={44} width={300} height={56} align="left" fit="shrink" single />
      </Row>
    </Scenery>
    <Text style="hint">{NOW}</Text>
    <Bonus name="CurDesc" width={608} height={70} />
    <Text style="hint">{NEXT}</Text>
    <Bonus name="NextDesc" width={608} height={70} />
    <Text style="body" size={24} color="inkSoft" width={608} height={84} align="center">
      {{
        sc: '每条鱼都带来渔夫经验。\n鱼越稀有，经验越多',
        en: 'Every catch brings experience.\nThe rarer the fish, the more.',
      }}
    </Text>
    <Button name="BtnConfirm">{{ sc: '确 定', en: 'OK' }}</Button>
  </Popup>
);
