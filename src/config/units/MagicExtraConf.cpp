/*
 * Finds the attack of a spell against a chosen target: MagicExtraConf picks the row of the level,
 * and that row pairs target ids with attack values by position.
 */
#include "config/units/MagicExtraConf.h"

#include "config/buildings/BuildingConf.h"

namespace Conf {

DESCRIBE(MagicExtraUpConf) { FIELDS(level, favor_tgts, favor_atks); }

int MagicExtraUpConf::GetFavoriteAtk(QELObjectID atkId, int srcAtk) const {
  const auto& ids = mFavorIds.get([this] { return BuildingConf::SplitIds(favor_tgts); });
  const auto& values = mFavorVals.get([this] { return text::splitInts(favor_atks); });
  return valueAt(ids, atkId, values, srcAtk);
}

DESCRIBE(MagicExtraConf) { FIELDS(mid, upcfgs); }

int MagicExtraConf::GetFavorAtk(QELObjectID tgtId, int atk, int level) const {
  // Without a row for the level, atk comes back unchanged; of several, the last counts.
  int found = atk;
  for (const std::shared_ptr<MagicExtraUpConf>& row : upcfgs) {
    if (row->level == level) found = row->GetFavoriteAtk(tgtId, atk);
  }
  return found;
}

}  // namespace Conf
