import { expo } from '../../app.json';

export const aboutUs = `
<p>Quorilex 是一个面向家庭、学校和企业的安全教育平台。</p>
<p>我们和消防员、急救培训师、交警以及安全工程师一起，把专业知识做成几分钟就能看完的课程，帮助每个人在危险发生之前学会预防，在危险发生之时知道怎么做。</p>
<h3>您可以在这里</h3>
<ul>
<li>学习消防、急救、交通、居家和职场安全课程；</li>
<li>通过测验和任务检验学习成果；</li>
<li>发布自己的课程和文章，让更多人受益。</li>
</ul>`;

/** The privacy policy in short, item by item. */
export const privacy = {
  id: '4',
  title: 'Quorilex隐私保护政策',
  items: [
    {
      id: '41',
      title: '我们收集哪些信息',
      content: `
<p>注册时需要手机号或用户名。昵称、头像、生日和职业由您自愿填写，不填写也可以学习课程。</p>
<p>实名认证时需要姓名和证件信息，仅用于核验身份。</p>`,
    },
    {
      id: '42',
      title: '我们如何使用信息',
      content: `
<p>我们用学习记录为您保存进度、推荐课程，用订单信息处理购买、退款和提现。</p>
<p>未经您同意，我们不会把信息用于其他目的。</p>`,
    },
    {
      id: '43',
      title: '应用需要哪些权限',
      content: `
<p>更换头像和上传封面时使用相机和相册，邀请好友时使用通讯录，查找附近门店时使用位置。</p>
<p>您可以随时在手机的系统设置中关闭权限。</p>`,
    },
    {
      id: '44',
      title: '我们如何保护信息',
      content: `
<p>信息在传输时加密，密码只以无法还原的形式保存。只有工作需要的人员才能查看，并会留下记录。</p>`,
    },
    {
      id: '45',
      title: '您如何管理自己的信息',
      content: `
<p>您可以在“我的”中查看和修改资料、解除账号绑定，也可以在“设置”中申请注销账号。</p>
<p>对隐私保护有疑问时，请联系客服，我们会在十五个工作日内答复。</p>`,
    },
  ],
};

export const seedPlatform = () => ({
  /** What the platform's operator decides. */
  settings: {
    /** WeChat and Alipay are offered besides the balance. */
    hasVendorPayments: true,
    /** How much of a paid course anyone may watch, unless the course says otherwise. */
    trialSeconds: 10,
    launchAdvertSeconds: 3,
    /** The first is shown in Discover's search bar. */
    hotWords: [
      '灭火器',
      '心肺复苏',
      '燃气',
      '电动自行车',
      '溺水',
      '应急包',
      '反诈',
      '高处作业',
      '地震',
      '头盔',
    ],
    /** Whether a screen shows the floating medal button. Off where it would cover a button or an amount. */
    medalPages: {
      Find: true,
      Watch: true,
      CreationCenter: true,
      Mine: false,
      ShareMoney: true,
      MyMission: true,
      PurchaseOrder: false,
      MarketOrder: false,
      AdvertisingOrder: false,
      PromotionOrder: false,
      MyOrder: false,
      PurchasedCourses: false,
      ActivityCenter: true,
      NewBalance: true,
      Collection: true,
      MyFriends: true,
      MyNote: true,
      Signin: true,
    },
  },
  release: {
    newest: expo.version,
    /** Anything older must upgrade before it can be used. */
    oldest: '1.5.0',
    describes: '课程播放更流畅，消息提醒更及时，并修复了一些已知问题。',
    downloadUrl: '/pages/download.html',
  },
  /** Uploaded files by their key. */
  uploads: new Map<string, ArrayBuffer>(),
});
