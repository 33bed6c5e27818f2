/*
 * Supplies two fixed bilingual texts as plain response objects: a welcome notice, and the user
 * agreement together with its privacy text. Only the notice depends on the request, taking its
 * times from the world's clock.
 */
import type { SideRequest } from './Side';

/**
 * 31,536,000 in seconds; leap days are not counted.
 */
const YEAR = 365 * 86400;

/**
 * The end is counted from the current time, so it moves ahead with every request and the notice
 * never runs out.
 */
export function notices({ world }: SideRequest): object {
  return {
    ret: 0,
    data: [
      {
        title: '欢迎 · Welcome',
        content:
          '花园的夜晚就要来了，僵尸也是。合并植物、守住大门，祝你玩得开心！\n\n' +
          'Night falls on the garden, and the zombies with it. Merge your plants, hold the gate, and have fun!',
        beg_time: world.openTime,
        end_time: world.now + YEAR,
        add_time: world.openTime,
      },
    ],
  };
}

const AGREEMENT = [
  '本游戏运行在你自己的电脑上。你可以自由游玩，也可以随时停止。请不要用它伤害他人。',
  '游戏按现状提供：我们尽力让它好玩、可靠，但无法保证永远不会出错。',
  'The game runs on your own machine. Play as you like and stop whenever you like. Please harm nobody with it.',
  'It comes as it is: we do our best to make it fun and sound, but cannot promise that it never fails.',
].join('\n\n');

const PRIVACY = [
  '你的账号名、角色和设置只保存在运行服务器的这台电脑上，不会发送给任何人。',
  '删除服务器的数据文件夹，就会删除关于你的一切。',
  'Your account name, roles and settings are kept only on the machine that runs the server. Nothing is sent to anyone.',
  "Delete the server's data folder, and everything about you is gone.",
].join('\n\n');

export function agreement(): object {
  return { data: [{ user_agree_content: AGREEMENT, content: PRIVACY }] };
}
