/*
 * Keeps one row object for each of the six spells and answers lookups by object id. Init makes the
 * rows and files them in mDict; ParseServerConf then copies the table into those same objects, so
 * Init has to come first. The level lists and the list of offered spells are built on demand and
 * emptied by Init alone, so ask for them after the parse.
 */
#include "config/units/MagicConfManager.h"

#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/QuvIDAttribute.h"
#include "config/core/TableFile.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicExtraConf.h"

namespace Conf {

DESCRIBE(MagicConfManager, Conf::AConf) {
  FIELDS(lightingMagic, healMagic, rageMagic, jumpMagic, frozeMagic, earthquakeMagic,
         cnf_client_magic_extras);
  // The mark's id is the key under which Init files the field's row in mDict.
  MARK(lightingMagic, QuvIDAttribute{TMID_MagicLighting});
  MARK(healMagic, QuvIDAttribute{TMID_MagicHeal});
  MARK(rageMagic, QuvIDAttribute{TMID_MagicRage});
  MARK(jumpMagic, QuvIDAttribute{TMID_MagicJump});
  MARK(frozeMagic, QuvIDAttribute{TMID_MagicFroze});
  MARK(earthquakeMagic, QuvIDAttribute{TMID_MagicEarthquake});
}

void MagicConfManager::Init() {
  BaseConf::Init();
  mDict.clear();
  MakeMarkedRows<MagicBaseConf, QuvIDAttribute>(
      [this](const QuvIDAttribute& mark, const std::shared_ptr<MagicBaseConf>& spell) {
        mDict[mark.Uid] = spell;
      });
  cnf_client_magic_extras.clear();
  mUsedCnfs.clear();
  mDictUpgrade.clear();
}

// A row whose id cannot be read, or belongs to no marked field, is skipped; the table cannot add
// spells.
void MagicConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  for (const TableRow& row : RowsOf(tables, "cnf_client_magics")) {
    QELObjectID id = ID_None;
    if (!ReadKey(row, "id", id)) continue;
    if (const std::shared_ptr<MagicBaseConf> spell = GetData(id))
      CopyCombatDataToObject(row, spell, typeOf<MagicUpgradeConf>());
  }
  MergeRowsIfThere<MagicExtraUpConf>(tables, "cnf_client_magic_extras", cnf_client_magic_extras,
                                     {"mid"});
}

std::shared_ptr<MagicBaseConf> MagicConfManager::GetData(QELObjectID objectID) {
  return mDict.get(objectID);
}

const LevelsFrom1<MagicUpgradeConf>& MagicConfManager::UpgradeList(QELObjectID objectID) {
  if (const auto* known = mDictUpgrade.find(objectID)) return *known;
  const std::shared_ptr<MagicBaseConf> spell = GetData(objectID);
  // This makes the entry even when there is no spell, so an unknown id gets an empty list that the
  // next lookup finds.
  auto& levels = mDictUpgrade[objectID];
  if (spell) levels = LevelsOf<LevelsFrom1<MagicUpgradeConf>>(spell);
  return levels;
}

std::shared_ptr<MagicUpgradeConf> MagicConfManager::GetUpgradeData(QELObjectID objectID,
                                                                   int level) {
  return UpgradeList(objectID).find(level);
}

// The town's limit counts only when it is at least 1 and below the levels there are: with 5
// levels, a limit of 3 gives 3, while 0 or 8 gives 5.
int MagicConfManager::GetMaxLevel(QELObjectID objectID) {
  const int levels = UpgradeList(objectID).highest();
  const int allowed = TownLimitedConfManager::Instance()->GetBuildingMaxUpgradeLevel(objectID);
  return allowed >= 1 && allowed < levels ? allowed : levels;
}

const Rows<MagicBaseConf>& MagicConfManager::ExistMagicConfs() {
  if (mUsedCnfs.empty()) {
    for (const auto& [id, spell] : mDict) {
      // enable starts at -1, so a spell whose row never set it is not offered.
      if (spell->enable > 0) mUsedCnfs.push_back(spell);
    }
    std::ranges::stable_sort(
        mUsedCnfs, [](const auto& a, const auto& b) { return MagicComparer(*a, *b) < 0; });
  }
  return mUsedCnfs;
}

std::shared_ptr<MagicExtraConf> MagicConfManager::GetExtraConf(int mid) {
  return Find<&MagicExtraConf::mid>(cnf_client_magic_extras, mid);
}

// Negative when a comes first: alchemy levels 2 and 5 give -3, and equal levels fall back to the
// object id.
int MagicConfManager::MagicComparer(const MagicBaseConf& a, const MagicBaseConf& b) {
  return a.alchemyLevel != b.alchemyLevel ? a.alchemyLevel - b.alchemyLevel : a.id - b.id;
}

}  // namespace Conf
