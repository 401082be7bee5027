// Which tables the login loads, and in which order. The list comes with the program as
// "ConfManagerFactory"; the key index stands first, because all others need it.
#pragma once

#include "engine/store/DataAsset.h"

namespace Conf {

class AConf;

struct ClsConf {
  std::string clsName;     // of the manager: "Conf.GameplayConfManager"
  std::string online_key;  // a further table for it
  int order = 0;           // not used: the list stands in its order
  bool isReleased = false;
  bool lazyLoad = false;  // parsed at the first lookup; only for managers whose lookups see to it
  DESCRIBED(ClsConf)
};

struct ConfManagerFactory : DataAsset {
  static constexpr const char* RES_NAME = "ConfManagerFactory";

  std::vector<ClsConf> clsCnfs;

  static Ref<ConfManagerFactory> Instance();
  std::vector<AConf*> Managers() const;  // the released ones
  AConf* GetInstance(const ClsConf& conf) const;
  const ClsConf* GetClassConf(const std::string& clsName) const;
  DESCRIBED(ConfManagerFactory)
};

}  // namespace Conf
