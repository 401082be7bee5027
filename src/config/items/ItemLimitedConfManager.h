// The limited goods, which the player's data take over as soon as they are loaded.
#pragma once

#include "config/core/BaseConf.h"

namespace Conf {

struct QELItemConf;

class ItemLimitedConfManager : public BaseConf<ItemLimitedConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_itemlimiteds";

  void LoadAssets(Component* runner, const Action& onDone) override;
  void ParseServerConf(const std::string& bts) override;
  void OnLoadAssetsComplete() override;

  void InitPlayerData();  // also for a login that finds the tables loaded
  const std::shared_ptr<Rows<QELItemConf>>& Items() const { return cnf_items; }

 private:
  // The same list as PlayerManager::items; empty while the server has no such table.
  std::shared_ptr<Rows<QELItemConf>> cnf_items = std::make_shared<Rows<QELItemConf>>();
  DESCRIBED(ItemLimitedConfManager)
};

}  // namespace Conf
