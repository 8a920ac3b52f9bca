import { entry } from '../title';

/** The posts that show what the community is for. Their texts stand under `discover.communityPost`, by prefix. */
export type SamplePost = {
  /** Names it in addresses and on the device. */
  title: string;
  prefix: `p${number}`;
  avatar: string;
  bg: string;
  likes: number;
  extra: number;
  /** Likes of the comments that it begins with. */
  comments: number[];
  /** What the list says it has. */
  listed: number;
  /** The list opens it. */
  linked: boolean;
};

export const posts: readonly [SamplePost, ...SamplePost[]] = [
  {
    title: '奖学金申请经验分享',
    prefix: 'p1',
    avatar: 'A',
    bg: '#0f766e',
    likes: 128,
    extra: 3,
    comments: [3, 7, 4],
    listed: 24,
    linked: true,
  },
  {
    title: '三个值得关注的产业合作窗口期',
    prefix: 'p2',
    avatar: 'J',
    bg: '#4338ca',
    likes: 96,
    extra: 3,
    comments: [2, 6],
    listed: 18,
    linked: false,
  },
  {
    title: '做中非贸易 8 年的一点体会',
    prefix: 'p3',
    avatar: 'M',
    bg: '#b45309',
    likes: 74,
    extra: 2,
    comments: [5, 1],
    listed: 12,
    linked: true,
  },
  {
    title: '医学进修奖学金渠道很丰富',
    prefix: 'p4',
    avatar: 'S',
    bg: '#be185d',
    likes: 62,
    extra: 2,
    comments: [3],
    listed: 9,
    linked: true,
  },
];

export const postHref = (title: string) => entry('community-post', title);
