// In a skin challenge the attacker fights with the troops that the challenge lends, and with the
// heroes that it allows. Loaded when a battle begins, gone when it ends.
#pragma once

#include "core/patterns/Singleton.h"

enum QELObjectID : int;
struct ArmyData;

namespace QuvData {

class SkinDungeonArmyHelper : public Gof::Singleton<SkinDungeonArmyHelper> {
 public:
  void LoadSkinMilitary();
  void ClearSkinMilitary();
  bool IsSkinArmy() const { return mSkinArmies.has_value(); }
  const Dictionary<QELObjectID, int>& SkinMilitary() const { return mSkinMilitary; }
  std::shared_ptr<ArmyData> FindSkinArmy(int unitId) const;

 private:
  std::optional<std::vector<std::shared_ptr<ArmyData>>> mSkinArmies;
  Dictionary<QELObjectID, int> mSkinMilitary;  // how many of each, heroes too
  DESCRIBED(SkinDungeonArmyHelper)
};

}  // namespace QuvData
