/**
 * Lists the commands of the testers' panel: the key to send, the name on the button and the texts
 * for the input fields. `row` gathers whatever follows the name into `params`, so a command
 * without fields gets an empty array. A row of the panel splits each param at ":", so '数量:100'
 * becomes the label 数量 and the value 100.
 */
export interface GMCommand {
  readonly key: string;
  readonly name: string;
  /** At most three, each a label, ":" and the value that it begins with. */
  readonly params: readonly string[];
}

const row = (key: string, name: string, ...params: string[]): GMCommand => ({ key, name, params });

/**
 * This row and `LANGUAGE` each stand twice in the list, and share one definition.
 */
const ALL_TASKS = row('gmsettask', '完成所有任务');
const LANGUAGE = row('langswitch', '切换语言', '类型(1中文2英文):1');

/** What the testers' panel offers, in its order. */
export const GMCmdConfig = {
  List: [
    row('GMArenaAddScore', '竞技场加积分', '积分:50'),
    row('EndBattle', '结算战斗', '输/赢:1', '场景:1', '回合:0'),
    row('additem', '添加道具', '道具ID:40000', '数量:100'),
    row('ranextstate', '开启活动', '活动id:2075'),
    row('settask', '一键大号', 'id:322'),
    row('OpenView', '打开界面', 'view:DrawCardView'),
    row('allHerounlock', '解锁全部英雄'),
    row('allHeroMax', '升级全部英雄'),
    ALL_TASKS,
    LANGUAGE,
    row('ReadBattleFile', '读取存档'),
    row('EnterBattle', '进入战斗', '场景Id:1'),
    row('BattleDebugCollider', '打印LOG'),
    row('Guide', '指引', '指引id:1'),
    row('StopGuide', '停止指引', '不管:1'),
    row('reloadconfig', '热更配置', '类型:0'),
    row('mailtest', '邮件测试', '类型(1普通2系统):1', '数量:1', '几秒后过期:300'),
    row('OpenViewByKey', '打开界面', 'ModKey:113000'),
    row('setrolelevel', '设置等级', '角色等级:50'),
    row('addchongzhi', '充值', '钻石:60'),
    row('gmmainfb', '挂机时间', '不管-1:-1', '时间:3600'),
    row('GMRALTSet', '失落神殿', '行:1', '格:1'),
    row('LoseTemple', '失落神殿重置'),
    row('mb', '储钱罐', '累计值:300'),
    ALL_TASKS,
    row('closeGm', '关闭GM'),
    LANGUAGE,
  ],
} as const;
