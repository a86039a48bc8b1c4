/**
 * Contact details and canned answers for the help robot. The order of the entries matters: a
 * question with both 课程 and 充值 gets the course answer, which stands earlier. HOTLINE must be
 * declared before FAQ, whose first answer is built from it on load.
 */
export const HOTLINE = '400-000-0110';
export const SERVICE_MAIL = 'service@quorilex.example';

/** The robot answers with the first entry of which a keyword is in the question. */
export const FAQ = [
  {
    issue: '如何注销账号？',
    keywords: ['注销', '销户'],
    answer: `请先结清余额并解除第三方绑定，再拨打客服热线 ${HOTLINE}。核实身份后，我们会在十五个工作日内完成注销。`,
  },
  {
    issue: '购买的课程在哪里观看？',
    keywords: ['课程', '套餐', '观看'],
    answer: '打开“个人中心”的“我的课程”，购买、兑换和获赠的内容都在那里。',
  },
  {
    issue: 'Quoricoin 怎么充值？',
    keywords: ['充值', 'quoricoin', '余额'],
    answer: '在“我的钱包”中选择充值即可。购买时余额不足，也可以在付款时直接补足。',
  },
  {
    issue: '忘记密码怎么办？',
    keywords: ['密码'],
    answer: '登录密码可以在登录页通过短信验证码找回；支付密码请到“设置”的“支付密码”中重新设置。',
  },
  {
    issue: '提现多久可以到账？',
    keywords: ['提现', '到账'],
    answer: '提现申请通过审核后会转入您的银行卡，进度可以在“消息中心”的“动账”中查看。',
  },
  {
    issue: '为什么要实名认证？',
    keywords: ['实名', '认证'],
    answer: '根据相关法律规定，互联网用户需进行实名认证。认证成功后，您还可获赠一节免费安全课程。',
  },
];
