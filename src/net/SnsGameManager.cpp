/*
 * Holds the descriptions for SnsGameManager and its helper types, together with its instance
 * accessor, its mode-changing methods and its wake, start and destroy callbacks. The class is
 * spread over several source files by subject: battle, payments, replies, requests and uploads.
 * Each method body here is the single statement NOT_BUILT(); instance() and CheckEmptyNameFormat()
 * have no return statement, so they depend on it not falling through.
 */
#include "net/SnsGameManager.h"

#include "engine/time/Routine.h"

// The ten names follow the header's order, from NormalBattle = 0 to Championship = 9.
DESCRIBE_ENUM(SnsGameManager_BattleType) {
  MEMBERS(NormalBattle, AppointBattle, LocalBattle, WorldWar, EmpireWar, Challenge, NewUnionBattle,
          PetBattle, PetPvp, Championship);
}

DESCRIBE(SnsGameManager::SeaWaveConf) { FIELDS(has_sea_wave); }

DESCRIBE(SnsGameManager, Component) {
  PARTS(battleType, isWorldBattle, challenge, nChallengeCfg, nPetDungeonCfg,
        changeModeCompleteDelegate, searchOpponentComplete, realBattleStart, realBattleTimeEnd,
        onSendSoldierComplete, onGemCheckComplete, isLock, popUis, NeedNews, NeedFastBattleLog,
        HasCheckedAnnounce, HasCheckedFastLog, IsLoadDataComplete, NeedUploadBattleData,
        BuildSendInterval, BattleSendInterval, BattleViewTime, BattleTime, WaitStartTime,
        BattleStartTime, BattleViewMode, isBattleRealyStart, isBattleRealyEnd, MessageID);
  CONSTANTS(SearchQueueMax);
  // Both handlers are defined in SnsGameManager_Battle.cpp and have the same shape, void taking
  // one bool.
  HANDLERS(OnErrorGameStatus, OnNoOpponentFind);
}

SnsGameManager* SnsGameManager::instance() { NOT_BUILT(); }

bool SnsGameManager::CheckEmptyNameFormat(const std::string& /*name*/) { NOT_BUILT(); }

void SnsGameManager::StartSnsGameManager() { NOT_BUILT(); }

void SnsGameManager::ChangeGameMode(GameMode /*mode*/) { NOT_BUILT(); }

void SnsGameManager::GoToBuildMode() { NOT_BUILT(); }

void SnsGameManager::GoToFriendMode() { NOT_BUILT(); }

void SnsGameManager::VisitFriend() { NOT_BUILT(); }

void SnsGameManager::GoToWonderMode(const std::string& /*muid*/) { NOT_BUILT(); }

void SnsGameManager::VisitWonder() { NOT_BUILT(); }

// Takes the same parameter types as ReadyForBattle, so the compiler won't notice if one is called
// in place of the other.
void SnsGameManager::ReadyForWonder(const JsonMap& /*buildData*/, GameMode /*gmode*/) {
  NOT_BUILT();
}

void SnsGameManager::onWake() { NOT_BUILT(); }

void SnsGameManager::onStart() { NOT_BUILT(); }

void SnsGameManager::onDestroy() { NOT_BUILT(); }

DESCRIBE_ENUM(SnsGameManager::PopSk) { MEMBERS(News, FastLog, Arch); }
