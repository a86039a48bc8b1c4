import type { Category } from '@/services/homePage';
import { type Activity, seedActivities } from './activities';
import { type Advert, seedAdverts } from './adverts';
import { seedCourseCategories, seedInformationCategories } from './categories';
import { type Comment, seedComments } from './comments';
import { type Course, seedCourses } from './courses';
import { type Information, seedInformation } from './information';
import { type Deeds, seedDeeds } from './medals';
import { type Package, seedPackages } from './packages';
import { seedPeople } from './people';
import { type QuestionSet, seedQuestions } from './questions';
import { type Claim, seedClaims } from './subsidies';
import { type Completion, seedTasks, type Task } from './tasks';
import { type OutsideAccount, type SmsCode, type User, seedOutsideAccounts, seedUsers } from './users';

/** Everything the backend knows. Amounts of money are whole hundredths. */
export interface Records {
  users: User[];
  outsideAccounts: OutsideAccount[];
  smsCodes: SmsCode[];
  adverts: Advert[];
  courseCategories: Category[];
  informationCategories: Category[];
  courses: Course[];
  packages: Package[];
  /** Articles, Watch videos and published notes. */
  information: Information[];
  activities: Activity[];
  comments: Comment[];
  complaints: Complaint[];
  /** What users have collected, and what they have shared. */
  collections: Collected[];
  shares: Shared[];
  questionSets: QuestionSet[];
  /** What earns medals. */
  deeds: Deeds;
  tasks: Task[];
  completions: Completion[];
  claims: Claim[];
  release: Release;
  /** Users, or devices without one, that have been told of teen mode. */
  toldOfTeenMode: string[];
  /** Uploaded files by their key. */
  uploads: Map<string, ArrayBuffer>;
}

/** Something that a user has reported. */
interface Complaint {
  userId: string;
  /** 1 course, 3 article, 4 comment. */
  objType: string;
  objId: string;
  reportType: string;
  reportRemarks: string;
  createTime: string;
}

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

interface Release {
  newest: string;
  /** Anything older must be replaced before it can be used. */
  oldest: string;
  describes: string;
  downloadUrl: string;
}

export const seed = (users = [...seedUsers(), ...seedPeople()]): Records => ({
  users,
  outsideAccounts: seedOutsideAccounts(),
  smsCodes: [],
  adverts: seedAdverts(),
  courseCategories: seedCourseCategories(),
  informationCategories: seedInformationCategories(),
  courses: seedCourses(),
  packages: seedPackages(),
  information: seedInformation(),
  activities: seedActivities(),
  comments: seedComments(),
  complaints: [],
  collections: [],
  shares: [],
  questionSets: seedQuestions(),
  deeds: seedDeeds(users),
  tasks: seedTasks(),
  completions: [],
  claims: seedClaims(users),
  release: {
    newest: '1.5.4',
    oldest: '1.5.0',
    describes: '课程播放更流畅，消息提醒更及时，并修复了一些已知问题。',
    downloadUrl: '/pages/download.html',
  },
  // Whoever has been here before knows.
  toldOfTeenMode: users.map(({ userId }) => userId),
  uploads: new Map(),
});
