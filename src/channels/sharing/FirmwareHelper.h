// What feedback reports say about the device.
#pragma once

#include "core/patterns/Singleton.h"

class FirmwareHelper : public Gof::Singleton<FirmwareHelper> {
 public:
  std::string Brand() const;
  std::string Model() const;
  std::string Release() const;  // of the system
  std::string NewWorkType() const { return ProvidersName(); }
  // The kind of network; "NotPermission" when the device does not tell.
  std::string ProvidersName() const;
  DESCRIBED(FirmwareHelper)
};
