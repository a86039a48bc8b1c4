/*
 * Builds the settings of the carrier's login page for the current window size. `oneClickPage`
 * measures the window on each call and hands the size to one of two builders, whose keys differ by
 * system. On iOS the vertical offsets grow with the window's height, while Android derives only a
 * few values from the window. The result is plain data, so a page built before the window changes
 * its size keeps the old measures.
 */
import { Dimensions } from 'react-native';
import { device } from './device';

/** The look of the carrier's login page: its SDK's settings, and our own views on it. */
export interface OneClickPage {
  config: Record<string, unknown>;
  views: { customViewName: string; customViewPoint: number[] }[];
}

const AGREEMENT = '《Quorilex教育用户注册协议》';

/** `agreementUrl` is the page that the carrier's page links to. */
export function oneClickPage(agreementUrl: string): OneClickPage {
  const { width, height } = Dimensions.get('window');
  return device.os === 'ios'
    ? iosPage(agreementUrl, width, height)
    : androidPage(agreementUrl, width, height);
}

/**
 * The dialog is 44 higher than the window, and the same sum is a divisor in `privacyCloseTheme`. A
 * window of 400 by 756 gives 300 / 400 * 10 = 7.5 and 400 / 800 * 60 = 30, so both numbers shrink
 * as the window grows.
 */
const androidPage = (agreementUrl: string, width: number, height: number): OneClickPage => ({
  config: {
    privacyNeedClose: true,
    logoW: 24,
    logoH: 24,
    logoY: 33,
    privacyCloseTheme: [(300 / width) * 10, (400 / (height + 44)) * 60, 0, 0],
    privacyDialogTheme: [width, height + 44, 0, 0, false],
    sloganY: 104,
    numberY: 95,
    numberSize: 20,
    numberColor: -16777216,
    loginBtnOffsetY: 124,
    loginBtnHeight: 13,
    loginBtnWidth: 93,
    loginBtnText: '本机号码一键登录',
    privacyNeedStartAnim: true,
    privacyNeedCloseAnim: true,
    navColor: 4278190080,
    privacyColor: [-6710887, -11887878],
    privacyCheckEnable: false,
    privacyCheckboxHidden: false,
    privacyNameAndUrlBeanList: [{ name: AGREEMENT, url: agreementUrl, beforeName: '和' }],
    privacyText: ['登录即同意', '并使用本机号码登录'],
    privacyTextSize: 12,
    privacyX: 50,
    privacyY: -10,
    privacyW: width,
    privacyH: 100,
  },
  views: [{ customViewName: 'desName', customViewPoint: [20, 170, width - 40, 60] }],
});

function iosPage(agreementUrl: string, width: number, height: number): OneClickPage {
  // Lengths are written for a height of 667 and stretched to the real one. The parts outside the
  // call stay fixed: `scaleY(70) - 20` is 50 at a height of 667 and 120 at 1334. Sizes such as the
  // button's height of 46 aren't scaled either.
  const scaleY = (length: number) => (height / 667) * length;
  return {
    config: {
      navHidden: true,
      logoImage: 'app_logo',
      logoHidden: false,
      logoConstraints: [0, scaleY(-160), 72, 72],
      numberConstraints: [0, scaleY(-10), 200, 20],
      sloganConstraints: [0, scaleY(10), 200, 14],
      logBtnConstraints: [0, scaleY(70) - 20, width - 40, 46],
      loginBtnText: '本机号码一键登录',
      loginBtnTextSize: 17,
      loginBtnTextColor: -1,
      privacyConstraints: [0, scaleY(150) - 65, 260, 40],
      checkViewConstraints: [-138, scaleY(143) - 70, 10, 10],
      loadingConstraints: [0, 0, 20, 20],
      privacyCheckEnable: false,
      privacyCheckboxHidden: false,
      privacyCheckedImage: 'checkBox_selected1',
      privacyUncheckedImage: 'checkBox_unSelected1',
      loginBtnNormalImage: 'login_bg1',
      loginBtnDisabledImage: 'login_bg1',
      loginBtnSelectedImage: 'login_bg1',
      loginBtnImage: 'login_bg',
      showWindow: true,
      windowBackgroundAlpha: 0.3,
      windowConstraints: [0, 0, width, height],
      windowCloseBtnImgs: ['back_gary', 'back_gary'],
      windowCloseBtnConstraints: [-165, scaleY(-295), 20, 20],
      privacyWebNavColor: -1,
      privacyWebNavTitle: '  ',
      privacyWebNavReturnImage: 'back_gary',
      privacyOne: [AGREEMENT, agreementUrl],
      privacyText: ['登录即同意', '和', '、', '并使用本机号码登录'],
      privacyTextGravityMode: 'left',
      privacyBookSymbolEnable: false,
    },
    views: [{ customViewName: 'desName', customViewPoint: [0, scaleY(210), width, 50] }],
  };
}
