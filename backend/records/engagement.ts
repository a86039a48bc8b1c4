interface Collected {
  userId: string;
  /** 1 course, 2 package, 3 article, 4 Watch video. */
  collectType: string;
  objId: string;
}

interface Shared {
  userId: string;
  /** 1 course, 2 package, 3 article. */
  shareType: string;
  objId: string;
  createTime: string;
}

export const seedEngagement = () => ({ collections: [] as Collected[], shares: [] as Shared[] });
