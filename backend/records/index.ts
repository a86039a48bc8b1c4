import { merge } from '../core/merge';
import { seedAccounts } from './accounts';
import { seedActivities } from './activities';
import { seedAdverts } from './adverts';
import { seedCategories } from './categories';
import { seedComments } from './comments';
import { seedCourses } from './courses';
import { seedEngagement } from './engagement';
import { seedInformation } from './information';
import { seedMedals } from './medals';
import { seedPackages } from './packages';
import { seedPlatform } from './platform';
import { seedQuestions } from './questions';
import { seedSubsidies } from './subsidies';
import { seedTasks } from './tasks';

/** Fresh records. Each area's seed returns the tables that it owns. */
export function seed(now: number) {
  // The areas that other seeds refer to.
  const base = merge(
    seedAccounts(),
    seedActivities(),
    seedCourses(now),
    seedInformation(now),
    seedPackages(now),
  );
  return merge(
    base,
    seedAdverts(base.activities),
    seedCategories(),
    seedComments(base.information, now),
    seedEngagement(),
    seedMedals(base.users),
    seedPlatform(),
    seedQuestions(),
    seedSubsidies(base.users),
    seedTasks(),
  );
}

/** Everything the backend knows. Amounts of money are whole hundredths. */
export type Records = ReturnType<typeof seed>;
