// What an attack takes from the player who is attacked. The attacker's game tells it, several times
// in a battle; whatever an attack cannot do to a city is left out.
#include "backend/Accepted.h"
#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Shields.h"
#include "backend/operations/Uploads.h"
#include "game/objects/QELObjectID.h"
#include "game/rules/Loot.h"

namespace {

int numberIn(const json& record, const char* name, int absent = 0) {
  const json value = record.value(name, json());
  return value.is_number() ? num::toInt(value.get<double>()) : absent;
}

// The stores of a town center's level give up no more than the table says.
int mostLoot(Call& call, const json& role, int stored) {
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_robresourcelimit.json"))) {
    if (row.value("type", "") != "Normal" || row.value("level", 0) != numberIn(role, "town", 1))
      continue;
    const int most = row.at("garageRobMaxCount");
    return std::min(num::toInt(std::ceil(stored * rules::lootShare)), most);
  }
  return 0;
}

json& lossOf(json& losses, const json& role, const char* name) {
  json& loss = losses[name];
  if (loss.is_null()) loss = {{"before", numberIn(role, name)}, {"taken", 0}};
  return loss;
}

// The game tells what is left. What has changed since it last did counts, so that nothing is lost
// that came in meanwhile. All attackers together take no more than one could. Then the player has a
// shield.
void takeResource(Call& call, json& record, json& defender, const json& told, const char* name) {
  constexpr int rounding = 20;  // each building rounds its part up
  if (!told.contains(name)) return;
  json& role = defender["role"];
  json& loss = lossOf(record["losses"], role, name);
  json& all = lossOf(defender["robbed"], role, name);
  const int former = loss["taken"], earlier = all["taken"].get<int>() - former;
  const int share = mostLoot(call, role, all["before"]);
  const int most = std::max(0, share + rounding - earlier);
  const int taken = std::clamp(loss["before"].get<int>() - numberIn(told, name), 0, most);
  role[name] = std::max(0, numberIn(role, name) - taken + former);
  loss["taken"] = taken;
  all["taken"] = earlier + taken;
  if (taken > 0 && earlier + taken >= share) shield(call, defender, 1);
}

// What was taken counts from the player's last login, or from his last shield.
void countAnew(json& defender) {
  const json shield = defender["role"].value("shield_end_time", json(0));
  json& robbed = defender["robbed"];
  if (!robbed.is_object() || robbed.value("since", json()) != shield) robbed = {{"since", shield}};
}

// A vault gets back part of the gold that was taken.
void fillVault(json& record, json& role, const json& told) {
  constexpr const char* name = "vault_capacity";
  if (!told.contains(name)) return;
  json& before = record["losses"][name];
  if (before.is_null()) before = numberIn(role, name);
  const int held = before, taken = record["losses"].value("gold", json::object()).value("taken", 0);
  role[name] = std::clamp(numberIn(told, name), held, held + taken);
}

bool isOnGuard(const json& defender, const json& hero) {
  const auto isHis = [&](const json& post) {
    return post.value("hero_id", json()) == hero["hero_id"];
  };
  return hero.value("position", -1) != -1 || std::ranges::any_of(defender["buildings"], isHis);
}

void hurtHeroes(json& defender, const json& told) {
  constexpr int longestRest = 1800;
  json& heroes = defender["role"]["hero_list"];
  for (const json& hurt : told.value("hero_list", json::array())) {
    for (json& hero : heroes) {
      if (hero["hero_id"] != numberIn(hurt, "hero_id", -1) || !isOnGuard(defender, hero)) continue;
      hero["hp"] = std::max(0, numberIn(hurt, "hp"));
      const std::int64_t latest = std::int64_t(now()) + longestRest;
      hero["recover_start_time"] =
          std::clamp<std::int64_t>(numberIn(hurt, "recover_start_time"), 0, latest);
    }
  }
}

// The troops that the attacker has seen in the alliance castle come out and fall.
void takeCastleTroops(json& record, json& role, const json& told) {
  if (!told.contains("castle_soldiers") || !record.contains("castle_seen")) return;
  const json left = acceptAll(accepted::troops, told["castle_soldiers"], accepted::kindsOfTroops);
  const json seen = record["castle_seen"];
  takeGone(role["castle_soldiers"], seen, left);
  takeGone(record["castle_seen"], seen, left);
}

// A collector tells since when it has gathered what lies in it. As of gold and food, all attackers
// together take no more than one could.
void robCollector(Call& call, json& defender, json& collector, const json& told) {
  constexpr const char* name = "last_clear_time";
  if (!told.contains(name)) return;
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_noattacks.json"))) {
    const bool mine = row["id"] == "BID_GoldMine", farm = row["id"] == "BID_Farm";
    const int kind = mine ? BID_GoldMine : farm ? BID_Farm : 0;
    if (kind != collector["build_type"] || row.value("level", 0) != collector["level"]) continue;
    const double full = row["resourceMax"].get<double>() / row["resourcePerHour"].get<double>();
    const std::int64_t since = numberIn(collector, name);
    const double held = std::clamp(now() - double(since), 0.0, full * 3600);
    // One that works faster for a while holds as much after half of the time.
    json& latest = defender["robbed"]["collectors"][collector["build_id"].dump()];
    if (latest.is_null()) latest = std::int64_t(now() - held * (1 - rules::lootShare) / 2);
    if (latest <= since) return;
    collector[name] =
        std::clamp<std::int64_t>(numberIn(told, name), since, latest.get<std::int64_t>());
  }
}

void damageBuildings(Call& call, json& defender, const json& told) {
  json& buildings = defender["buildings"];
  for (const json& lost : told.value("build_ids", json::array())) {
    const auto trap = buildings.find(lost.dump());
    if (trap != buildings.end() && isTrap(trap->value("build_type", 0))) buildings.erase(trap);
  }
  for (const json& damaged : told.value("build_list", json::array())) {
    const auto building = buildings.find(damaged.value("build_id", json()).dump());
    if (building == buildings.end()) continue;
    robCollector(call, defender, *building, damaged);
    constexpr const char* shots = "active_times_left";
    if (building->contains(shots) && damaged.contains(shots)) {
      (*building)[shots] = std::clamp(numberIn(damaged, shots), 0, numberIn(*building, shots));
    }
  }
}

// Of what is mounted on buildings, only some things are used up by their blow.
void useUpBombs(Call& call, json& role, const json& told) {
  if (told.empty() || !role.contains("map_extra")) return;
  json& bombs = role["map_extra"]["equip_defense_items"];
  const json rows = tableRows(call.server.sample("tables/cnf_item_defense_bombs.json"));
  const auto strikesOnce = [&](const json& bomb) {
    return std::ranges::any_of(rows, [&](const json& row) {
      return row["item_code"] == bomb["item_code"] && row.value("once_only", 0) > 0;
    });
  };
  if (!bombs.is_array()) return;
  std::erase_if(bombs.get_ref<json::array_t&>(), [&](const json& bomb) {
    return std::ranges::find(told, bomb.value("build_id", json())) != told.end() &&
           strikesOnce(bomb);
  });
}

// Where attackers have fallen: each leaves something to the defender.
void keepTombstones(Call& call, const json& record, json& defender, const json& told) {
  const json left = accept(accepted::tombstone, told);
  const int most = gameplay(call, "MaxTombstones") + 1;  // the game stops behind that number
  const auto dead = std::ssize(left["dead_army"]);
  if (dead > 0 && dead <= most)
    defender["tombstones"][record["battle_id"].get<std::string>()] = left;
}

}  // namespace

json* attackedBy(Call& call, const json& record) {
  const std::string defender = record["defense_uid"];
  const Server::Attack* const attack = call.server.attackOn(defender);
  const json& battles = call.player()["battles"];  // the last one is this attack
  const bool own = attack && attack->attacker == call.playerId() &&
                   record["battle_id"] == std::prev(battles.end()).key();
  return own ? call.server.players.find(defender) : nullptr;
}

void takeLosses(Call& call, json& record, const json& told) {
  json* const defender = attackedBy(call, record);
  if (!defender) return;
  json& role = (*defender)["role"];
  const json changes = told.value("setRoleVar", json::object());
  if (!record.contains("losses")) countAnew(*defender);
  takeResource(call, record, *defender, changes, "gold");
  takeResource(call, record, *defender, changes, "oil");
  fillVault(record, role, changes);
  hurtHeroes(*defender, changes);
  takeCastleTroops(record, role, changes);
  damageBuildings(call, *defender, told.value("setAndDeleteBuildDatas", json::object()));
  useUpBombs(call, role, told.value("setAndDeleteDefenseItems", json::array()));
  if (told.contains("tombstone")) keepTombstones(call, record, *defender, told["tombstone"]);
}
