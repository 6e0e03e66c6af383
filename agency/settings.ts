/** The port of the gateways; the mobile and payment websites listen on the next one. */
export const agencyPort = Number(process.env.AGENCY_PORT ?? 8090);

/** Every list and source of suggestions of the destination data service has an id. */
const destinationSchemes = {
  schemeFlightDomestic: 'de204464f69060f8348aaa23ad9c8bab',
  schemeFlightDomesticEn: 'eb75489262cb4468296361536929c0b4',
  schemeFlightIntl: 'b9a800bf7170f39353cac8f5b251f1cb',
  schemeFlightIntlEn: 'fa62914bb04bf164b018fd8572e00114',
  schemeHotelDomestic: 'c864ae0a352cd047afca8ce5865a0acf',
  schemeHotelIntl: 'f1c2dd04eb38593d262d9298bfc66ffc',
  schemeTrainStations: 'b5f90391dbe6ba9f13d15595b652e242',
  schemeTrainIntl: '2fdfd333026de696f956bb5edcd045c3',
  schemeFlightSuggest: '5fc4c6564a5679d80e52a886a16890e6',
  schemeHotelSuggest: 'dab25e786a502bd9698aced825a4572c',
};

/** What the app has to know to talk to this local agency. The keys open nothing else. */
export function demoSettings(port = agencyPort) {
  // The base has no closing slash, so each address below brings its own separator. Some values end
  // in a slash and others do not, and the code that reads them relies on the difference: the
  // adviser page appends its path straight to domain, while a face path has to bring its own slash
  // for faceUrl.
  const gateways = `http://127.0.0.1:${port}`;
  // The sum needs port to be a number: 8090 gives 8091, while a string slipped past the type check
  // would give 80901.
  const site = `http://127.0.0.1:${port + 1}`;
  // A call builds a new object, with an agencyHosts list of its own, but destinationSchemes is one
  // object that the results share, so a change to it in one shows in the others. The default port
  // is read from the environment once, when the module loads. Callers without an argument
  // therefore stay on that port, even if a server is started on another one.
  return {
    restUrl: `${gateways}/rest`,
    restAppKey: '100056',
    restSecret: '0123456789abcdef0123456789abcdef',
    serviceUrl: `${gateways}/servings/`,
    serviceAppId: '100009',
    bodyKey: '0123456789abcdef',
    placeServiceUrl: `${gateways}/servings/`,
    destinationUrl: gateways,
    destinationSchemes,
    flightUrl: `${gateways}/`,
    hotelUrl: `${gateways}/HotelService.MainService`,
    transcodingUrl: `${gateways}/Profile/Video/ConvertVodFile`,
    trackingUrl: `${gateways}/api/track`,
    versionUrl: gateways,
    areaUrl: gateways,
    domain: `${site}/`,
    faceUrl: `${gateways}/faces`,
    posterUrl: `${gateways}/posters/`,
    userPictureUrl: gateways,
    airlineLogoUrl: `${gateways}/airlines`,
    payUrl: site,
    wechatPayUrl: `${site}/cgi-bin/mmpayweb-bin/checkmweb`,
    alipayUrl: `${site}/alipay/cashier`,
    imUrl: gateways,
    xserverUrl: gateways,
    imResUrl: `${gateways}/resources`,
    messagingAppKey: '100008',
    messagingSecret: 'fedcba9876543210',
    messagingSource: 'AdviserApp',
    filmSiteUrl: site,
    bookingUrl: site,
    bizUrl: `${site}/biz`,
    filmServiceUrl: `${gateways}/films`,
    noCoverPictureUrl: `${gateways}/resources/film.jpg`,
    voterAddress: '127.0.0.1',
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
    feedbackGroup: '100000001',
    servicePhone: '400-000-0000',
    serviceMail: 'service@agency.example',
  };
}
