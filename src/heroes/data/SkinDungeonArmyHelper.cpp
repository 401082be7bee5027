/*
 * Takes the troops and heroes of a skin challenge from its configuration and keeps them as a list
 * of armies and as a count by id. The presence of the list alone marks a skin battle, even when it
 * is empty.
 */
#include "heroes/data/SkinDungeonArmyHelper.h"

#include "battle/units/ArmyData.h"
#include "config/items/SkinArmyConf.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/StageConf.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "net/session/SnsGameManager.h"

namespace QuvData {

DESCRIBE(SkinDungeonArmyHelper) {}

void SkinDungeonArmyHelper::LoadSkinMilitary() {
  // Clearing comes before the tests, so a challenge of another kind leaves nothing of the last
  // battle behind.
  ClearSkinMilitary();
  const auto& challenge = SnsGameManager::instance()->nChallengeCfg;
  if (!challenge || challenge->category != Conf::DungeonSK::Skin) return;
  const auto row = Conf::DungeonConfManager::Instance()->GetSkinArmyConf(challenge->challenge_id);
  if (!row) return;
  mSkinArmies.emplace();
  for (const auto& army : row->BattleArmies()) {
    mSkinArmies->push_back(army);
    // Armies of one unit add up: 30 and 20 give 50.
    mSkinMilitary[static_cast<QELObjectID>(army->avatar_id)] += army->num();
  }
  for (const QELObjectID id : row->SkinHeroes()) {
    const auto hero = ::player().GetHeroData(id);
    // Heroes whom the player lacks, or who are not healthy, are left out.
    if (hero && hero->IsHealth()) mSkinMilitary[id] = 1;
  }
}

void SkinDungeonArmyHelper::ClearSkinMilitary() {
  mSkinArmies.reset();
  mSkinMilitary.clear();
}

std::shared_ptr<ArmyData> SkinDungeonArmyHelper::FindSkinArmy(int unitId) const {
  if (!mSkinArmies) return nullptr;
  const auto army = std::ranges::find(*mSkinArmies, unitId, &ArmyData::avatar_id);
  return army == mSkinArmies->end() ? nullptr : *army;
}

}  // namespace QuvData
