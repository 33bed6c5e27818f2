/*
 * Lays out the window that sells the gold pass: a showcase with the time left, a list of perks and
 * two offers side by side. `TrafficPermitGoldView` fills in the time, the levels and the buy
 * buttons by node name.
 */
import { Button, Column, Image, type Kids, Popup, Row, type Say, Text, TimeLeft } from '#uic';
import type { SkinName } from '../../../../art/theme';
import { Showcase } from '../../orders/giftParts';

/**
 * One ticked line of text, which shrinks to fit the row instead of wrapping.
 */
const Perk = ({ children }: { children: Say }) => (
  <Row width={600} height={44} gap={12}>
    <Image sign="tick" size={36} />
    <Text size={28} grow height={42} align="left" fit="shrink" single>
      {children}
    </Text>
  </Row>
);

/**
 * One offer. `button` becomes the node's name, so it has to be one that the view knows; the
 * children stand below the heading. Two offers of 304 take 608 of the row's 628, which leaves 20
 * between them.
 */
const Option = ({ skin, button, children }: { skin: SkinName; button: string; children: Kids }) => (
  <Column width={304} height={226} skin={skin} padding={[16, 12, 22, 12]} justify="between">
    <Column gap={2} height={92} justify="center">
      <Text style="heading" width={280} height={44} fit="shrink" single>
        {{ sc: '黄金通行证', en: 'Gold Pass' }}
      </Text>
      {children}
    </Column>
    <Button name={button} width={250} />
  </Column>
);

/**
 * The first offer passes null because it has nothing to add to the heading, while the second shows
 * its extra levels there.
 */
export const TrafficPermitGoldView = () => (
  <Popup title={{ sc: '黄金通行证', en: 'Gold Pass' }} width={700} height={940} gap={14}>
    <Showcase sky="gold">
      <TimeLeft bottom={10} width={360} />
      <Button name="BtnPoint" kind="blue" mini right={14} y={14} width={170} height={70}>
        {{ sc: '查看奖励', en: 'See rewards' }}
      </Button>
    </Showcase>
    <Column gap={6} margin={[6, 0]}>
      <Perk>{{ sc: '每一级多领一份黄金奖励', en: 'A golden reward at every level' }}</Perk>
      <Perk>{{ sc: '已达到的等级立即可领', en: 'Also for the levels you have already' }}</Perk>
      <Perk>{{ sc: '获得本期英雄的碎片', en: 'Shards of this season’s hero' }}</Perk>
      <Perk>{{ sc: '解锁战令专属任务', en: 'Extra quests, just for pass holders' }}</Perk>
    </Column>
    <Row width={628} justify="between">
      <Option skin="boardLight" button="BtnBuy1">
        {null}
      </Option>
      <Option skin="boardGreen" button="BtnBuy2">
        <Text name="Levels" style="good" size={30} width={280} height={42} align="center" fit="shrink" single />
      </Option>
    </Row>
  </Popup>
);
