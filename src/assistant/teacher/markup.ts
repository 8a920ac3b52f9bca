/** What the page says before anybody has spoken. */

export const greeting = `你好呀！我是岚溪老师 😊

今天想练点什么？我们可以：
· 聊聊天，练习口语
· 我给你句子，你来读
· 你说一句话，我帮你拆解

随便说点什么吧！`;

/** A prompt says something for the learner or begins an exercise; its meaning stands in the reader's language. */
export const prompts = [
  { icon: '🔁', name: '翻译挑战', meaning: 'translate', 'data-exercise': 'korvTrans' },
  { icon: '🖼️', name: '看图说话', meaning: 'picture', 'data-exercise': 'korvPic' },
  { icon: '👋', name: '你好', meaning: 'hello', 'data-say': '你好！' },
  { icon: '🎯', name: '测水平', meaning: 'level', 'data-say': '帮我测一下我的中文水平' },
  { icon: '😄', name: '讲笑话', meaning: 'joke', 'data-say': '讲个笑话' },
  { icon: '💬', name: '练对话', meaning: 'dialogue', 'data-say': '我们练习对话吧' },
  { icon: '✏️', name: '给个句子', meaning: 'sentence', 'data-say': '给我一个句子练习' },
  { icon: '😴', name: '想休息', meaning: 'rest', 'data-say': '我累了，想休息一下' },
] as const;

/** How the exercises with a button of their own are asked for. */
export const requests = {
  translation: '老师，我们做翻译挑战：你给我一句英语或法语的短句，我用中文说出来。',
  picture: '老师，我发了一张图片，请你让我说说图片里有什么。',
};

export const voiceButtons = [
  { id: 'korvDictBtn', face: '🎤', title: '语音输入：说的话变成文字' },
  { id: 'korvVoiceMsgBtn', face: '🎙️', title: '语音消息：录一段发给老师' },
  { id: 'korvCallBtn', face: '📞', title: '语音通话：连续对话' },
];
