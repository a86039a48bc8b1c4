import { merge } from '../core/merge';
import { seedAccounts } from './accounts';
import { seedActivities } from './activities';
import { seedAdverts } from './adverts';
import { seedCategories } from './categories';
import { seedComments } from './comments';
import { seedCourseQuizzes } from './courseQuizzes';
import { seedCourses } from './courses';
import { seedEngagement } from './engagement';
import { seedInformation } from './information';
import { seedLedger } from './ledger';
import { seedMedals } from './medals';
import { seedOrders } from './orders';
import { seedOwnership } from './ownership';
import { seedMessages } from './messages';
import { seedPackages } from './packages';
import { seedPlatform } from './platform';
import { seedPublications } from './publications';
import { seedQuestions } from './questions';
import { seedSales } from './sales';
import { seedRedeemCodes } from './redeemCodes';
import { seedSubsidies } from './subsidies';
import { seedTasks } from './tasks';
import { seedTopUps } from './topUps';
import { seedViewings } from './viewings';
import { seedWriting } from './writing';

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
  const shop = seedOrders(base.packages, now);
  const money = seedLedger(shop.orders, base.packages, now);
  const discussion = seedComments(base.information, now);
  return merge(
    base,
    shop,
    money,
    seedOwnership(shop.orders, now),
    seedAdverts(base.activities),
    seedCategories(),
    discussion,
    seedMessages(discussion.comments, base.information, money.ledger, now),
    seedCourseQuizzes(),
    seedViewings(now),
    seedEngagement(base.information, now),
    seedMedals(base.users),
    seedPlatform(),
    seedRedeemCodes(),
    seedPublications(base.packages, now),
    seedQuestions(now),
    seedWriting(now),
    seedSales(now),
    seedSubsidies(base.users, now),
    seedTasks(),
    seedTopUps(),
  );
}

/** Everything the backend knows. Amounts of money are whole hundredths. */
export type Records = ReturnType<typeof seed>;
