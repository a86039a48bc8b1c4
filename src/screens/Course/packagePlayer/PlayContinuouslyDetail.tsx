/*
 * Loads the catalogue of a package and hands it to the player, together with the subject for
 * sharing. Until the catalogue is there, a pending page stands in under the package's name.
 * Leaving the screen emits PackageDetail.
 */
import { PACKAGE_SHARE_URL } from '@/base/config';
import { emit } from '@/base/events';
import { getComboCatalogNew } from '@/services/combo';
import { useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { PendingPage } from '../parts/PendingPage';
import { PackagePlayer } from './PackagePlayer';

/** Plays the courses of a package one after another. */
export default function PlayContinuouslyDetail() {
  // Despite its name, `courseId` is the package's id.
  const { courseId: id, name = '套餐课程', goodsPicUrl = '' } = useParams<'PlayContinuouslyDetail'>();
  const catalogue = useAnswer(() => getComboCatalogNew(id), { key: id });
  useOnLeave(() => emit('PackageDetail'));

  if (!catalogue.value) return <PendingPage answer={catalogue} title={name} />;
  // The id is encoded because it becomes a query value: a&b turns into a%26b instead of starting a
  // second parameter.
  const link = `${PACKAGE_SHARE_URL}?id=${encodeURIComponent(id)}`;
  return (
    <PackagePlayer
      catalogue={catalogue.value}
      subject={{ kind: 'package', id, title: name, description: '', cover: goodsPicUrl, link }}
    />
  );
}
