/*
 * Lays out the popup for inviting friends and the row that its list repeats. The names given here
 * are the keys that InviteFriendView.ts looks up in its viewNode, so a name has to change in both
 * places.
 */
import { Bar, Button, Cell, Column, Component, Line, List, Loader, Popup, Spine, Stack, TimeLeft } from '#uic';
import { Taken } from '../../ui/quest/parts';

/**
 * The claim button, the invite button and the Got mark lie in one stack, on the same spot; SetData
 * of the class InviteTaskCell decides which of them is visible.
 */
export const InviteTaskCell = () => (
  <Component width={648} height={132} skin="row" layout="row" padding={[0, 16, 4, 22]} gap={16}>
    <Column grow align="start" gap={8}>
      <Line name="Title" style="heading" size={28} width={310} align="left" />
      <Bar name="Progress" width={300} />
    </Column>
    <Cell name="Cell" width={104} height={104} />
    <Stack width={160} height={84}>
      <Button name="BtnPrize" kind="green" width={160}>
        {{ sc: '领 取', en: 'Claim' }}
      </Button>
      <Button name="BtnInvite" kind="blue" width={160}>
        {{ sc: '邀 请', en: 'Invite' }}
      </Button>
      <Taken name="Got" />
    </Stack>
  </Component>
);

/**
 * The list is the part that grows, so a change of the popup's height goes to the list, while the
 * banner and the button keep their sizes.
 */
export const InviteFriendView = () => (
  <Popup title={{ sc: '邀请好友', en: 'Invite Friends' }} width={720} height={1130} gap={16}>
    <Stack width={648} height={290}>
      <Loader src="loader/icon/activity_combat/InviteBanner" width={648} height={290} fill="stretch" />
      <Spine name="SpineShow" x={324} y={160} scale={0.75} />
      <TimeLeft x={16} y={16} width={250} />
    </Stack>
    <List name="List" item={InviteTaskCell} gap={10} select="none" grow virtual />
    <Button name="BtnInvite" width={340} height={96}>
      {{ sc: '前往邀请', en: 'Invite a friend' }}
    </Button>
  </Popup>
);
