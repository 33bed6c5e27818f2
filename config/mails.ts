import { text } from './text';

/** What the server writes to players: ids of texts, which the client shows in the player's language. */
export const MAILS = {
  welcome: {
    subject: text('mail_welcome', '欢迎来到花园！', 'Welcome to the garden!'),
    content: text(
      'mail_welcome_text',
      '植物们已经等你很久了，僵尸也是。这点小心意请收下。悄悄告诉你：在设置里输入兑换码 SUNFLOWER，还有一份礼物。',
      'The plants have been waiting for you. So have the zombies. Here is a little something to start with. Psst: the gift code SUNFLOWER brings more. You can enter it in the settings.',
    ),
  },
  gift: {
    subject: text('mail_gift', '兑换码礼物', 'Your gift'),
    content: text('mail_gift_text', '兑换成功，请收下你的礼物！', 'The code was right. Enjoy!'),
  },
  test: {
    subject: text('mail_test', '测试邮件', 'Test mail'),
    content: text(
      'mail_test_text',
      '邮差只是想看看你的邮箱好不好用。',
      'The postman only wanted to try your letterbox.',
    ),
  },
};
