/** What is advertised, and where. */
export interface Advert {
  advertId: string;
  /** A numbered space of the app, or the page shown at its launch. */
  advertSpaceId: string;
  /** 1 course, 2 package, 3 article or Watch video, 4 activity, 5 web page. */
  advertType: string;
  objType: string;
  objId: string;
  link: string;
  title: string;
  cover: string;
  advertClickNum: number;
}

export const LAUNCH_PAGE = 'launch';

export const seedAdverts = (): Advert[] => [
  {
    advertId: '1',
    advertSpaceId: LAUNCH_PAGE,
    advertType: '5',
    objType: '',
    objId: '',
    link: '/pages/fire-drill.html',
    title: '全民消防演练月',
    cover: '/media/launch.jpg',
    advertClickNum: 1280,
  },
];
