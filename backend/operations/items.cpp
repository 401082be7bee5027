// The bag: where its items lie, and what becomes of those that are used or worked on. The item
// tables say what an item does.
#include "backend/operations/Items.h"
#include "backend/TableRows.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Heroes.h"
#include "backend/operations/Mail.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"
#include "game/rules/Prices.h"

// Stores a player's items as one flat list, in which place 0 means the bag and 1 means worn, and
// carries out what is done with them. The helpers add, take and spend change stacks and return the
// items as they now stand, so that operations can pass these on in their replies. What an item
// does is looked up by its code through rowOf, and the kind found there selects the effect in
// useItem. Worn items are also copied into the hero's equipment_list, which equipItem writes and
// armed brings up to date.
json& bag(Call& call) { return call.player()["items"]["items"]; }

// Returns a copy of the role whose worn items are replaced by their present state in the bag list.
// The equipment_list holds copies from the moment of equipping, while enhance changes the bag's
// item alone; without this a worn sword improved from level 2 to 3 would still show 2. The stored
// role is not touched.
json armed(const json& player) {
  json role = player.at("role");
  if (!role.contains("hero_list")) return role;
  for (json& hero : role["hero_list"]) {
    if (!hero.contains("equipment_list")) continue;
    for (json& worn : hero["equipment_list"]) {
      for (const json& item : player.at("items").at("items")) {
        if (item["item_guid"] == worn["item_guid"]) worn = item;
      }
    }
  }
  return role;
}

// Each kind completes the name of a table, cnf_item_ plus kind. The tables are searched in this
// order, and the first match wins if a code stands in two of them.
static const std::vector<std::string> itemKinds = {
    "equipments",    "consumables", "energies",       "alchemies",       "resshields", "fights",
    "noviceshields", "horns",       "decompositions", "compounds",       "gifts",      "parts",
    "accessories",   "coins",       "hero_soul",      "new_consumables", "resRxchange"};

// The row is a copy with the kind added, since the tables do not say by themselves which of them a
// row came from and useItem and others branch on it.
json rowOf(Call& call, const std::string& code) {
  for (const std::string& kind : itemKinds) {
    for (json row : tableRows(call.server.sample("tables/cnf_item_" + kind + ".json"))) {
      if (row.value("item_code", "") != code) continue;
      row["kind"] = kind;
      return row;
    }
  }
  throw Refusal{-1, "there is no item " + code};
}

std::string itemWith(Call& call, const std::string& picture) {
  for (const std::string& kind : itemKinds) {
    for (const json& row : tableRows(call.server.sample("tables/cnf_item_" + kind + ".json"))) {
      if (row.value("sprite", "") == picture) return row["item_code"];
    }
  }
  throw Refusal{-1, "no item has the picture " + picture};
}

// The reference points into the bag's array. Adding or dropping an item can move the elements, so
// look it up again after such a call, as enhance does.
json& itemOf(Call& call, const json& guid) {
  for (json& item : bag(call)) {
    if (item["item_guid"] == guid) return item;
  }
  throw Refusal{-1, "the player has no item " + guid.dump()};
}

// Finds the lowest gap: with positions 0, 1 and 3 taken it gives 2. Worn items take no room. With
// a capacity of 20 and 0 to 19 taken, the search ends at 20 and is refused.
static int freePlace(Call& call) {
  std::set<int> taken;
  for (const json& item : bag(call)) {
    if (item["place"] == 0) taken.insert(item["position"].get<int>());
  }
  int place = 0;
  while (taken.contains(place)) ++place;
  if (place >= call.player()["items"]["capacity"]) throw Refusal{bagIsFull, "the bag is full"};
  return place;
}

// Tops up a stack only if the whole number fits, and does not split it. With a limit of 99, adding
// 10 to a stack of 85 gives 95, but beside a stack of 95 it opens a new one of 10. Without
// max_stack the limit is 1, so such items lie singly.
json add(Call& call, const std::string& code, int number) {
  const int mostTogether = rowOf(call, code).value("max_stack", 1);
  for (json& item : bag(call)) {
    if (item["item_code"] != code || item["stack"].get<int>() + number > mostTogether) continue;
    item["stack"] = item["stack"].get<int>() + number;
    return item;
  }
  // The new item is built before it is appended, so when freePlace refuses, the list is unchanged.
  bag(call).push_back({{"item_guid", newItemGuid(call)},
                       {"item_code", code},
                       {"level", 0},
                       {"place", 0},
                       {"position", freePlace(call)},
                       {"stack", number}});
  return bag(call).back();
}

std::string newItemGuid(Call& call) {
  json& last = call.player()["items"]["last_id"];
  return std::to_string(nextNumber(last, 1000));
}

// For gifts that must not be lost to a full bag: they go by mail instead, and the empty array
// tells the caller that nothing was added. Other refusals, such as an unknown code, pass through.
json addOrSend(Call& call, const std::string& code, int number) {
  try {
    return json::array({add(call, code, number)});
  } catch (const Refusal& refusal) {
    if (refusal.code != bagIsFull) throw;
    sendMail(call.player(), "This found no room in your bag.",
             {{"items", {{{"item_code", code}, {"stack", number}}}}});
    announceMail(call, call.player());
    return json::array();
  }
}

// Returns the item as it is afterwards. From a stack of 5, taking 2 reports 3; taking all 5
// reports a stack of 0, though the item is gone from the bag. A negative number is refused, as it
// would make the stack grow.
json take(Call& call, const json& guid, int number) {
  json& item = itemOf(call, guid);
  const int left = item["stack"].get<int>() - number;
  if (number < 0 || left < 0) throw Refusal{notEnough, "there are not so many"};
  item["stack"] = left;
  // Copied before the drop, which ends the life of what the reference points to.
  const json told = item;
  if (left == 0) drop(bag(call), "item_guid", guid);
  return told;
}

// Gathers a number from several stacks: for 7 pieces with stacks of 5 and 4 it empties the first
// and takes 2 from the second. Worn items are passed over. Each stack touched appears in the
// result with what is left of it.
json spend(Call& call, const std::string& code, int number) {
  json changed = json::array();
  // The loop runs over a copy, because take removes emptied stacks from the bag itself.
  const json items = bag(call);
  for (const json& item : items) {
    if (number == 0 || item["item_code"] != code || item["place"] != 0) continue;
    const int taken = std::min(number, item["stack"].get<int>());
    changed.push_back(take(call, item["item_guid"], taken));
    number -= taken;
  }
  if (number > 0) {
    throw Refusal{notEnough, fmt::format("{} pieces of {} are missing", number, code)};
  }
  return changed;
}

namespace {

json getItems(Call& call) { return call.player()["items"]; }

json moveItems(Call& call) {
  for (const json& item : call.asked.at("items")) {
    putThere(itemOf(call, item.at("item_guid")), item, {"position"});
  }
  return json::object();
}

// Items say where they are now: at 1 the hero wears them. The bag lists those too.
json equipItem(Call& call) {
  json& worn = heroOf(call, call.number("target_id"))["equipment_list"];
  for (const json& item : call.asked.at("items")) {
    json& own = itemOf(call, item.at("item_guid"));
    putThere(own, item, {"place", "position"});
    // Dropped first in either case, so an item moved from one slot to another is listed once, with
    // its new position, and one taken off disappears.
    drop(worn, "item_guid", own["item_guid"]);
    if (own["place"] == 1) worn.push_back(own);
  }
  return json::object();
}

json deleteItem(Call& call) {
  drop(bag(call), "item_guid", call.asked.at("item_guid"));
  return json::object();
}

// These two are for the developers' tools.
json dropItems(Call& call) {
  call.needDeveloper();
  add(call, call.text("item_code"), std::max(call.number("num"), 1));
  return json::object();
}

json clearItems(Call& call) {
  call.needDeveloper();
  // Place 0 is the bag, so what heroes wear stays.
  drop(bag(call), "place", 0);
  return json::object();
}

rules::BagSettings bagSettings(Call& call) {
  return recordFrom<rules::BagSettings>(call.server.sample("assets/data/ItemAssets.json"));
}

json buyRoom(Call& call) {
  const rules::BagSettings settings = bagSettings(call);
  json& capacity = call.player()["items"]["capacity"];
  if (capacity >= settings.maxCapacity) throw Refusal{-1, "the bag cannot grow"};
  // The price depends on the present capacity, so it must be worked out before the capacity grows.
  pay(call.player(), "gem", rules::priceOfBagRoom(settings, capacity, gemFactor(call)));
  capacity = capacity.get<int>() + settings.boughtCells();
  return {{"gem", call.player()["role"]["gem"]}, {"capacity", capacity}};
}

int experienceOf(Call& call, const json& hero) {  // that leads to the next level
  for (const json& row : tableRows(call.server.sample("tables/cnf_client_heros.json"))) {
    if (heroNamed(row["id"]) == hero["hero_id"] && row["level"] == hero["level"]) {
      return row.value("upgradeExp", 0);
    }
  }
  // Teaching reads 0 as the end of the ladder: no further level can be paid for with experience.
  return 0;
}

int highestLevel(Call& call) {
  const json rows = tableRows(call.server.sample("tables/cnf_client_hero_restriction.json"));
  const int town = call.player()["role"].value("town", 1);
  // Row 0 belongs to town 1, and towns beyond the table share its last row: with 10 rows, town 12
  // gives index 9. The town must be at least 1, or the index runs out of range.
  return rows.at(std::min<std::size_t>(town, rows.size()) - 1)["heroLevel"];
}

json teach(Call& call, int experience) {
  json& hero = heroOf(call, call.number("target_id"));
  int level = hero["level"], owned = hero["exp"].get<int>() + experience;
  const int highest = highestLevel(call);
  if (level >= highest) throw Refusal{fullyGrown, "the hero cannot rise further now"};
  int needed = experienceOf(call, hero);
  // One portion can lift several levels. If level 1 needs 100 and level 2 needs 200, a new hero
  // given 250 reaches level 2 with 150 left over. The new level must be stored before experienceOf
  // is asked again, since it reads it from the hero.
  while (needed > 0 && owned >= needed && level < highest) {
    owned -= needed;
    hero["level"] = ++level;
    needed = experienceOf(call, hero);
  }
  // At the highest level experience is kept up to what the next one needs, and the rest is lost:
  // with 250 left and 200 needed, 200 stay. If there is no next level, it becomes 0.
  hero["exp"] = owned = std::min(owned, needed);
  return {
      {"hero_id", hero["hero_id"]}, {"level", level}, {"need_exp", needed}, {"left_exp", owned}};
}

// The column holds JSON as text, and the value of its first effect is the one that counts.
int effectOf(const json& row) { return json::parse(row.value("effects", "[]")).at(0)["val"]; }

json open(Call& call, const json& row) {
  const json content = json::parse(row["target_items"].get<std::string>());
  // The weights keep the order of the content, so the index drawn from them picks the matching
  // entry.
  std::vector<int> weights;
  for (const json& one : content) weights.push_back(one["rate"]);
  const json& found = content[draw(weights)];
  return give(call, found["item_code"], found.value("stack", 1)).begin().value();
}

json useItem(Call& call) {
  const json guid = call.asked.at("item_guid");
  // Looked up before one is taken, because the last piece leaves the bag and itemOf would no
  // longer find it.
  const json row = rowOf(call, itemOf(call, guid)["item_code"]);
  json reply = {{"item", take(call, guid, 1)}};  // what a chest holds may lie in its place
  if (row["kind"] == "consumables") {
    reply["effect"] = teach(call, effectOf(row));
  } else if (row["kind"] == "energies") {
    call.also("api.getSingleWorldData");  // with what has come back by itself
    json& energy = call.player()["stages"]["energy_num"];
    energy = energy.get<int>() + effectOf(row);
    reply["effect"] = {{"energy_num", energy}};
  } else if (row["kind"] == "alchemies") {
    json& end = heroOf(call, call.number("target_id"))["recover_start_time"];
    // Moves the start of the recovery back, so that more time seems to have passed: 1000 less 300
    // becomes 700. It stops at 0.
    end = std::max(0, end.get<int>() - row["recoverTime"].get<int>());
  } else if (row["kind"] == "gifts") {
    reply["gain_items"] = open(call, row);
  } else if (row["kind"] == "resRxchange") {
    sendMail(call.player(), "The worth of your note.",
             {{resourceNamed(row["exchangeType"]), row["exchangeNum"]}});
    announceMail(call, call.player());
  } else {
    throw Refusal{-1, "this server does not know how to use " + row["item_code"].dump()};
  }
  return reply;
}

// Ordinary items and artifacts have tables of their own. A level without a row ends the improving,
// which is how enhance learns that an item is at its top.
json qualityRow(Call& call, const json& kind, int level) {
  const bool artifact = kind.value("is_artifact", 0) > 0;
  const char* const table = artifact ? "cnf_item_artifact_qualities" : "cnf_item_qualities";
  for (const json& row : tableRows(call.server.sample(fmt::format("tables/{}.json", table)))) {
    if (row["quality"] == kind["quality"] && row["level"] == level) return row;
  }
  throw Refusal{-1, "the item cannot be improved further"};
}

// Improving is dearer for what asks more of its hero.
float priceFactor(Call& call, const json& kind) {
  const char* const type = kind.value("is_artifact", 0) > 0 ? "artifact" : "normal";
  for (const json& row : tableRows(call.server.sample("tables/cnf_enhance_rate.json"))) {
    if (row["type"] == type && row["level"] == kind["level_requirement"]) return row["rate"];
  }
  // Level requirements without a row cost the plain price.
  return 1;
}

// Another one of its kind, on which nobody has worked yet.
json freshCopy(Call& call, const json& item) {
  // Items in the smithing list are spared even at level 0, as they count as worked on.
  const json worked = call.player()["role"].value("smithing_item_list", json::array());
  for (const json& one : bag(call)) {
    const json& guid = one["item_guid"];
    const bool fresh = one["level"] == 0 && std::ranges::none_of(worked, [&](const json& smithed) {
                         return smithed["item_guid"] == guid;
                       });
    if (fresh && one["item_code"] == item["item_code"] && one["place"] == 0 &&
        guid != item["item_guid"]) {
      return guid;
    }
  }
  throw Refusal{-1, "a copy of the item is missing"};
}

// Takes a copy and the price of the next level. The chance is that of the present one.
json enhance(Call& call) {
  // A copy, for taking the second item below may shift the bag's elements. The item is looked up
  // again afterwards to be changed.
  const json item = itemOf(call, call.asked.at("item_guid"));
  const json kind = rowOf(call, item["item_code"]);
  const int level = item["level"];
  // For an item of level 3, row 4 sets the price and row 3 the chance. Asking for row 4 first also
  // refuses an item at its top before anything is paid.
  const json now = qualityRow(call, kind, level), next = qualityRow(call, kind, level + 1);
  pay(call.player(), resourceNamed(next["enhance_required_res_type"]),
      static_cast<int>(priceFactor(call, kind) * next["enhance_required_res_num"].get<float>()));
  const json used = take(call, freshCopy(call, item), 1);
  // The rate is measured against 10000, so 2500 succeeds about one time in four. When it fails,
  // the copy and the price are gone all the same and the item keeps its level.
  const bool works = dice(10000) < now["enhance_rate"];
  json& improved = itemOf(call, item["item_guid"]);
  if (works) improved["level"] = level + 1;
  return {{"result", int(works)},
          {"use_items", json::array({used})},
          {"items", json::array({improved})},
          {"res", resources(call.player())}};
}

// He may have rested enough while the game still asks for gems.
json endSmithsRest(Call& call) {
  json& free = call.player()["items"]["next_decompose_ts"];
  if (free.get<std::int64_t>() > std::int64_t(now()))
    pay(call.player(), "gem", call.number("use_gem"));
  free = 0;
  return {{"gem", call.player()["role"]["gem"]}};
}

// Each thing takes him his time, and gives more the more it was improved.
json takeApart(Call& call) {
  const int rest = bagSettings(call).unitCountDown;
  json& free = call.player()["items"]["next_decompose_ts"];
  if (free.get<std::int64_t>() > std::int64_t(now())) throw Refusal{-1, "the smith rests"};
  json used = json::array(), gained = json::array(), codes = json::array();
  for (const json& guid : call.asked.at("item_guids")) {
    const json item = itemOf(call, guid), row = rowOf(call, item["item_code"]);
    // An item of level 0 yields its parts once, one of level 2 three times; the same factor
    // applies to the resources below.
    const int times = item["level"].get<int>() + 1;
    used.push_back(take(call, guid, 1));
    for (const json& part : json::parse(row.value("item_decompositions", "[]"))) {
      const int number = part["number"].get<int>() * times;
      gained.push_back(add(call, part["item_code"], number));
      codes.push_back({{"item_code", part["item_code"]}, {"num", number}});
    }
    for (const json& part : json::parse(row.value("resouce_decompositions", "[]"))) {
      earn(call.player(), resourceNamed(part["resouce_type"]), part["number"].get<int>() * times);
    }
  }
  // The rest grows with the number of things: 3 of them at 60 seconds each make 180 seconds from
  // now.
  free = std::int64_t(now()) + rest * std::int64_t(used.size());
  return {{"item_codes", codes},
          {"use_items", used},
          {"items", gained},
          {"res", resources(call.player())}};
}

// Makes what a plan describes.
json make(Call& call) {
  const json guid = call.asked.at("item_guid");
  const json plan = rowOf(call, itemOf(call, guid)["item_code"]);
  // The plan itself is used up along with its materials, and heads the list of used items.
  json used = json::array({take(call, guid, 1)});
  for (const json& need : json::parse(plan["require_items"].get<std::string>())) {
    for (const json& one : spend(call, need["item_code"], need["number"])) used.push_back(one);
  }
  for (const json& price : json::parse(plan["require_rescoure"].get<std::string>())) {
    pay(call.player(), resourceNamed(price["res"]), price["number"]);
  }
  return {{"use_items", used},
          {"items", json::array({add(call, plan["target_item_code"], 1)})},
          {"res", resources(call.player())}};
}

json getDailyGifts(Call& call) {
  const json& player = call.player();
  const bool paid = left(call, player, Count::AchievementGems) < 1;
  // Whole division and multiplication cut the time down to the start of its day in UTC: 100000
  // becomes 86400. A player without gifts so far is told day -1.
  return {{"day", player.value("gifts", json{{"day", -1}})["day"]},
          {"time", lastTime(call, player, Count::DailyGift) / 86400 * 86400},
          {"interval", left(call, player, Count::DailyGift)},
          {"achieve", paid ? -1 : achievementsDone(call)}};
}

json takeDailyGift(Call& call) {
  countOne(call, call.player(), Count::DailyGift);
  json& player = call.player();
  const json week = call.server.sample("assets/data/DailyAssets.json").at("dailyCfgs");
  // The stored day is the index of the next gift. In a week of 7, a stored 7 wraps to 0 and 1 is
  // stored for next time. The max keeps a negative day from becoming a negative index.
  const int day = std::max(player.value("gifts", json{{"day", 0}})["day"].get<int>(), 0) %
                  static_cast<int>(week.size());
  player["gifts"] = {{"day", day + 1}};
  json items = json::array();
  for (const json& gift : week[day].value("items", json::array())) {
    items.push_back(add(call, gift["item_code"], gift.value("stack", 1)));
  }
  // A resource that the day does not name counts as 0.
  for (const char* const name : {"gold", "oil", "gem"})
    earn(player, name, week[day].value(name, 0));
  json reply = resources(player);
  reply["items"] = items;
  return reply;
}

const Operations items{
    {"event.getLoginReward", getDailyGifts},
    {"event.receiveLoginRewardV2", takeDailyGift},
    {"item.getItems", getItems},
    {"item.moveItems", moveItems},
    {"item.moveEquipItem", equipItem},
    {"item.deleteItem", deleteItem},
    {"item.buyBag", buyRoom},
    {"item.dropItems", dropItems},
    {"item.clearItems", clearItems},
    {"item.useItem", useItem},
    {"item.enhanceItem170901", enhance},
    {"item.clearDecomposeCD", endSmithsRest},
    {"item.decomposeItems140909", takeApart},
    {"item.compoundItemV2", make},
};

}  // namespace
