/*
 * Enters as a guest under the device's hardware id, with no account read from the SDK.
 */
#include "channels/aggregation/TorviProxy.h"

#include "net/session/SnsGlobal.h"

DESCRIBE(TorviProxy, YijieSdkBase) {}

void TorviProxy::OnLogin() { EnterAsGuest(SnsGlobal::instance()->GetHardID()); }
