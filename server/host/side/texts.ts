/*
 * Answers two questions of the client with fixed texts, each held in three languages. `notices`
 * and `agreement` hand a text to the request's `say` and put the one string that comes back into
 * their answer. Neither changes any state.
 */
import { DAY } from '../../role/Role';
import type { SideRequest, Words } from './Side';

const YEAR = 365 * DAY;

export const AT_HOME: Words = {
  sc: '服务器就在你自己的电脑上运行。',
  tc: '伺服器就在你自己的電腦上執行。',
  en: 'This server runs on your own machine.',
};

export const WELCOME: Words = { sc: '欢 迎', tc: '歡 迎', en: 'Welcome' };
export const NEWS: Words = {
  sc: '花园的夜晚就要来了，僵尸也是。合成植物、守住基地，祝你玩得开心！',
  tc: '花園的夜晚就要來了，殭屍也是。合成植物、守住基地，祝你玩得開心！',
  en: 'Night falls on the garden, and the zombies with it. Merge your plants, hold the base, and have fun!',
};

export function notices({ world, say }: SideRequest): object {
  // The end is counted from the moment of the request, so it lies a year ahead at each call and
  // the notice never runs out. The start is the server's opening time.
  const [beg_time, end_time] = [world.openTime, world.now + YEAR];
  return { ret: 0, data: [{ title: say(WELCOME), content: say(NEWS), beg_time, end_time, add_time: beg_time }] };
}

export const AGREEMENT: Words = {
  sc:
    '本游戏在你自己的电脑上运行。你可以自由游玩，也可以随时停止。请友善对待其他玩家。\n\n' +
    '游戏按现状提供：我们尽力让它好玩、可靠，但无法保证永远不会出错。',
  tc:
    '本遊戲在你自己的電腦上執行。你可以自由遊玩，也可以隨時停止。請友善對待其他玩家。\n\n' +
    '遊戲按現狀提供：我們盡力讓它好玩、可靠，但無法保證永遠不會出錯。',
  en:
    'The game runs on your own machine. Play as you like and stop whenever you like. Please be kind to other players.\n\n' +
    'It comes as it is: we do our best to make it fun and sound, but cannot promise that it never fails.',
};

export const PRIVACY: Words = {
  sc:
    '你的账号名、角色和设置只保存在运行服务器的这台电脑上，不会发送给任何人。\n\n' +
    '删除服务器的存档文件夹，就会删除关于你的一切。',
  tc:
    '你的帳號名、角色和設定只儲存在執行伺服器的這台電腦上，不會發送給任何人。\n\n' +
    '刪除伺服器的存檔資料夾，就會刪除關於你的一切。',
  en:
    'Your account name, roles and settings are kept only on the machine that runs the server. Nothing is sent to anyone.\n\n' +
    "Delete the server's data folder, and everything about you is gone.",
};

export function agreement({ say }: SideRequest): object {
  // Mind the keys: `content` carries the privacy text, and the terms go under
  // `user_agree_content`.
  return { data: [{ user_agree_content: say(AGREEMENT), content: say(PRIVACY) }] };
}
