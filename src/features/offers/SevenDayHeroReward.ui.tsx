/*
 * Draws the popup that `ChoiceView` opens by the name `SevenDayHeroReward`. `ButtonReward` is
 * exported again because the view binds `ChoiceButton` to it by that name. The list's own
 * selection is off, since `SelSeq` decides which entry is marked.
 */
import { Button, List, Popup, Scenery } from '#uic';
import { ButtonReward } from '../orders/giftParts';

export { ButtonReward } from '../orders/giftParts';

export const SevenDayHeroRewardView = () => (
  <Popup title={{ sc: '选择一位英雄', en: 'Pick a hero' }} width={700} height={720}>
    <Scenery width={628} height={476}>
      <List
        name="ShowList"
        item={ButtonReward}
        layout="flow"
        gap={[8, 6]}
        align="center"
        valign="middle"
        scroll="y"
        select="none"
        virtual
        width={600}
        height={452}
      />
    </Scenery>
    <Button name="BtnConfirm" width={300}>
      {{ sc: '确 定', en: 'Confirm' }}
    </Button>
  </Popup>
);
