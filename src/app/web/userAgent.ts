import { globals } from '@/globals';
import { isAgencyPage } from '@/net/address';

/** How a web view introduces itself, and how the phone's native part does in views of its own. */
type SourceID = '23' | '336';

/**
 * What a website learns about the app, as compact JSON text. Who is signed in concerns only the
 * agency: other sites don't get the user code.
 */
export const webUserAgent = (SourceID: SourceID, address: string, UserCode?: string) =>
  JSON.stringify({
    SourceID,
    Platforms: [0, 1, 2, 3],
    EquipmentID: 4,
    WebsiteID: 10004,
    LableName: 'VelunorApp',
    UserCode: (isAgencyPage(address) && UserCode) || undefined,
    VersionCode: globals.nativeVersion?.version,
  });
