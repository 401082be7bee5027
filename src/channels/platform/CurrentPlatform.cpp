#include "channels/platform/CurrentPlatform.h"

#include "channels/aggregation/YijieAdapter.h"
#include "channels/platform/ZVSdkAdapter.h"

void QuvSP::reportNewRole() {
  if (auto channel = currentPlatform<YijieAdapter>()) channel->QuvCreateRole();
  if (auto sdk = currentPlatform<ZVSdkAdapter>()) sdk->QuvCreateRole();
}
