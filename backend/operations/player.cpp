// A player's role variables and everything that the game uploads about its player.
#include "backend/Accepted.h"
#include "backend/Gate.h"
#include "backend/TableRows.h"
#include "backend/Texts.h"
#include "backend/operations/Accounts.h"
#include "backend/operations/Alliances.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Endings.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Heroes.h"
#include "backend/operations/Items.h"
#include "backend/operations/Mail.h"
#include "backend/operations/PetFights.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Season.h"
#include "backend/operations/Shields.h"
#include "backend/operations/Uploads.h"
#include "backend/operations/Vip.h"
#include "game/player/Resource.h"
#include "game/rules/Names.h"

// What was a number, a text, a list or a record is read as one later on.
static void needKind(const json& before, const json& value, const std::string& name) {
  const bool same = before.is_number() ? value.is_number() : before.type() == value.type();
  if (!same && !before.is_null())
    throw Refusal{-1, fmt::format("\"{}\" cannot be {}", name, value.dump())};
}

void merge(json& list, const json& records, const char* key) {
  if (!list.is_array()) list = json::array();
  for (const json& record : records) {
    const auto old =
        std::ranges::find_if(list, [&](const json& one) { return one.at(key) == record.at(key); });
    if (old == list.end()) {
      list.push_back(record);
    } else {
      old->update(record);
    }
  }
}

void putThere(json& own, const json& item, std::initializer_list<const char*> names) {
  for (const char* const name : names) {
    needKind(own.at(name), item.at(name), name);
    own[name] = item.at(name);
  }
}

void drop(json& list, const char* key, json value) {
  if (!list.is_array()) return;
  std::erase_if(list.get_ref<json::array_t&>(),
                [&](const json& one) { return one.at(key) == value; });
}

// Spells come as their levels alone, or with their ids.
static json spells(const json& levels) {
  constexpr std::size_t most = 100;
  json spells = json::array();
  for (const json& level : levels) {
    const int id = 801 + static_cast<int>(spells.size());
    spells.push_back(level.is_object() ? level : json{{"avatar_id", id}, {"level", level}});
  }
  return acceptAll(accepted::spell, spells, most);
}

static int numberOf(const json& troops, const json& kind) {
  int number = 0;
  for (const json& one : troops) {
    if (one["avatar_id"] == kind["avatar_id"] && one["level"] == kind["level"])
      number += one["num"].get<int>();
  }
  return number;
}

void takeGone(json& troops, const json& known, const json& left) {
  for (json& one : troops) {
    const int gone = std::max(0, numberOf(known, one) - numberOf(left, one));
    one["num"] = std::max(0, one["num"].get<int>() - gone);
  }
  drop(troops, "num", 0);
}

// Only others send troops there. His game may not know yet of the last ones.
static void keepCastle(json& player, const json& told) {
  const json left = acceptAll(accepted::troops, told, accepted::kindsOfTroops);
  json& troops = player["role"]["castle_soldiers"];
  takeGone(troops, player.value("known_castle", troops), left);
  player["known_castle"] = left;
}

static void keepRole(json& player, const json& changes) {
  constexpr std::size_t mostHeroes = 100;
  json& role = player["role"];
  role.update(accept(accepted::role, changes));
  if (changes.contains("hero_list"))
    merge(role["hero_list"], acceptAll(accepted::hero, changes["hero_list"], mostHeroes),
          "hero_id");
  if (changes.contains("magic_levels")) role["magic_levels"] = spells(changes["magic_levels"]);
  if (changes.contains("castle_soldiers")) keepCastle(player, changes["castle_soldiers"]);
}

// His game may not know yet that others have helped since he began.
static void keepHelp(const json& known, json& building) {
  const int end = known.value("update_end_time", 0), helped = known.value("helped", 0);
  const int told = building.value("update_end_time", 0);
  const auto goesOn = [&](const char* state) {
    return known.value(state, 0) == building.value(state, 0);
  };
  if (goesOn("level") && goesOn("status") && told > end && told <= end + helped)
    building.update({{"update_end_time", end}, {"helped", helped}});
}

void keepBuildings(json& player, const json& changes) {
  json& buildings = player["buildings"];
  for (const json& id : changes.value("build_ids", json::array())) buildings.erase(id.dump());
  const json changed = changes.value("build_list", json::array());
  for (json building : acceptAll(accepted::building, changed, gate::largestCity)) {
    json& known = buildings[building["build_id"].dump()];
    if (known.is_object()) keepHelp(known, building);
    known = std::move(building);
  }
  if (buildings.size() > gate::largestCity) throw Refusal{-1, "no city has so many buildings"};
}

// What stood on buildings that are gone. Pets guard them no more, and bombs come back.
static void clear(Call& call, const json& ids) {
  json& role = call.player()["role"];
  json extra = role.value("map_extra", json::object());
  for (const json& id : ids) {
    if (role.contains("pet")) drop(role["pet"]["pet_defense_list"], "build_id", id);
    for (const json& bomb : extra.value("equip_defense_items", json::array())) {
      if (bomb["build_id"] == id)
        sendMail(call.player(), "The bomb of a building that is gone.",
                 {{"items", {{{"item_code", bomb["item_code"]}, {"stack", 1}}}}});
    }
    for (const auto& [name, list] : extra.items())
      drop(list, name == "wall_runes" ? "wall_uid" : "build_id", id);
  }
  if (!extra.empty()) call.player()["role"]["map_extra"] = extra;
}

void keepOwnBuildings(Call& call) {
  keepBuildings(call.player(), call.asked);
  clear(call, call.asked.value("build_ids", json::array()));
}

// The game does not tell how many war points are left, only for what it paid or got some.
static int spentWarPoints(const json& actions) {
  int spent = 0;
  for (const json& action : actions) {
    if (action.value("type", -1) == RESOURCE_WarPoints) spent += action.value("amount", 0);
  }
  return spent;
}

// Who plays the tutorial spends gems in it, and gets them back at its end.
static void payForLesson(json& player, int spent) {
  json& inLesson = player["lesson_gems"];
  inLesson = (inLesson.is_null() ? 0 : inLesson.get<int>()) + spent;
  if (player["role"].value("tutorial", 0) >= 0) return;
  if (inLesson > 0) sendMail(player, "The gems that your first steps took.", {{"gem", inLesson}});
  player.erase("lesson_gems");
}

static bool isVisible(char32_t letter) {
  static constexpr std::pair<char32_t, char32_t> invisible[] = {
      {0, 0x1F},        {0x7F, 0xA0},     {0xAD, 0xAD},     {0x34F, 0x34F},   {0x61C, 0x61C},
      {0x115F, 0x1160}, {0x1680, 0x1680}, {0x17B4, 0x17B5}, {0x180B, 0x180F}, {0x2000, 0x200F},
      {0x2028, 0x202F}, {0x205F, 0x206F}, {0x2800, 0x2800}, {0x3000, 0x3000}, {0x3164, 0x3164},
      {0xFE00, 0xFE0F}, {0xFEFF, 0xFEFF}, {0xFFA0, 0xFFA0}, {0xFFF0, 0xFFFB}, {0xE0000, 0xE0FFF}};
  return std::ranges::none_of(invisible, [&](const auto& range) {
    return letter >= range.first && letter <= range.second;
  });
}

std::string nameFrom(const std::string& typed, int longest) {
  const std::string name = text::trim(typed);
  const bool fits = text::length(name) <= longest;
  return fits && std::ranges::all_of(text::characters(name), isVisible) ? name : "";
}

static std::string playersName(const std::string& typed) {
  const std::string name = nameFrom(typed, 30);
  return rules::isPlaceholder(name) ? "" : name;
}

static bool isTaken(Call& call, const std::string& name) {
  return std::ranges::any_of(everyone(call), [&](const json& player) {
    return text::equalsIgnoringCase(player["nickname"].get<std::string>(), name) &&
           player["uid"] != call.playerId();
  });
}

// Older games tell a player's first name without asking for it. He is asked again at his next login
// when it is somebody else's.
static json withoutBadNames(Call& call) {
  json changes = call.asked;
  const json& role = call.player()["role"];
  for (const char* const name : {"nickname", "role_name"}) {
    if (!changes.contains(name) || call.text(name) == role.value(name, "")) continue;
    const std::string chosen = playersName(call.text(name));
    changes[name] = chosen;
    if (chosen.empty() || isTaken(call, chosen)) changes.erase(name);
  }
  return changes;
}

static json uploadOwn(Call& call) {
  if (isComputer(call.text("uid"))) return changeComputer(call, false);
  json& player = call.player();
  // Who leaves in the middle of the tutorial tells nothing but how far he has come.
  const bool isOwn = !call.asked.contains("uid") || call.text("uid") == call.playerId();
  if (!isOwn) throw Refusal{-1, "only a player's own state is taken"};
  if (call.number("gem") < 0) throw Refusal{-1, "an upload tells which gems were spent"};
  const bool learned = player["role"].value("tutorial", 0) >= 0;
  keepRole(player, withoutBadNames(call));
  keepOwnBuildings(call);
  // Gems are counted here: the game tells how many it has spent since it last did.
  json& role = player["role"];
  const int gems = role.value("gem", 0);
  role["gem"] = std::max(0, num::toInt(gems - double(call.number("gem"))));
  if (learned) payForLesson(player, gems - role["gem"].get<int>());
  if (const int spent = spentWarPoints(call.asked.value("instructions", json::array()))) {
    role["w_honor"] = std::max(0, role.value("w_honor", 0) - spent);
  }
  // The boost that runs stays: the game does not tell of it.
  if (call.asked.contains("trainingQueue"))
    player["training"].update(accept(accepted::training, call.asked["trainingQueue"]));
  if (call.asked.contains("tutorial_data")) keepMissions(player, call.asked["tutorial_data"]);
  // Goods that were bought, each with the time from which on it cools down. All but shields the
  // game has paid for already.
  const auto bought = call.asked.value("item_list", std::vector<int>());
  for (const int item : bought) {
    buyShield(call, item);
    merge(player["bought"], {{{"shop_code", item}, {"last_buy_time", std::int64_t(now())}}},
          "shop_code");
  }
  if (call.asked.contains("timestamp")) endShield(player, call.number("timestamp"));
  return {{"gem", role["gem"]}, {"item", bought}, {"ui_hero_soul_list", newlyUsableSouls(call)}};
}

static json roleVariables(const json& role, const std::string& names) {
  json reply = json::object();
  for (const std::string& name : text::split(names, ',')) {
    if (role.contains(name)) reply[name] = role[name];
  }
  return reply;
}

static json getRoleVariables(Call& call) {
  const std::string names = call.text("var_name");
  if (!isComputer(call.text("uid"))) {
    json role = armed(call.named());
    role["trainingQueue"] = call.named()["training"];  // visitors see who waits in the camps
    return roleVariables(role, names);
  }
  call.playerId();
  return roleVariables(opponentOf(call, call.text("uid")), names);
}

static json getProfile(Call& call) {
  json profile = call.player()["profile"];
  profile["title"] = titleFor(call.server, call.player(), profile.value("avatar_title", 0));
  return profile;
}

static bool isFirst(Call& call) {
  const std::vector<json> players = everyone(call);
  const auto points = [](const json& player) { return player["achieve_point"].get<int>(); };
  return std::ranges::max_element(players, {}, points)->at("uid") == call.playerId();
}

static bool isChampion(Call& call) {
  if (!Season::isKnown(call, "players")) return false;
  const json best = Season(call, "players", Season::Stays).lastBest();
  return !best.empty() && best[0]["uid"] == call.playerId();
}

static bool deserves(Call& call, const json& honor) {
  const json& player = call.player();
  const json& role = player["role"];
  return role.value("achieve_point", 0) >= honor.value("points", 0) &&
         role.value("town", 1) >= honor.value("town", 0) &&
         vipLevel(call, player) >= honor.value("vip", 0) &&
         (!honor.contains("rank") || isFirst(call)) &&
         (!honor.contains("champion") || isChampion(call)) &&
         (!honor.contains("war") || player.value("war_led", false));
}

// What the player owns of avatars, frames and titles, and the choice of one. What was earned stays.
static json& owned(Call& call, const char* kind) {
  json& list = call.player()[kind];
  const json honors = call.server.sample("honors.json")[kind];
  for (const json& honor : honors) {
    const bool has =
        std::ranges::any_of(list, [&](const json& one) { return one["id"] == honor["id"]; });
    if (has || !deserves(call, honor)) continue;
    list.push_back({{"id", honor["id"]}, {"expiration", -1}});
  }
  return list;
}

static json getAvatars(Call& call) { return {{"avatar_list", owned(call, "avatars")}}; }
static json getFrames(Call& call) { return {{"avatar_frame_list", owned(call, "frames")}}; }
static json getTitles(Call& call) {
  json titles = owned(call, "titles");
  for (json& title : titles) title["title"] = titleFor(call.server, call.player(), title["id"]);
  return {{"avatar_title_list", titles}};
}

static json choose(Call& call, const char* kind, const char* kinds, int refused) {
  const int id = call.number((std::string(kind) + "_id").c_str());
  if (std::ranges::none_of(owned(call, kinds), [&](const json& one) { return one["id"] == id; }))
    throw Refusal{refused, "it is not the player's"};
  call.player()["profile"][kind] = id;
  return {{kind, id}};
}
static json setAvatar(Call& call) { return choose(call, "avatar", "avatars", -39001); }
static json setFrame(Call& call) { return choose(call, "avatar_frame", "frames", -39002); }
static json setTitle(Call& call) {
  json reply = choose(call, "avatar_title", "titles", -39003);
  reply["title"] = titleFor(call.server, call.player(), reply["avatar_title"]);
  return reply;
}

static constexpr int nameTaken = -39004;

static json rename(Call& call) {
  const std::string name = playersName(call.text("nickname"));
  if (name.empty()) throw Refusal{-1, "this name cannot be used"};
  if (isTaken(call, name)) throw Refusal{nameTaken, "somebody else is called " + name};
  call.player()["role"]["nickname"] = name;
  return {{"nickname", name}};
}

// A new player's first name. He reads the answer as it stands.
static json checkName(Call& call) {
  try {
    return rename(call);
  } catch (const Refusal& refusal) {
    const bool taken = refusal.code == nameTaken;
    return {{"code", refusal.code},
            {"msg", taken ? "Somebody else has this name." : "This name cannot be used."}};
  }
}

static json changeName(Call& call) {
  if (call.player()["profile"]["is_name_changed"] == 1)
    throw Refusal{-1, "a name can be changed once"};
  json reply = rename(call);
  reply["is_name_changed"] = call.player()["profile"]["is_name_changed"] = 1;
  return reply;
}

// What wars and achievements have brought or cost counts from the next login on: a game that is
// open would upload the former number over it.
static void countWhatIsDue(json& player) {
  const json due = player.value("due", json::object());
  for (const auto& [points, number] : due.items()) {
    earn(player, points, number);
    player["role"][points] = std::max(0, player["role"][points].get<int>());
  }
  player.erase("due");
}

// What a game reads at its start comes at once: the answers to all of these.
static json loginBatch(Call& call) {
  static const std::vector<std::pair<const char*, const char*>> parts = {
      {"getItems", "item.getItems"},
      {"getAchievements", "mission.getAchievements"},
      {"getMissions", "mission.getMissions"},
      {"getSinglePlayData", "api.getSinglePlayData"},
      {"getUserChallenge", "union.getUserChallenge"},
      {"getAccBuildings", "api.getAccBuildings"},
      {"getUpwardConfig", "Upward.getUpwardConfig"},
      {"getEquips", "Blessing.getEquips"},
      {"getProfile", "api.getProfile"},
      {"getHelpStatus", "union.getHelpStatus"},
      {"trainingQueue", "train.getTrainingQueue"},
      {"tutorial_data", "tut.gettutorialdata"},
  };
  settleApart("the raid of player " + call.playerId(),  // no game goes on with it
              [&] { breakOffRaid(call, call.player()); });
  settleEndings(call);
  countWhatIsDue(call.player());
  settleApart("the honors of player " + call.playerId(), [&] {  // also when he never looks at them
    for (const char* const kind : {"avatars", "frames", "titles"}) owned(call, kind);
  });
  giveBackChallenge(call);  // the game may have ended just after it was paid
  json reply = json::object();
  reply["getRoleVar"] =
      roleVariables(armed(call.player()), call.asked.at("getRoleVar").at("var_name"));
  call.player()["known_castle"] = call.player()["role"]["castle_soldiers"];
  reply["getShops"] = {{"vipShop", vipShip(call)}};
  drop(call.player()["role"]["pet"]["pet_soul_list"], "stack", 0);  // of older records
  reply["pet"] = call.player()["role"]["pet"];
  reply["skin_list"] = call.player().value("skins", json::array());
  reply["getPetSinglePlayData"] = call.also("pet.getSingleChallengeData")["singleChallengeData"];
  if (const json tombs = call.player().value("tombstones", json()); !tombs.empty())
    reply["tombstone"] = std::prev(tombs.end()).value();  // there is no room for all
  for (const auto& [part, operation] : parts) reply[part] = call.also(operation);
  call.server.forgetPushed(call.playerId());
  return reply;
}

// What belongs together, and everything that a game still had to say when it ended.
static json batch(Call& call) {
  constexpr std::size_t most = 100;
  constexpr double longest = 2;  // seconds of work, for all others wait
  const double begun = gate::secondsOfWork();
  call.playerId();
  if (call.asked.at("apis").size() > most) throw Refusal{-1, "these are too many requests"};
  json results = json::object();
  call.server.players.saveTogether([&] {
    for (const json& one : call.asked.at("apis")) {
      const std::string name = one.at("api_name");
      const bool fits = name != "batch.sendAllMessages" && !asksForSecrets(name) &&
                        gate::secondsOfWork() - begun < longest;
      results[name] = fits ? answer(call.server, one)
                           : json{{"code", -1}, {"error", name + " is too much for this batch"}};
    }
  });
  return {{"results", results}};
}

static const Operations player{
    {"api.cmdsCall", uploadOwn},
    {"api.getRoleVar", getRoleVariables},
    {"api.getProfile", getProfile},
    {"api.loginCmdCalls", loginBatch},
    {"batch.sendAllMessages", batch},
    {"api.getAvatarList", getAvatars},
    {"api.getAvatarFrameList", getFrames},
    {"api.getAvatarTitleList", getTitles},
    {"api.setAvatar", setAvatar},
    {"api.setAvatarFrame", setFrame},
    {"api.setAvatarTitle", setTitle},
    {"player.changeName", changeName},
    {"player.checkNickNameFromTutorial", checkName},
};
