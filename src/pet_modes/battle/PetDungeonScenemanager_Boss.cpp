// The fight against the boss of a stage, and against that of a raid, whose followers come back.
#include "battle_session/replay/BattleData.h"
#include "config/pets/PetRaidConf.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/player/PlayerManager.h"
#include "net/session/SnsGameManager.h"
#include "pet_modes/battle/PetArena.h"
#include "pet_modes/battle_screens/UIPetBattleManager.h"
#include "pets/collection/PetManager.h"
#include "pets/fighting/PetData.h"
#include "pets/fighting/UIQelPet.h"

namespace QelPet {

// Outside raids nothing is read. If the configuration is of another kind the cast gives none, and
// FixedUpdateNextRaidPet then does nothing. Slots left from an earlier raid are dropped, or they
// would call up followers in this one.
void PetDungeonScenemanager::InitRaidConf() {
  if (!PetManager::Instance()->IsRaid()) return;
  mRaidCfg =
      std::dynamic_pointer_cast<Conf::PetRaidConf>(SnsGameManager::instance()->nPetDungeonCfg);
  mEmptyList.clear();
}

// Kept for all later fights. Without places the built-in ones serve this fight.
void PetDungeonScenemanager::LoadEmbattleConf(const Action& done) {
  const std::string& id = SnsGameManager::instance()->nPetDungeonCfg->embattle_challenge_id;
  // The action is copied into the answer, which may come after the caller's reference has ended.
  PetArena::askPlaces(id, {this, [this, done](const auto& places) {
                             mEmbtlCfg = places;
                             done();
                           }});
}

// In a raid both sides are made anew; in other fights pets that already stand on the field only
// walk to their places. Scaling needs the boss units, so it follows their placing, and targets are
// chosen last, when both sides stand.
void PetDungeonScenemanager::CreatePetAndBoss() {
  const auto& stage = SnsGameManager::instance()->nPetDungeonCfg;
  const bool raid = PetManager::Instance()->IsRaid();
  PetArena::place(*this, PlayerManager::instance()->battleData->BattlePets(), true, mEmbtlCfg,
                  raid);
  mBosses = stage->BattlePets();
  PetArena::place(*this, mBosses, false, mEmbtlCfg, raid);
  for (const auto& boss : GetBattlePets(false)) {
    boss->RescaleBossHpAndAtk(stage->boss_atk_scale, stage->boss_hp_scale);
  }
  SetRaidBoss();
  PetArena::refreshTargets(*this);
}

void PetDungeonScenemanager::SetRaidBoss() {
  const auto boss =
      std::ranges::find_if(mBosses, [](const auto& pet) { return pet->IsRaidBoss(); });
  // Without a raid boss, none is also told to the manager and the HUD, so that neither keeps an
  // old one.
  mRaidBoss = boss == mBosses.end() ? nullptr : *boss;
  PetManager::Instance()->SetRaidBoss(mRaidBoss);
  if (const auto hud = UIPetBattleManager::Instance()) hud->InitUIRaid(mRaidBoss);
}

void PetDungeonScenemanager::ReplaceInBossFight(Army* dead) {
  PetArena::replace(*this, dead, mEmbtlCfg, false);
  const auto* const fallen = dynamic_cast<UIQelPet*>(dead);
  // Only fallen followers of the boss leave a slot to fill; the raid boss itself doesn't come
  // back.
  if (!fallen || !fallen->Data() || fallen->friend_() || fallen->Data()->IsRaidBoss()) return;
  const PetItem_EmbattleMode slot = fallen->Data()->eMode;
  const auto waits = [&](const auto& entry) { return entry->eMode == slot; };
  // One entry for each slot: a second death in it neither restarts the wait nor brings two pets.
  if (std::ranges::any_of(mEmptyList, waits)) return;
  mEmptyList.push_back(std::make_shared<EmbattleTimeRef>(EmbattleTimeRef{slot, 0}));
}

bool PetDungeonScenemanager::BossesBeaten() const {
  // Before the bosses are made their list is empty, and that must not pass for a victory.
  if (mPhase != DungeonPhase::Boss || mBosses.empty()) return false;
  // The raid boss decides alone: with it gone the raid is won, even if followers still stand.
  if (PetManager::Instance()->IsRaid() && mRaidBoss && PetArena::isGone(*mRaidBoss)) return true;
  return PetArena::allGone(mBosses, true);
}

void PetDungeonScenemanager::FixedUpdateNextRaidPet() {
  if (!PetManager::Instance()->IsRaid() || !mRaidCfg) return;
  for (const auto& entry : mEmptyList) entry->delayTime += Clock::stepTime();
  // At most one follower comes in a step. With raid_next_pet_time 10, two slots that are both past
  // 10 seconds are filled in two successive steps.
  const auto due = std::ranges::find_if(mEmptyList, [&](const auto& entry) {
    return entry->delayTime > static_cast<float>(mRaidCfg->raid_next_pet_time);
  });
  if (due == mEmptyList.end()) return;
  // Read before the entry is erased, which ends the iterator. The slot is then free to wait again.
  const PetItem_EmbattleMode slot = (*due)->eMode;
  mEmptyList.erase(due);
  CreateNextRaidPet(slot);
}

// It comes from the last place of its side.
void PetDungeonScenemanager::CreateNextRaidPet(PetItem_EmbattleMode slot) {
  const auto pet = mRaidCfg->NewNextRaidPet(slot);
  // A slot without a successor stays empty, as its entry is already gone.
  if (!pet) return;
  constexpr int last = 12;
  const int start = (mEmbtlCfg ? *mEmbtlCfg : EmbattleConf()).GetBatlePositon(last, false);
  pet->IsStandby(true);
  // In this list the newcomer is updated by onStep and counted by BossesBeaten.
  mBosses.push_back(pet);
  const Ref<UIQelPet> unit = PetArena::create(*this, pet, false, start);
  if (!unit) return;
  PetArena::strengthen(*unit);
  unit->RescaleBossHpAndAtk(1, 1);  // the raid's own values alone
  unit->MoveToPosition(
      QELUtility::OneDimenToWorldPos(PetArena::cellOf(mEmbtlCfg, *pet, false), OT_Avatar));
}

// The whole alliance fights this boss: before it is there, there is nothing to tell.
void PetDungeonScenemanager::FixedUpdateRaidCmdcalls() {
  PetManager& pets = *PetManager::Instance();
  if (!pets.IsRaid() || !mRaidBoss) return;
  mElpaseCmdTime += Clock::stepTime();
  // The count starts again from zero after each call, so time beyond the interval isn't carried
  // over.
  if (mElpaseCmdTime < static_cast<float>(pets.CmdCallsTime())) return;
  mElpaseCmdTime = 0;
  pets.SendPetRaidCmdCallsEvent();
}

}  // namespace QelPet
