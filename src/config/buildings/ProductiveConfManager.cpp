#include "config/buildings/ProductiveConfManager.h"

#include "core/ServerNameAttribute.h"

namespace Conf {

DESCRIBE(CostConf) {
  FIELDS(buildingLv, factor, res, num);
  MARK(buildingLv, ServerNameAttribute{"building_lv"});
}

DESCRIBE(AccelerateConf) { FIELDS(type, time, costs); }

DESCRIBE(ProductiveConfManager, Conf::AConf) {
  FIELDS(mDuplationCnfs, mQuataryCnfs);
  MARK(mDuplationCnfs, ProductiveIdAttribute{ProType::Duplation});
  MARK(mQuataryCnfs, ProductiveIdAttribute{ProType::Quatary});
}

void ProductiveConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void ProductiveConfManager::Init() { NOT_BUILT(); }

void ProductiveConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<AccelerateConf> ProductiveConfManager::GetAccCfg(ProType /*type*/) { NOT_BUILT(); }

std::shared_ptr<CostConf> ProductiveConfManager::GetAccCostConfig(ProType /*type*/,
                                                                  int /*buildingLevel*/) {
  NOT_BUILT();
}

void ProductiveConfManager::InitDict() { NOT_BUILT(); }

}  // namespace Conf
