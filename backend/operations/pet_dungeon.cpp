// The dungeon for pets: energy, sweeps, what was won, and the bases and bosses of its stages.
#include "backend/TableRows.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Resources.h"
#include "game/layouts/BasePlan.h"

namespace {

json freshOf(Call& call) { return call.server.sample("new_player.json")["pet_dungeon"]; }

// With the energy that has come since somebody looked.
json& dungeonOf(Call& call) {
  json& dungeon = call.player()["pet_dungeon"];
  if (dungeon.is_null()) dungeon = freshOf(call);  // who began before there were pets
  regainEnergy(call, dungeon, "pet_dungeon");
  return dungeon;
}

// Finds the row of the stage that the request names. An unknown id is refused here, so callers can
// rely on having a row.
json stageOf(Call& call) {
  const std::string id = call.text("challenge_id");
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_pet_dungeons.json"))) {
    if (row["challenge_id"] == id) return row;
  }
  throw Refusal{-1, "there is no stage " + id};
}

// Gives the record inside the dungeon, so that changes stay. A stage without one gets an empty
// record at the end of the list. That can move the whole list in memory: fetch no second record
// while a reference to the first is still in use.
json& recordOf(json& dungeon, const std::string& id) {
  json& won = dungeon["challenge_data"];
  const auto known = std::ranges::find_if(won, [&](const json& one) { return one["id"] == id; });
  if (known != won.end()) return *known;
  won.push_back({{"id", id}, {"enter_times", 0}, {"star", 0}, {"time_stamp", 0}});
  return won.back();
}

// Refuses before it changes anything. The dungeon should come from dungeonOf, which first adds the
// energy regained meanwhile.
void spendEnergy(json& dungeon) {
  constexpr int noAttempts = -31003;  // cnf_client_localization has words for it
  const int energy = dungeon["energy_num"];
  if (energy < 1) throw Refusal{noAttempts, "no energy is left"};
  dungeon["energy_num"] = energy - 1;
}

// What a victory brings: one of each thing that the stage can give.
json award(Call& call, const json& stage) {
  json bag = json::array(), shown = json::array();
  for (const std::string& code : text::split(stage.value("obtain_items", ""), '|')) {
    // Empty pieces bring nothing: "A||B" gives A and B, and a stage without items gives two empty
    // lists.
    if (code.empty()) continue;
    bag.push_back(addPetSoul(call, code, 1));
    // The bag keeps the entry as addPetSoul returned it. The copy for display has its stack set to
    // 1, because one piece was won, whatever the entry says.
    shown.push_back(bag.back());
    shown.back()["stack"] = 1;
  }
  return {{"bag_souls", bag}, {"ui_items", shown}};
}

// Takes the dungeon by value: dropping the long list of records and adding raid_num and level_data
// shape the reply only, not what is stored.
json changeOf(Call& call, json dungeon, const json& record) {
  dungeon.erase("challenge_data");
  dungeon["raid_num"] = left(call, call.player(), Count::PetSweeps);
  dungeon["level_data"] = record;
  return dungeon;
}

// A stage without a record counts as not won, just as one with a record of no stars.
bool isWon(const json& dungeon, const char* id) {
  return std::ranges::any_of(dungeon["challenge_data"],
                             [&](const json& one) { return one["id"] == id && one["star"] > 0; });
}

// The third page of the map. Whoever has won the seventh stage finds a fragment of time at each
// victory, and opens the page with ten of them.
json thirdMap(const json& dungeon) {
  constexpr int needed = 10;
  // Fragments drop from the victory over Volcano_1 until the page is open. With 9 of them
  // isDropItem is 1 and canUnlock is 0; the tenth turns canUnlock to 1. Once the page is open both
  // are 0.
  const bool offered = isWon(dungeon, "Volcano_1"), open = dungeon.value("third_map_open", false);
  const int fragments = dungeon.value("time_fragments", 0);
  return {{"isSwitchEnabled", int(offered)},
          {"isLevelUnlocked", int(open)},
          {"isDropItem", int(offered && !open)},
          {"itemCount", fragments},
          {"canUnlock", int(offered && !open && fragments >= needed)}};
}

json getDungeon(Call& call) {
  // A copy, so that the state of the map and the sweeps left are worked out for the reply and not
  // stored with the player.
  json dungeon = dungeonOf(call);
  dungeon["single_map_open_status"] = thirdMap(dungeon);
  dungeon["raid_num"] = left(call, call.player(), Count::PetSweeps);
  return {{"singleChallengeData", dungeon}};
}

json startStage(Call& call) {
  const json stage = stageOf(call);
  json& dungeon = dungeonOf(call);
  const std::string id = stage["challenge_id"];
  // Stages of the third page are checked before energy is spent and before a record is made, so a
  // refusal here costs nothing.
  if (id.starts_with("Mirror") && !dungeon.value("third_map_open", false)) {
    throw Refusal{-1, "the third map is closed"};
  }
  spendEnergy(dungeon);
  json& record = recordOf(dungeon, id);
  record["enter_times"] = record["enter_times"].get<int>() + 1;
  record["time_stamp"] = static_cast<std::int64_t>(now());
  // storeResult accepts a stage that costs energy only if it is the one noted here. Starting
  // another stage replaces the note.
  dungeon["fighting"] = id;
  return json::object();
}

// Duels between players have no stage, only places for three pets of each side.
json placesOfDuels() {
  constexpr int marker = 54, mapWidth = BasePlan::mapWidth;
  constexpr std::pair<int, int> places[] = {{19, 25}, {17, 23}, {21, 27}};
  json markers = json::object();
  for (const int boss : {0, 1}) {
    for (int order = 0; order < std::ssize(places); ++order) {
      const auto [left, right] = places[order];
      // The other side gets the same places with their coordinates swapped: (19, 25) becomes (25,
      // 19).
      const auto [x, y] = boss ? std::pair{right, left} : std::pair{left, right};
      // Counted from the markers made so far, so the ids run from 1 to 6: 1 to 3 for boss 0 and 4
      // to 6 for boss 1. The same number is the key and the build_id.
      const int id = static_cast<int>(markers.size()) + 1;
      markers[std::to_string(id)] = {
          {"build_id", id}, {"build_type", marker}, {"position", x + y * mapWidth},
          {"level", 1},     {"status", 1},          {"order", order},
          {"boss", boss}};
    }
  }
  return markers;
}

json getMap(Call& call) {
  // This id is answered before stageOf could look for it in the table of stages.
  if (call.text("challenge_id") == "embattle001") {
    return {{"challenge_id", "embattle001"}, {"map", placesOfDuels()}};
  }
  const json stage = stageOf(call);
  const std::string plan = stage["map_id"];
  json buildings = json::object();
  const json base = planIn(call.server.game + "/maps/" + plan + ".txt");
  // The list of the plan becomes an object by build_id; a numeric id of 7 gets the key "7".
  for (const json& building : base["map"]) buildings[building["build_id"].dump()] = building;
  return {{"challenge_id", stage["challenge_id"]},
          {"nickname", stage["name"]},
          {"challenge_name", stage["name"]},
          {"gold", 0},
          {"oil", 0},
          {"iron", 0},
          {"gem", 0},
          {"map", buildings},
          {"hero_list", json::array()}};
}

// Stars only rise.
json storeResult(Call& call) {
  // A stage without a stage_id is practice: its result needs no start before it and brings no
  // fragment of time, but a victory still brings its items.
  const json stage = stageOf(call);
  const int stars = std::clamp(call.number("star"), 0, 3);
  json& dungeon = dungeonOf(call);
  const bool practice = stage.value("stage_id", "").empty();  // it costs no energy to begin
  if (!practice && stage["challenge_id"] != dungeon.value("fighting", ""))
    throw Refusal{-1, "nobody has begun this stage"};
  // With the note gone, a second result for the same start is refused. A practice result clears
  // the note too.
  dungeon.erase("fighting");
  json& record = recordOf(dungeon, stage["challenge_id"]);
  record["star"] = std::max(record["star"].get<int>(), stars);
  // The reply names the stars of this battle, the record the best so far: after three stars, a
  // result of 1 is answered with 1 while the record stays at 3.
  json reply = {{"star", stars}, {"challenge_data", changeOf(call, dungeon, record)}};
  if (stars > 0) reply["items"] = award(call, stage);
  // The new star is stored by now, so the very victory that first wins Volcano_1 can already bring
  // a fragment.
  if (stars > 0 && !practice && thirdMap(dungeon)["isDropItem"] > 0) {
    dungeon["time_fragments"] = dungeon.value("time_fragments", 0) + 1;
  }
  // Worked out again after the fragment was added, so the tenth one shows as canUnlock in this
  // same reply.
  reply["single_map_open_status"] = thirdMap(dungeon);
  return reply;
}

// Asking for a stage that was never begun makes its empty record, so the reply has level_data in
// that case too.
json getStageRecord(Call& call) {
  const std::string id = stageOf(call)["challenge_id"];
  json& dungeon = dungeonOf(call);
  return changeOf(call, dungeon, recordOf(dungeon, id));
}

// The common part of sweep and buySweep, which differ in how the right to sweep is paid for. It
// needs at least one star from a real battle and costs one energy besides; the record gains
// neither stars nor entries.
json swept(Call& call) {
  const json stage = stageOf(call);
  json& dungeon = dungeonOf(call);
  const json record = recordOf(dungeon, stage["challenge_id"]);
  if (record["star"] < 1) throw Refusal{-1, "the stage has not been won"};
  spendEnergy(dungeon);
  return {{"star", record["star"]},
          {"challenge_data", changeOf(call, dungeon, record)},
          {"items", award(call, stage)}};
}

json sweep(Call& call) {
  countOne(call, call.player(), Count::PetSweeps);
  return swept(call);
}

// Those of a new day come first, should the game not know of them yet.
json buySweep(Call& call) {
  if (left(call, call.player(), Count::PetSweeps) > 0)
    countOne(call, call.player(), Count::PetSweeps);
  else
    pay(call.player(), "gem", dungeonOf(call)["buy_raid_cost"]);
  json reply = swept(call);
  reply["res"] = resources(call.player());
  return reply;
}

json buyStageEnergy(Call& call) {
  json& dungeon = dungeonOf(call);
  if (dungeon["energy_num"] < 1) {  // otherwise some has come back since the game last asked
    pay(call.player(), "gem", dungeon["buy_energy_cost"]);
    // Buying fills the energy up to its maximum, not by one. As it happens only below 1, nothing
    // that is left gets lost.
    dungeon["energy_num"] = dungeon["max_energy"];
    dungeon["buy_energy_times"] = dungeon["buy_energy_times"].get<int>() + 1;
  }
  json reply = getDungeon(call);
  reply["res"] = resources(call.player());
  return reply;
}

json getThirdMap(Call& call) {
  return {{"singleChallengeMapOpenStatus", thirdMap(dungeonOf(call))}};
}

json openThirdMap(Call& call) {
  json& dungeon = dungeonOf(call);
  // canUnlock is also 0 before Volcano_1 is won and after the page was opened, so opening it twice
  // is refused like having too few fragments. Opening takes no fragments away.
  if (thirdMap(dungeon)["canUnlock"] < 1) {
    json refused = getThirdMap(call);  // the game tells the reason beside the map's state
    refused.update({{"code", -1}, {"msg", "There are too few fragments of time."}});
    return refused;
  }
  dungeon["third_map_open"] = true;
  return getThirdMap(call);
}

const Operations petDungeon{
    {"pet.getSingleChallengeData", getDungeon},
    {"pet.startSingleChallenge", startStage},
    {"pet.getSingleMapData", getMap},
    {"pet.setChallengeLevelData", storeResult},
    {"pet.setRaidData", getStageRecord},
    {"pet.raidDungeon", sweep},
    {"pet.buyRaid", buySweep},
    {"pet.buyEnergy", buyStageEnergy},
    {"pet.getSingleMapOpenStatus", getThirdMap},
    {"pet.unlockSingleMap", openThirdMap},
};

}  // namespace
