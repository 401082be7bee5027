/*
 * Puts down the alliance castle in a battle and sends out its troops one by one. Init copies the
 * player's reinforcements into mMilitaryList, uses up the troops in the castle at home where the
 * kind of battle demands it, and hands itself to the battle manager. SendArmy then counts the
 * copied rows down at a fixed pace, until none is left or the room is used up.
 */
#include "battle/defences/SmallCastle.h"

#include "alliance/window/EmpireBadge.h"
#include "api/player/SendGetAvatarListEvent.h"
#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/units/ArmyData.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/ReinforceArmy.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/objects/AvatarData.h"
#include "game/objects/ObjectData.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "modes/championship/ChampionshipManager.h"

DESCRIBE(SmallCastle, QELObject) {}

namespace {

void report(const std::string& text) {
  StatisticsLog::instance()->sLog(StatisticsLog::S_L_KEY_LIST::netError, text);
}

std::string textOf(const PlayerCastleArmy& given) {
  if (!given.HasArmy()) return "no data!";
  const auto list =
      VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(given.militaryList);
  return VqJson::RuntimeJSON::jsonEncode(list);
}

Ref<EmpireCastle> castleAtHome() {
  return QELCamera::instance()->buildSceneManager()->empireCastle();
}

// Seasons of the championship say themselves whether given troops are lost.
bool spendsTroops() {
  // Battles without a season use the troops up. In a season battle the season decides, and with no
  // current season nothing is used up.
  if (!BattleKind::now().hasSeason) return true;
  const auto* season = Championship::ChampionshipManager::Current();
  return season && season->ConsumeSupport();
}

}  // namespace

void SmallCastle::Clear() {
  QELObject::Clear();
  if (mEmpireBadge) mEmpireBadge->Clear();
}

void SmallCastle::Init(const std::shared_ptr<ObjectData>& data) {
  mObjData = data;
  uID = data->uniqueID;
  mLevel = 0;
  mBirthPos = QELUtility::OneDimenToTwoDimen(data->leftTopPos, OT_Avatar);
  node().position(QELUtility::MapPosToWorldPos(mBirthPos, OT_Avatar));
  mBattleManager = QELCamera::ActiveScene<BattleSceneManager>();
  mEmpireBadge = add<EmpireBadge>();
  mEmpireBadge->Init(5.8f, "ES" + std::to_string(data->level));
  // Outside a battle the list stays empty, so SendArmy returns false before it would need the
  // manager.
  if (!mBattleManager) return;
  const auto& given = player().reinforcements;
  for (const auto& row : given->militaryList) {
    // Rows of its own, since SendArmy counts num down and the player's list must not change with
    // it.
    auto army = std::make_shared<ArmyData>();
    army->avatar_id = row->avatar_id;
    army->level = row->level;
    army->num(row->num);
    mMilitaryList.push_back(army);
  }
  // A failure here is only reported; the troops are still sent.
  try {
    if (spendsTroops()) castleAtHome()->ConsumeAllArmy();
  } catch (const std::exception& error) {
    report(error.what());
  }
  if (sUseLog) report(textOf(*given));
  mBattleManager->SmallCastleSendArmy(this);
}

// What the castle at home has room for.
int SmallCastle::Capacity() const {
  constexpr int usual = 45;
  const Ref<EmpireCastle> castle = castleAtHome();
  // A missing castle, or one with a housing space below 1, counts as the usual 45.
  return castle && castle->housingSpace() >= 1 ? castle->housingSpace() : usual;
}

bool SmallCastle::SendArmy() {
  const auto waits = [](const auto& army) { return army->num() >= 1; };
  const auto next = std::ranges::find_if(mMilitaryList, waits);
  if (next == mMilitaryList.end()) return false;
  mSendArmyTimer += Clock::stepTime();
  // Still true, as somebody is waiting. With steps of 0.2 seconds the first unit leaves at 0.6,
  // the first sum above 0.5.
  if (mSendArmyTimer <= SEND_ARMY_INTERVAL) return true;
  ArmyData& army = **next;
  const auto row = Conf::AvatarConfManager::Instance()->GetData(QELObjectID(army.avatar_id));
  const int space = row ? row->housingSpace : 0;
  // With a capacity of 45 and 40 in use, a kind of size 6 would make 46 and is given up, but a
  // later kind of size 5 still fits. A kind without a row is given up too. The timer is not
  // reduced, so the next kind is tried on the following step.
  if (!row || battleArmySpace + space > Capacity()) {  // the rest of this kind stays
    army.num(0);
    return true;
  }
  battleArmySpace += space;
  const auto unit =
      std::make_shared<AvatarData>(QELObjectID(army.avatar_id), army.level, mBirthPos, true);
  unit->isSuccor = true;
  SceneManager& scene = *mBattleManager;
  scene.OnCreate(unit);
  mBattleManager->aliveArmyCount(mBattleManager->aliveArmyCount() + 1);
  mBattleManager->RecordData(unit);
  mBattleManager->UpdateAI();
  army.num(army.num() - 1);
  // Subtracted and not set to zero, so the time above the interval counts for the next unit.
  mSendArmyTimer -= SEND_ARMY_INTERVAL;
  return true;
}
