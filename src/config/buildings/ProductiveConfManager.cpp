/*
 * Finds how long a speed-up lasts and what it costs at a building level. Init builds one row for
 * each marked field and indexes it by kind in mDict; ParseServerConf then fills those rows from
 * the table. The getters read the same dictionary, so Init must run before parsing.
 */
#include "config/buildings/ProductiveConfManager.h"

#include "config/core/TableFile.h"
#include "core/json/ServerNameAttribute.h"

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

void ProductiveConfManager::Init() {
  BaseConf::Init();
  InitDict();
}

// Adds to existing rows and makes no new kinds. A row is skipped if its type is empty, unreadable
// or a kind without a marked field, such as Octuple.
void ProductiveConfManager::ParseServerConf(const std::string& bts) {
  for (const TableRow& row : DecodeRows(bts)) {
    ProType type = ProType::None;
    if (row.word("type").empty() || !ReadKey(row, "type", type)) continue;
    if (const std::shared_ptr<AccelerateConf> kind = mDict.get(type))
      CopyCombatDataToObject(row, kind, typeOf<CostConf>());
  }
}

std::shared_ptr<AccelerateConf> ProductiveConfManager::GetAccCfg(ProType type) {
  CheckLazyLoad();
  return mDict.get(type);
}

std::shared_ptr<CostConf> ProductiveConfManager::GetAccCostConfig(ProType type, int buildingLevel) {
  const std::shared_ptr<AccelerateConf> kind = GetAccCfg(type);
  if (!kind) return nullptr;
  // The first match wins, so a row for level 0 must come last. With rows for 5 and then 0, level 5
  // gets its own cost and level 6 the general one; in reverse order both get the general one.
  for (const std::shared_ptr<CostConf>& cost : kind->costs) {
    if (cost->buildingLv == 0 || cost->buildingLv == buildingLevel) return cost;
  }
  return nullptr;
}

void ProductiveConfManager::InitDict() {
  mDict.clear();
  MakeMarkedRows<AccelerateConf, ProductiveIdAttribute>(
      [this](const ProductiveIdAttribute& mark, const std::shared_ptr<AccelerateConf>& row) {
        // Without this the row would keep the default type, Normal.
        row->type = mark.AccId;
        mDict[mark.AccId] = row;
      });
}

}  // namespace Conf
