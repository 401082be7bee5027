/*
 * Gathers what a battle uploads from PlayerManager, its BattleData and the active battle scene.
 * Each kind of upload has one static function that fills a given map; the request runs it on its
 * own SendData and the New functions on a fresh map, so both carry the same fields. Only the
 * request adds api_name. The result can be built only while the battle scene is active, and
 * building it also writes the loot into BattleData.
 */
#include "battle_session/requests/EndBattleEvent.h"

#include "alliance/guild/GuildInfoData.h"
#include "battle_session/BattleKinds.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "net/session/SnsGameManager.h"

namespace {

// One entry for each kind of unit that was put down. The troops of the alliance castle count as
// one kind, which shows the banner in place of a level.
JsonList spentArmy(BattleSceneManager& battle, const PlayerData& player) {
  JsonList list;
  for (const auto& [kind, count] : battle.consume()) {
    JsonMap entry;
    ZVSnsEvent::SetJsonData(entry, "avatar_id", int(kind));
    if (kind == BID_SmallCastle) {
      ZVSnsEvent::SetJsonData(entry, "level", std::to_string(player.GuildInfo->BannerId));
    } else {
      // Looked up while the result is built, so it is the level the player has at that moment.
      ZVSnsEvent::SetJsonData(entry, "level", player.GetSoldierLevel(kind));
    }
    ZVSnsEvent::SetJsonData(entry, "num", count);
    list.push_back(std::move(entry));
  }
  return list;
}

}  // namespace

DESCRIBE(EndBattleEvent, ZVSnsEvent) {}

bool EndBattleEvent::setData(bool isWorldBattle) {
  addJsonData("api_name", api_name);
  return SetResultData(*SendData(), isWorldBattle);
}

bool EndBattleEvent::SetResultData(JsonMap& map, bool isWorldBattle) {
  const PlayerManager* manager = PlayerManager::instance();
  BattleData& battle = *manager->battleData;
  const auto scene = QELCamera::ActiveScene<BattleSceneManager>();
  if (!scene)
    throw std::logic_error("The result of a battle can only be told while its scene is shown");
  // The loot is stored in BattleData on the way, before anything that is returned has been taken
  // off.
  const int gold = battle.LootGold = scene->goldPlundered();
  const int food = battle.LootOil = scene->foodPlundered();
  const auto put = [&](const char* key, const Value& value) { SetJsonData(map, key, value); };
  put("battle_id", battle.BattleID);
  put("src_loot_gold", gold);
  put("return_gold", scene->returnGold());
  put("protected_gold", scene->protectedGoldByVault());
  // With 1000 plundered and 300 to return, src_loot_gold is 1000 and this is 700. If more is
  // returned than was taken, it is 0 and not negative.
  put("loot_gold", std::max(0, gold - scene->returnGold()));
  put("loot_oil", food - scene->returnFood());
  put("attack_uid", manager->Player->GUID);
  put("defense_uid", manager->Opponent->GUID);
  if (BattleKind::now().bringsPoints) {
    const std::vector<int>& points = battle.BeAttackPoints;
    // The place in the list is the number of stars, with 0 for none, so four entries cover up to
    // three stars. A count beyond the list brings 0 points.
    put("achieve_point", scene->star() < int(points.size()) ? points[scene->star()] : 0);
  }
  put("is_world_battle", int(isWorldBattle));
  put("own_server_id", manager->Player->SERVER_ID);
  put("opp_server_Id", manager->Opponent->SERVER_ID);
  const JsonList army = spentArmy(*scene, *manager->Player);
  // The other fields are already in the map by now; false means only that attack_spend was left
  // out.
  if (army.empty()) return false;
  put("attack_spend", army);
  return true;
}

// The map is returned even if no unit was put down, and then lacks attack_spend. A caller who must
// know that uses SetResultData.
std::shared_ptr<JsonMap> EndBattleEvent::NewResultData(bool isWorldBattle) {
  const auto map = std::make_shared<JsonMap>();
  SetResultData(*map, isWorldBattle);
  return map;
}

DESCRIBE(EWarEndBattleEvent, EndBattleEvent) {}

DESCRIBE(SaveBattleMapEvent, ZVSnsEvent) {}

void SaveBattleMapEvent::setData() {
  addJsonData("api_name", api_name);
  SetBattleMapData(*SendData());
}

// Gold and food are read as they stand at the call, so the moment of the call decides what is
// recorded.
void SaveBattleMapEvent::SetBattleMapData(JsonMap& map) {
  const PlayerManager* manager = PlayerManager::instance();
  const PlayerData& opponent = *manager->Opponent;
  SetJsonData(map, "battle_id", manager->battleData->BattleID);
  SetJsonData(map, "gold", opponent.GetGold());
  SetJsonData(map, "food", opponent.GetFood());
  // -1 stands for an opponent without an alliance, whatever BannerId holds then.
  SetJsonData(map, "banner_id", opponent.GuildInfo->HasGuild ? opponent.GuildInfo->BannerId : -1);
}

DESCRIBE(EWarSaveBattleMapEvent, SaveBattleMapEvent) {}

DESCRIBE(SetBeAttackedShieldEvent, ZVSnsEvent) {}

// Only api_name enters the map now. The numbers wait in the members for encode, and without this
// call they would go out as -1.
void SetBeAttackedShieldEvent::SetData(int star, int score, int goldPlundered, int foodPlundered) {
  addJsonData("api_name", api_name);
  mStar = star;
  mScore = score;
  mGoldPlundered = goldPlundered;
  mFoodPlundered = foodPlundered;
}

// The map is filled as late as this, so the opponent's uid and the world battle flag are those at
// the time of encoding, not of SetData.
void SetBeAttackedShieldEvent::encode() {
  ZVSnsEvent::encode();
  SetBeAttackedShield(*SendData(), mStar, mScore, mGoldPlundered, mFoodPlundered);
}

void SetBeAttackedShieldEvent::SetBeAttackedShield(JsonMap& map, int star, int score,
                                                   int goldPlundered, int foodPlundered) {
  SetJsonData(map, "uid", PlayerManager::instance()->Opponent->GUID);
  SetJsonData(map, "star", star);
  SetJsonData(map, "score", score);
  SetJsonData(map, "is_world_battle", int(SnsGameManager::instance()->isWorldBattle));
  SetJsonData(map, "goldPlundered", goldPlundered);
  SetJsonData(map, "foodPlundered", foodPlundered);
}

std::shared_ptr<JsonMap> SetBeAttackedShieldEvent::NewBeAttackedShield(int star, int score,
                                                                       int goldPlundered,
                                                                       int foodPlundered) {
  const auto map = std::make_shared<JsonMap>();
  SetBeAttackedShield(*map, star, score, goldPlundered, foodPlundered);
  return map;
}

DESCRIBE(EWarSetBeAttackedShieldEvent, SetBeAttackedShieldEvent) {}
