/*
 * Keeps the player's town level in step with the building and carries out what a new level brings.
 * Init and the moving methods refresh the move positions, while CompleteUpgrade passes the level
 * on to the player, achievements, tutorial, HUD and store offer. In battle, each hit is also
 * passed to the rob component, if one was set. A few branches serve the pet dungeon, where the
 * same building has another picture and keeps it after being destroyed.
 */
#include "base/buildings/TownCenter.h"

#include "base/scene/BuildSceneManager.h"
#include "base/scene/HomeBase.h"
#include "battle/units/AttackMsg.h"
#include "battle_session/loot/TownCenterRobComponent.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownCenterConf.h"
#include "config/core/GameplayConfManager.h"
#include "engine/draw/Sprite2D.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/OpenInTurn.h"
#include "game/animation/ObjectAnim.h"
#include "game/buildings/OperateType.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QELCamera.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "net/session/SnsGlobal.h"
#include "pet_modes/UIPetEntrance.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pets/collection/PetManager.h"
#include "scripting/QelCsProxy.h"
#include "tutorial/QelTutorialData.h"
#include "tutorial/QelTutorialManager.h"
#include "tutorial/TutRoot.h"
#include "ui/hud/BuildUI.h"

DESCRIBE(TownCenter::TownGiftConf) { FIELDS(MiniTownLevelGift, MaxTownLevelGift); }

DESCRIBE(TownCenter, QELBuilding) {}

void TownCenter::onWake() {
  QELBuilding::onWake();
  mMaxStoredGold = mMaxStoredFood = 0;
}

void TownCenter::onDestroy() {
  QELBuilding::onDestroy();
  DeleteDefensePetInVirtualScene();
}

void TownCenter::Clear() {
  QELBuilding::Clear();
  if (mRobComponent) mRobComponent->Clear();
}

void TownCenter::InitWithPredefinedData() {
  QELBuilding::InitWithPredefinedData();
  // The storage limits come from the row of the current level, so mLevel must be set and have a
  // row before this runs. The setters for stored gold and food clamp to these limits.
  const auto& row = *Conf::BuildingConfManager::Instance()->townCenter->upgradeData.level(mLevel);
  mMaxStoredGold = row.maxStoredGold;
  mMaxStoredFood = row.maxStoredFood;
}

void TownCenter::Init(const std::shared_ptr<ObjectData>& data) {
  QELBuilding::Init(data);
  const auto* reached = PlayerManager::instance()->recAchievements.find(5);
  // Seeds the record with the current level only while it is untouched. Any progress or completed
  // step leaves it as it is, so repeated Init calls don't overwrite it.
  if (reached && (*reached)->CurrentValue == 0 && (*reached)->CompletedStep == 0) {
    (*reached)->CurrentValue = mLevel;
    (*reached)->isDirty = true;
  }
  // The list is checked for being empty because front() on an empty one is undefined.
  if (QELCamera::ActiveScene<QelPet::PetDungeonScenemanager>() && mAnim &&
      !mAnim->IdleAnimList.empty()) {
    mAnim->IdleAnimList.front()->picture = "centerbuild_pet";
  }
  UpdateMovePosList();
  CreateDefensePetInVirtualScene();
}

Vec3 TownCenter::GetAttackPosition(QELObject* attacker, const MapPos& start) {
  return GetGuardedPosition(attacker, start);
}

void TownCenter::StateAttacked(AttackMsg* message) {
  QELBuilding::StateAttacked(message);
  if (!mRobComponent) return;
  // mCurHP is read after the base method has handled the hit, so the order of the two calls
  // matters.
  mRobComponent->Robbed(mCurHP, message->damage);
  Dirty(true);
}

void TownCenter::StateDestory(int senderID) {
  // While events are recorded nothing here happens, neither the base destruction nor the
  // achievement count.
  if (InRecordEventMode()) return;
  QELBuilding::StateDestory(senderID);
  if (QELCamera::ActiveScene<BattleSceneManager>()) {
    home::addToAchievement(Achievement::TownCentersDestroyed, 1);
  }
  if (QELCamera::ActiveScene<QelPet::PetDungeonScenemanager>() && mAnim) {
    // Comes after the base destruction, so that the idle sprites end up active whatever it did to
    // them.
    for (const Ref<Sprite2D>& sprite : mAnim->IdleAnimList) sprite->node().active(true);
  }
}

void TownCenter::StateReplayDestroy(QELMessage* message) {
  QELBuilding::StateReplayDestroy(message);
}

void TownCenter::Reset() {
  QELBuilding::Reset();
  UpdatePatrolPositions();
}

void TownCenter::ConfirmBuild() {
  QELBuilding::ConfirmBuild();
  UpdatePatrolPositions();
}

void TownCenter::CompleteUpgrade() {
  // Outside the upgrade state this does nothing, so a repeated call can't hand out the effects
  // below twice once the state has changed.
  if (State() != STATE_Upgrade) return;
  QELBuilding::CompleteUpgrade();
  PlayerData& player = ::player();
  // mLevel is read only after the base method has run, here and in all the steps below.
  player.SetTownCenterLevel(mLevel);
  home::raiseAchievement(Achievement::TownCenterLevel, mLevel);
  if (const Ref<BuildSceneManager> scene = BuildMgr()) {
    // The limits are asked of the whole scene, not taken from this building's own two fields.
    player.InitGoldMax(scene->GetResourceNumMax(RESOURCE_Gold));
    player.InitFoodMax(scene->GetResourceNumMax(RESOURCE_Food));
  }
  PlayerManager::instance()->UpdateRecAchievements({5, 15, 35, 45, 58, 66}, mLevel);
  const Ref<TutRoot> tutorial = TutRoot::sInstance();
  // Compared for equality, so the tutorial starts on reaching exactly that level and not on later
  // upgrades.
  if (tutorial && mLevel == player.UnlockWorldWarLevel()) tutorial->StartUnlockWorldBattleEnd();
  home::hud().Btn_Blessing->active(BlessingItemManager::Instance()->IsOpen());
  QelTut::QelTutorialManager::Instance()->SetActiveMissions();
  if (const auto& missions = QelTut::QelTutorialManager::Instance()->Data()) missions->Notify();
  const auto gifts = Conf::GameplayConfManager::Instance()->GetConfig<TownGiftConf>();
  // Both ends count: with limits 5 and 8, reaching level 5 or 8 brings the offer, level 4 or 9
  // does not.
  if (QuvLua::QelCsProxy::Instance()->HasLuaInAppStore() > 0 && gifts &&
      mLevel >= gifts->MiniTownLevelGift && mLevel <= gifts->MaxTownLevelGift) {
    SnsGlobal::instance()->run(LaterShowTownGifts());
  }
  if (QelPet::PetManager::IsRelease()) QelPet::UIPetEntrance::Open();
}

void TownCenter::CompleteMove() {
  QELBuilding::CompleteMove();
  UpdateMovePosList();
}

QELBuilding::OperateList TownCenter::OperateCodes() {
  InitBaseCode();
  // Without a build scene only the base codes are offered, with no upgrade, blessing or pet post.
  if (!BuildMgr()) return mOps;
  InitUpgradeCode();
  BlessingItemManager* blessings = BlessingItemManager::Instance();
  if (blessings->IsOpen() && blessings->HasBlessing(objectID)) AddOperateCode(OPERATE_BLESSING);
  InitPetDefensePost();
  return mOps;
}

void TownCenter::ReplacedBuildPosition() {
  QELBuilding::ReplacedBuildPosition();
  UpdateMovePosList();
}

// Static, so it holds no pointer to the building while it waits. After the configured seconds the
// store is queued through openInTurn rather than opened at once, and the callback returns null as
// it has no node to give.
Routine TownCenter::LaterShowTownGifts() {
  constexpr int giftsTab = 4;
  const int delay = Conf::GameplayConfManager::Instance()->GetConfField("TownGiftDelay");
  co_await seconds(static_cast<float>(delay));
  openInTurn({Owner::always(), []() -> Node* {
                QuvLua::QelCsProxy::Instance()->OpenLuaInAppStore(giftsTab);
                return nullptr;
              }});
}
