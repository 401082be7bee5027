// A VIP level and its privileges.
#pragma once

#include "engine/object/Component.h"

class Label;

namespace Conf {
struct VipConf;
}  // namespace Conf

class PrivilegeCard : public Component {
 public:
  Ref<Label> txtVipTitle, txtPrevilege;

  void SetVipConfig(const std::shared_ptr<Conf::VipConf>& row);
  const std::shared_ptr<Conf::VipConf>& Config() const { return vCfg; }

 private:
  // The row last given to SetVipConfig, which may be null; Config returns a reference to it, so
  // that changes with the next call.
  std::shared_ptr<Conf::VipConf> vCfg;
  DESCRIBED(PrivilegeCard)
};
