#include "channels/TorviProxy.h"

DESCRIBE(TorviProxy, YijieSdkBase) {}

TorviProxy* TorviProxy::Instance() { NOT_BUILT(); }

void TorviProxy::LoginResult(const std::string& /*text*/) { NOT_BUILT(); }
