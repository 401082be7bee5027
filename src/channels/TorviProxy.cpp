/*
 * Answers a login by entering as a guest under the id from SnsGlobal.
 */
#include "channels/TorviProxy.h"

#include "net/SnsGlobal.h"

DESCRIBE(TorviProxy, YijieSdkBase) {}

void TorviProxy::OnLogin() { EnterAsGuest(SnsGlobal::instance()->GetHardID()); }
