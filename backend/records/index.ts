/*
 * Builds the full set of sample tables by running each area's seed and merging the results. Seeds
 * that others read run first, and their tables are handed on as arguments. Some areas return
 * tables apart from ledger entries: the tables go into the final merge, the entries into the one
 * shared ledger.
 */
import { merge } from '../core/merge';
import { seedAccounts } from './accounts';
import { seedActivities } from './activities';
import { seedAdverts } from './adverts';
import { seedCategories } from './categories';
import { seedComments } from './comments';
import { seedCompanyOrders } from './companyOrders';
import { seedComplaints } from './complaints';
import { seedContracts } from './contracts';
import { seedCourseQuizzes } from './courseQuizzes';
import { seedCourses } from './courses';
import { seedDelisted } from './delisted';
import { seedDistribution } from './distribution';
import { seedEngagement } from './engagement';
import { seedInformation } from './information';
import { seedLedger } from './ledger';
import { seedMedals } from './medals';
import { seedMessages } from './messages';
import { seedOrders } from './orders';
import { seedOwnership } from './ownership';
import { seedPackages } from './packages';
import { seedPackageTemplates } from './packageTemplates';
import { seedPlatform } from './platform';
import { seedPublications } from './publications';
import { seedQuestions } from './questions';
import { seedRedeemCodes } from './redeemCodes';
import { seedSales } from './sales';
import { seedSignIns } from './signIns';
import { seedServiceOrders } from './stores';
import { seedSubsidies } from './subsidies';
import { seedTaskGroups } from './taskGroups';
import { seedTasks } from './tasks';
import { seedTopUps } from './topUps';
import { seedViewings } from './viewings';
import { seedWallet } from './wallet';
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
  // Needs base.packages: each sample order looks up its package for the price and electives, and a
  // comboId without a package would throw.
  const shop = seedOrders(base.packages, now);
  const wallet = seedWallet(now);
  const distribution = seedDistribution(base.users, base.packages, now);
  const enterprise = seedCompanyOrders(base.packages, now);
  // Runs after the wallet, distribution and company seeds because it takes their entries. Opening
  // balances are today's balances minus every entry passed in, so money moved by a seed whose
  // entries are left out here would not be counted in them.
  const money = seedLedger(shop.orders, base.packages, now, [
    ...wallet.entries,
    ...enterprise.entries,
    ...distribution.entries,
  ]);
  // Held in a constant because seedMessages turns these same comments into notifications.
  const discussion = seedComments(base.information, now);
  // Arguments are evaluated from top to bottom. seedMedals writes the worn medal and medal count
  // onto the objects in base.users, so seedSubsidies and seedSignIns receive users that already
  // carry them; moving it changes what they see.
  return merge(
    base,
    shop,
    money,
    wallet.tables,
    distribution.tables,
    seedContracts(),
    enterprise.tables,
    seedOwnership(shop.orders, now),
    seedAdverts(base.activities),
    seedCategories(),
    seedDelisted(now),
    seedComplaints(now),
    discussion,
    seedMessages(discussion.comments, base.information, money.ledger, now),
    seedCourseQuizzes(),
    seedViewings(now),
    seedEngagement(base.information, now),
    seedMedals(base.users),
    seedPackageTemplates(),
    seedPlatform(),
    seedRedeemCodes(),
    seedPublications(base.packages, now),
    seedQuestions(now),
    seedWriting(now),
    seedSales(now),
    seedSubsidies(base.users, now),
    seedSignIns(base.users, now),
    seedTasks(now),
    seedTaskGroups(now),
    seedTopUps(),
    seedServiceOrders(now),
  );
}

/** Everything the backend knows. Amounts of money are whole hundredths. */
export type Records = ReturnType<typeof seed>;
