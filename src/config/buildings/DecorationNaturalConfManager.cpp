/*
 * Reads decorations and natural objects from two tables and finds them by id. The naturals table
 * mixes two sorts of row, told apart by their type: Natural rows describe objects, while Respawn
 * rows are gathered by levelMax into groups of chances, which RespawnProbability() hands out.
 */
#include "config/buildings/DecorationNaturalConfManager.h"

#include "config/buildings/LotSize.h"
#include "config/core/TableFile.h"

namespace Conf {

DESCRIBE(DecorationConf, BuildingConf) { FIELDS(buildCost); }

DESCRIBE_ENUM(NaturalSk) { MEMBERS(Natural, Respawn); }

DESCRIBE(NaturalBaseConf) { FIELDS(type); }

DESCRIBE(NaturalConf, NaturalBaseConf) {
  FIELDS(id, name, uiYOffset, buildingWidth, buildingHeight, colliderWidth, colliderHeight,
         clearResource, clearTimeHour, clearTimeMinute, clearTimeSecond, clearCost, lootResource1,
         lootCount1, lootResource2, lootCount2);
}

DESCRIBE(RespawnData) { FIELDS(objectID, probability); }

DESCRIBE(RespawnConf, NaturalBaseConf) { FIELDS(levelMax, respawnData); }

DESCRIBE(DecorationNaturalConfManager, Conf::AConf) {}

void DecorationNaturalConfManager::ParseServerConf(const std::string& bts) {
  const TableFile tables = DecodeTables(bts);
  mDecorations = ReadRows<DecorationConf>(RowsOf(tables, cDecorationsKey));

  Dictionary<NaturalSk, TableRows> naturals =
      SplitRows<NaturalSk>(RowsOf(tables, cNaturalsKey), "type");
  mNaturals = ReadRows<NaturalConf>(naturals[NaturalSk::Natural]);
  for (const auto& row : mDecorations) keepOnMap(*row);
  for (const auto& row : mNaturals) keepOnMap(*row);
  // AddRespawn adds to a group that already exists, so groups left from an earlier load would mix
  // with the new ones.
  mRespawns.clear();
  for (const TableRow& row : naturals[NaturalSk::Respawn]) AddRespawn(row);
  // Taken last, once the groups are complete.
  mRespawnProbability = mRespawns.values();
}

void DecorationNaturalConfManager::AddRespawn(const TableRow& row) {
  const std::string word = row.word("levelMax");
  // A row with an empty levelMax is dropped silently, whereas one that holds something other than
  // a number is also reported.
  if (word.empty()) return;
  int levelMax = 0;
  if (!text::parse(word, levelMax))
    return Complain(row, fmt::format("it is left out: levelMax is \"{}\"", word));
  // The first row of a levelMax makes the group and later ones join it: rows with 10, 10 and 20
  // give two groups, the first with two chances.
  std::shared_ptr<RespawnConf>& group = mRespawns[levelMax];
  if (!group) group = std::make_shared<RespawnConf>();
  CopyCombatDataToObject(row, group, typeOf<RespawnData>());
}

std::shared_ptr<DecorationConf> DecorationNaturalConfManager::GetDecorationData(QELObjectID id) {
  return Find<&DecorationConf::id>(mDecorations, id);
}

std::shared_ptr<NaturalConf> DecorationNaturalConfManager::GetNaturalData(QELObjectID id) {
  return Find<&NaturalConf::id>(mNaturals, id);
}

}  // namespace Conf
