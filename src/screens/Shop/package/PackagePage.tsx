/*
 * Gives package pages a common frame and a common header. The frame reads the details answer and
 * picks the title bar, the content, an error panel or the loading sign from it, while the page
 * supplies the content as a function of the loaded details. The header draws the cover, title and
 * author from those same details and leaves room below for the page's own controls.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { CartButton } from '@/components/CartButton';
import { Cover } from '@/components/Cover';
import { Empty } from '@/components/Empty';
import { Loading } from '@/components/Loading';
import { NavBar } from '@/components/NavBar';
import { getSpcCont } from '@/services/cart';
import { Failure } from '@/shell/Failure';
import { Text } from '@/shell/Text';
import { isLoading, useAnswer } from '@/shell/useAnswer';
import type { LoadedPackage, PackageDetails } from './usePackage';

/**
 * Being a component of its own, it requests the count only when it's mounted, so pages without a
 * cart don't ask for it.
 */
function Cart() {
  const { value: count } = useAnswer(getSpcCont, {
    reloadOn: ['Count', 'NewsRefresh'],
    keepOnError: true,
  });
  return <CartButton onDark count={count} />;
}

interface PageProps {
  loaded: LoadedPackage;
  /**
   * Takes effect only once the details are loaded, as the bar shown before then has no right
   * element.
   */
  hasCart: boolean;
  /**
   * A function rather than ready elements, so the content is built only when there are details to
   * give it.
   */
  children: (details: PackageDetails) => ReactNode;
}

/** The title bar and the loading, refused and failed states of every package page. */
export function PackagePage({ loaded: { details, reload }, hasCart, children }: PageProps) {
  const { value, refused, failed } = details;

  // The blocks are tested one by one, not as alternatives: details that are still held stay
  // visible next to a refusal or failure from a later load. Refused and failed are compared with
  // undefined, so even a blank message brings up its panel. Retrying calls the package's own
  // reload.
  return (
    <View style={styles.page}>
      {value ? (
        <NavBar
          whiteBack
          color={colors.title}
          leftIcon={images.base.white_back}
          rightElement={hasCart && <Cart />}
        />
      ) : (
        <NavBar />
      )}
      {value && children(value)}
      {refused !== undefined && <Empty message={refused} />}
      {failed !== undefined && <Failure text={failed} retry={reload} />}
      <View style={[layout.cover, styles.loading]}>
        <Loading visible={isLoading(details)} />
      </View>
    </View>
  );
}

interface HeaderProps {
  details: PackageDetails;
  /** The line under the author. */
  counts: string;
  /**
   * Placed under the summary, inside the same dark block.
   */
  children?: ReactNode;
}

/**
 * isHandpick goes through Number, so '0' and a missing value both leave out the [精选] mark.
 */
export const PackageHeader = ({ details, counts, children }: HeaderProps) => (
  <View style={styles.header}>
    <View style={styles.summary}>
      <Cover url={details.cover} style={styles.cover} />
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {Number(details.isHandpick) ? '[精选]' : ''}
          {details.comboName}
        </Text>
        <View style={styles.author}>
          <Avatar url={details.offerPicUrl} size={22} />
          <Text numberOfLines={1} style={styles.authorName}>
            {details.offerUserName}
          </Text>
        </View>
        <Text style={styles.counts}>{counts}</Text>
      </View>
    </View>
    {children}
  </View>
);

/**
 * The loading layer starts 44 below the status bar, leaving the title bar uncovered, and box-none
 * lets touches pass through the layer itself to the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  loading: { top: Theme.statusBarHeight + 44, pointerEvents: 'box-none' },
  header: {
    gap: 16,
    paddingTop: 8,
    paddingHorizontal: px2dp(15),
    paddingBottom: 16,
    backgroundColor: colors.title,
  },
  summary: { flexDirection: 'row', gap: 12 },
  cover: { width: px2dp(134), height: px2dp(84) },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { ...Theme.Semibold, fontSize: 16, lineHeight: 22, color: colors.white },
  author: { ...layout.row, gap: 6 },
  authorName: { flex: 1, fontSize: 13, color: colors.disabled },
  counts: { fontSize: 12, color: colors.secondary },
});
