/*
 * Builds the two requests for an opponent and reads their answers: a search, and an attack on a
 * given player. Each setData fills the request, and each getData returns false before reading any
 * battle data when there is nobody to attack. A successful search also updates the player's count
 * of searches and, when the reply brings castle troops, the alliance castle both at home and in a
 * running battle. The lists of points are read by shared code, since both requests hold the same
 * three.
 */
#include "battle_session/requests/SearchOpponentEvent.h"

#include "base/buildings/EmpireCastle.h"
#include "base/scene/BuildSceneManager.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerCastleArmy.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QELCamera.h"

namespace {

// {"star_0": 5, "star_1": 9} as a list by the stars.
std::vector<int> byStars(const JsonValue& value) {
  // The keys are built from the index, so the order inside the map does not matter. Anything but a
  // map gives an empty list.
  std::vector<int> points;
  if (!value.map()) return points;
  for (int i = 0; i < int(value.map()->size()); ++i) {
    points.push_back(ZVSnsEvent::jsToInt(value.map()->get("star_" + std::to_string(i))));
  }
  return points;
}

// A template, because the two requests share the names of these lists but no base class that holds
// them.
template <class T>
void readPoints(T& evt, const JsonMap& map) {
  evt.attackPoints = byStars(map.get("attack"));
  evt.beAttackPoints = byStars(map.get("beattack"));
  evt.warPoints = byStars(map.get("attack_honor"));
}

// The player's own alliance castle has changed while he was searching.
void refillCastle(PlayerData& player, const JsonValue& troops) {
  // The troops have to be stored first: RefillSmallCastle below asks these reinforcements whether
  // there is an army.
  player.reinforcements->SetMilitaryList(troops);
  const auto camera = QELCamera::instance();
  // Either scene may be missing, so each is refilled only when it is there.
  if (const auto home = camera->buildSceneManager()) {
    if (const auto castle = home->empireCastle()) castle->RefillCastleArmy();
  }
  if (const auto battle = QELCamera::ActiveScene<BattleSceneManager>()) battle->RefillSmallCastle();
}

}  // namespace

DESCRIBE(SearchOpponentV2) { FIELDS(rate, count); }

DESCRIBE(SearchOpponentEvent::MedalAward) { FIELDS(extra_award, star_rates, ladder); }

DESCRIBE(SearchOpponentEvent_MedalAward::ExtraAward) { FIELDS(gold, oil); }

DESCRIBE(SearchOpponentEvent::ChestAward) { FIELDS(chest_golds, chest_oils, chest_state); }

DESCRIBE(SearchOpponentEvent, ZVSnsEvent) {
  FIELDS(opponet_id, battle_id, attackPoints, beAttackPoints, warPoints, extra_awards, extra_chest);
  CONSTANTS(api_name);
}

void SearchOpponentEvent::setData(const std::vector<std::string>& fliterIds, bool isWorldBattle) {
  addJsonData("api_name", api_name);
  addJsonData("fliter_ids", JsonList(fliterIds.begin(), fliterIds.end()));
  addJsonData("is_world_battle", int(isWorldBattle));
}

bool SearchOpponentEvent::getData() {
  const JsonMap& reply = *RecvData();
  // A reply with an error code is treated as "-2", so that a failed request and a search without a
  // result end the same way.
  opponet_id = CodeErr() == 0 ? reply.get("opponent_id").text() : "-2";
  // From here on nothing else is read, so the remaining fields keep the values they had.
  if (opponet_id == "-1" || opponet_id == "-2" || opponet_id == "-3") return false;
  battle_id = reply.get("battle_id").text();
  readPoints(*this, reply);
  // Awards and chest lie directly in the reply, not in maps of their own, so the whole reply is
  // handed over for both.
  extra_awards =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<MedalAward>(RecvData());
  extra_chest =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<ChestAward>(RecvData());
  PlayerData& player = ::player();
  const int searches = jsToInt(reply.get("search_opponent"));
  QELUtility::sMatchRatio(searches);
  // The record is made with the first successful search; later ones only renew the count.
  if (!player.SerOpponentV2) player.SerOpponentV2 = std::make_shared<SearchOpponentV2>();
  player.SerOpponentV2->count = searches;
  // Sent only at times, so a missing key means no change. The guard keeps trouble with the castle
  // from spoiling a search that has found its opponent.
  if (const JsonValue* const troops = reply.find(PlayerCastleArmy::CastleKey)) {
    guarded("Refilling the alliance castle", [&] { refillCastle(player, *troops); });
  }
  return true;
}

DESCRIBE(AttackAppointPlayerEvent, ZVSnsEvent) {
  FIELDS(opponet_id, target_status, battle_id, attackPoints, beAttackPoints, warPoints,
         extra_awards);
  CONSTANTS(api_name);
}

void AttackAppointPlayerEvent::setData(const std::string& uid,
                                       const std::optional<std::string>& battleID,
                                       bool isWorldBattle) {
  opponet_id = uid;
  addJsonData("api_name", api_name);
  addJsonData("appoint_uid", uid);
  // Without an id the key is left out altogether, not sent empty.
  if (battleID) addJsonData("battle_id", *battleID);
  addJsonData("is_world_battle", int(isWorldBattle));
}

bool AttackAppointPlayerEvent::getData() {
  const JsonValue value = RecvData()->get("data");
  // When "data" is no map, an empty one stands in, so the reads below find nothing instead of
  // following a null.
  const JsonMap data = value.map() ? *value.map() : JsonMap();
  // On a refusal only the status is read; battle_id, the points and the awards stay as they were.
  if (!GetJsonBool(RecvData()->get("ret"))) {
    target_status = data.get("status").text();
    return false;
  }
  battle_id = data.get("battle_id").text();
  readPoints(*this, data);
  extra_awards = VqJson::JsonDataReflector::Instance()
                     ->getCustomObjectFromJsonData<SearchOpponentEvent_MedalAward>(value);
  return true;
}
