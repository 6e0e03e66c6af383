/** The port of the gateways; the mobile and payment websites listen on the next one. */
export const agencyPort = Number(process.env.AGENCY_PORT ?? 8090);

/** What the app has to know to talk to this local agency. The keys open nothing else. */
export function demoSettings(port = agencyPort) {
  const gateways = `http://127.0.0.1:${port}`;
  const site = `http://127.0.0.1:${port + 1}`;
  return {
    restUrl: `${gateways}/rest`,
    restAppKey: '100056',
    restSecret: '0123456789abcdef0123456789abcdef',
    serviceUrl: `${gateways}/servings/`,
    serviceAppId: '100009',
    bodyKey: '0123456789abcdef',
    flightUrl: `${gateways}/`,
    hotelUrl: `${gateways}/HotelService.MainService`,
    transcodingUrl: `${gateways}/Profile/Video/ConvertVodFile`,
    trackingUrl: `${gateways}/api/track`,
    versionUrl: gateways,
    areaUrl: gateways,
    domain: `${site}/`,
    faceUrl: `${gateways}/faces`,
    posterUrl: `${gateways}/posters/`,
    payUrl: site,
    wechatPayUrl: `${site}/cgi-bin/mmpayweb-bin/checkmweb`,
    alipayUrl: `${site}/alipay/cashier`,
    imUrl: gateways,
    xserverUrl: gateways,
    imResUrl: `${gateways}/resources`,
    messagingAppKey: '100008',
    messagingSecret: 'fedcba9876543210',
    messagingSource: 'AdviserApp',
    tourUrl: `${site}/tour`,
    tripsUrl: site,
    articleUrl: site,
    articlePictureUrl: `${gateways}/articles`,
    planUrl: site,
    planPictureUrl: `${gateways}/plans`,
    logoPictureUrl: `${gateways}/images/logo.gif`,
    sharePictureUrl: `${gateways}/resources/share.png`,
    agencyHosts: [] as string[],
    operator: '示范旅行社有限公司',
    servicePhone: '400-000-0000',
    serviceMail: 'service@agency.example',
  };
}
