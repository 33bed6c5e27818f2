import type {
  PB_SCAdvertisement,
  PB_SCRoleInfoAck,
  PB_SCRoleSystemSetInfo,
  PB_SCRoleWJRewardReq,
  PB_SCRoleZhuoMianReward,
} from '#proto';

/** What the server has said of the role; a switch begins a new one. */
export class RoleResultData {
  /** The whole role with later changes merged in; absent until it has arrived. */
  RoleInfo: PB_SCRoleInfoAck | undefined;
  name = '';
  /** The address of a picture that the player brought along. */
  headChar = '';
  RoleSystemSetInfo: PB_SCRoleSystemSetInfo | undefined;
  /** By what the advert is for. */
  readonly AdInfo = new Map<number, PB_SCAdvertisement>();
  /** The questionnaire's reward. */
  WJRewardInfo: PB_SCRoleWJRewardReq | undefined;
  /** The reward for the shortcut on the home screen. */
  ZhuoMianReward: PB_SCRoleZhuoMianReward | undefined;
}
