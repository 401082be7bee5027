/*
 * Lists the fields of the spell classes and finds a spell or one of its upgrade rows by id. The
 * rows of each spell have a class of their own, so the three lookups share one switch that hands
 * the concrete spell to a generic lambda. The lambda stores its result in a local variable, which
 * keeps its null or 0 when the id belongs to no spell.
 */
#include "unmade/config/MagicBasePredefinedData.h"

#include "core/logs/ZVGdb.h"

DESCRIBE(OffPosition) { FIELDS(offX, offY); }

DESCRIBE(LightingPos) { FIELDS(offPositions); }

DESCRIBE(MagicBasePredefinedData) {
  FIELDS(id, name, m_TrainingTime, alchemyLevel, effectRange, effectInterval, effectTimes);
}

DESCRIBE(MagicUpgradePredefinedData) {
  FIELDS(laboratoryLevel, upgradeTimeDay, upgradeTimeHour, upgradeTimeMinute, trainingResource,
         upgradeResource, trainingCost, upgradeCost);
}

DESCRIBE(MagLightingUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(perDamage); }

DESCRIBE(MagLightingBasePredefinedData, MagicBasePredefinedData) {
  FIELDS(effectRandomRange, LightingPos, upgradeData);
}

DESCRIBE(MagHealUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(perHeal); }

DESCRIBE(MagHealBasePredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MagRageUpgradePredefinedData, MagicUpgradePredefinedData) {
  FIELDS(attackScale, speedPlus);
}

DESCRIBE(MagRagePredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MagJumpUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(lastSeconds); }

DESCRIBE(MagJumpPredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MagFrozeUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(lastSeconds); }

DESCRIBE(MagFrozePredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MagicPredefinedData, DataAsset) {
  FIELDS(lightingMagic, healMagic, rageMagic, jumpMagic, frozeMagic);
}

namespace {

// Gives the data of a kind, with its own class, to the call; false for other kinds.
template <class Call>
bool with(const MagicPredefinedData& all, QELObjectID id, const Call& call) {
  // The call is compiled once for each spell class, so it may use only members that all five have,
  // such as upgradeData. The comma drops whatever the call returns and yields true. A new spell
  // needs a case here to be found by any lookup.
  switch (id) {
    case TMID_MagicLighting:
      return call(all.lightingMagic), true;
    case TMID_MagicHeal:
      return call(all.healMagic), true;
    case TMID_MagicRage:
      return call(all.rageMagic), true;
    case TMID_MagicJump:
      return call(all.jumpMagic), true;
    case TMID_MagicFroze:
      return call(all.frozeMagic), true;
    default:
      return false;
  }
}

}  // namespace

const MagicBasePredefinedData* MagicPredefinedData::GetData(QELObjectID id) const {
  const MagicBasePredefinedData* found = nullptr;
  // The data has to come in by reference, since the address of a copy would dangle once the lambda
  // returns.
  with(*this, id, [&](const auto& data) { found = &data; });
  return found;
}

const MagicUpgradePredefinedData* MagicPredefinedData::GetUpgradeData(QELObjectID id,
                                                                      int level) const {
  const MagicUpgradePredefinedData* found = nullptr;
  with(*this, id, [&](const auto& data) {
    // An empty list gives -1 here, which the check below uses to leave the result null.
    const int last = data.upgradeData.size() - 1;
    // With five rows, level 7 asks for position 6, which is above 4, so it is logged and the fifth
    // row is returned. Level 0 is raised to the first row without a log entry.
    if (level - 1 > last) ZVTools::ZVGdb::W("level is out of range, notice!!!");
    // The check on last comes first because an empty list would give the clamp a lower bound of 0
    // and an upper one of -1.
    if (last >= 0) found = &data.upgradeData[num::clamp(level - 1, 0, last)];
  });
  return found;
}

int MagicPredefinedData::GetMaxLevel(QELObjectID id) const {
  int highest = 0;
  with(*this, id, [&](const auto& data) { highest = data.upgradeData.size(); });
  return highest;
}
