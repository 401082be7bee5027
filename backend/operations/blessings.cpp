// Blessings: the gods give them for gold, the player wears, composes or sells them. The tables say
// what each god gives. New ones lie on a tray, place 0, until they go into the bag, place 1; worn
// ones are at 2 to 4.
#include "backend/TableRows.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

namespace {

// A request is carried out on the one item list in the player's state, where an item's place field
// says whether it is on the tray, in the bag or worn, so moving one means rewriting its fields and
// not shifting it between lists. Asking a god adds an item to the tray, keeping gives it a bag
// position, wearing swaps it with what was there, and composing folds one item into another and
// drops the first. Handlers refuse by throwing Refusal. Copies from at() serve for reading and
// replies, while changes go through the references of ownBlessing() or all().
constexpr int traySize = 18, bagSize = 40;
constexpr int onTray = 0, inBag = 1, onHero = 2, onTroops = 3, onBuilding = 4;
constexpr int highestLevel = 15;

// An empty name gives the table of kinds, "_price" the gods in order of rank, and "_exp" the
// experience by quality and level.
json table(Call& call, const std::string& name) {
  return tableRows(call.server.sample("tables/cnf_blessing" + name + ".json"));
}

json& state(Call& call) { return call.player()["blessings"]; }

// A player without blessings yet gets an empty array here, so callers can loop and push without
// checking.
json& all(Call& call) {
  json& items = state(call)["items"];
  if (!items.is_array()) items = json::array();
  return items;
}

// Gives copies, so changing them leaves the player as he was. A player with no blessings at all
// gives an empty array.
json at(const json& player, int place) {
  const json items = player.value("blessings", json::object()).value("items", json::array());
  json found = json::array();
  for (const json& item : items) {
    if (item["place"] == place) found.push_back(item);
  }
  return found;
}
json at(Call& call, int place) { return at(call.player(), place); }

// Looks in every place, tray, bag and worn alike. The reference points into the item list, so it
// must not be used after an item has been added or dropped.
json& ownBlessing(Call& call, const json& guid) {
  for (json& item : all(call)) {
    if (item["item_guid"] == guid) return item;
  }
  throw Refusal{-30004, "the player has no blessing " + guid.dump()};
}

// Takes the lowest gap: with 0, 1 and 3 taken it gives 2. Positions count from 0, so reaching size
// means that the place is full.
int freePosition(Call& call, int place, int size) {
  std::set<int> taken;
  for (const json& item : at(call, place)) taken.insert(item["position"].get<int>());
  int position = 0;
  while (taken.contains(position)) ++position;
  if (position >= size) {
    throw Refusal{place == inBag ? -30002 : -30003, "there is no room for more blessings"};
  }
  return position;
}

// The first god always listens; others wait until the one before, or diamonds, have called them.
// Each goes on listening until he is asked.
json& called(Call& call) {
  // A single number stored here becomes a list of one; anything else that is no list becomes an
  // empty one.
  json& ranks = state(call)["called"];
  if (!ranks.is_array()) ranks = ranks.is_number() ? json::array({ranks}) : json::array();
  return ranks;
}

bool listens(Call& call, int rank) {
  return rank == 1 || std::ranges::find(called(call), json(rank)) != called(call).end();
}

// The check keeps a rank from being listed twice, and rank 1 from being listed at all.
void callGod(Call& call, int rank) {
  if (!listens(call, rank)) called(call).push_back(rank);
}

// One flag for each row of the price table, so index 0 belongs to the first god as long as the
// rows are sorted by rank.
json listening(Call& call) {
  json gods = json::array();
  for (const json& god : table(call, "_price"))
    gods.push_back(listens(call, god["rank"]) ? "1" : "0");
  return gods;
}

// Only builds the item: the caller must still add it to the list. A full tray makes freePosition()
// refuse here.
json blessingOf(Call& call, int quality) {
  std::vector<json> kinds;
  for (const json& row : table(call, "")) {
    if (row["quality"] == quality) kinds.push_back(row);
  }
  return {{"item_guid", std::to_string(nextNumber(state(call)["last_id"]))},
          {"item_code", kinds.at(dice(static_cast<int>(kinds.size())))["ID"]},
          {"place", onTray},
          {"position", freePosition(call, onTray, traySize)},
          {"level", 1},
          {"quality", quality},
          {"exp", 0},
          {"target_id", ""}};
}

// Refuses before anything is paid or counted: who asks often keeps what he had until then.
json askGod(Call& call, const json& god) {
  const json blessing = blessingOf(call, draw(god["chances"]));
  if (left(call, call.player(), Count::Blessings) > 0)
    pay(call.player(), resourceNamed(god["sale_type1"]), god["sale"]);
  countOne(call, call.player(), Count::Blessings);
  all(call).push_back(blessing);
  const int rank = god["rank"];
  // He is taken off before the next one is called. For rank 1 this changes nothing, as listens()
  // accepts it without the list.
  std::erase(called(call).get_ref<json::array_t&>(), json(rank));
  if (dice(100) < god["next"]) callGod(call, rank + 1);
  return blessing;
}

json blessed(Call& call, const json& items) {
  return {{"open_blessing", listening(call)},
          {"items", items},
          {"gold", call.player()["role"]["gold"]},
          {"res", resources(call.player())}};
}

// The rank is checked before it is used as a row index, so 0 or a negative number is refused
// unless it has been called.
json bless(Call& call) {
  const int rank = call.number("no_id");
  if (!listens(call, rank)) throw Refusal{-30001, "this god does not listen now"};
  return blessed(call, json::array({askGod(call, table(call, "_price").at(rank - 1))}));
}

// The last one of those who listen from the first god on, as the window reckons.
int lastInRow(Call& call) {
  const json gods = listening(call);
  // gods[rank] is the flag of the god after rank. With flags 1, 1, 0, 1 the result is 2: the
  // fourth one listens, but the gap stops the count.
  int rank = 1;
  while (rank < std::ssize(gods) && gods[rank] == "1") ++rank;
  return rank;
}

// Until something runs out.
json blessOften(Call& call) {
  json items = json::array();
  const json gods = table(call, "_price");
  for (int i = 0; i < traySize; ++i) {
    try {
      // The god is chosen anew each round, since asking one silences him and may call the next.
      items.push_back(askGod(call, gods.at(lastInRow(call) - 1)));
    } catch (const Refusal&) {
      // A refusal on the first round goes to the player; a later one just ends the row, and what
      // was gained so far is kept and returned.
      if (items.empty()) throw;
      break;
    }
  }
  return blessed(call, items);
}

json payForGod(Call& call) {
  for (const json& god : table(call, "_price")) {
    // A negative sale_type2 marks a god who can't be called for diamonds. The first row without it
    // decides, and later rows are not looked at.
    if (god["sale_type2"] < 0) continue;
    // If he listens already, nothing is paid and the reply just shows the present state.
    if (!listens(call, god["rank"])) pay(call.player(), "gem", god["sale2"]);
    callGod(call, god["rank"]);
    return {{"open_blessing", listening(call)}, {"gem", call.player()["role"]["gem"]}};
  }
  throw Refusal{-1, "no god comes for diamonds"};
}

json getWindow(Call& call) {
  return {{"open_blessing", listening(call)},
          {"lottery_bag", at(call, onTray)},
          {"lottery_bag_size", traySize},
          {"bag_free_place", bagSize - at(call, inBag).size()},
          {"vip_times", left(call, call.player(), Count::Blessings)},
          {"gem", call.player()["role"]["gem"]},
          {"gold", call.player()["role"]["gold"]}};
}

// The items must be copies, since drop() changes the list they were found in while this loop still
// runs.
json sellBlessings(Call& call, const json& items) {
  const json kinds = table(call, "");
  for (const json& item : items) {
    for (const json& kind : kinds) {
      if (kind["ID"] == item["item_code"]) earn(call.player(), "gold", kind["sale"]);
    }
    drop(all(call), "item_guid", item["item_guid"]);
  }
  return {{"items", items}, {"gold", call.player()["role"]["gold"]}};
}

// One unknown guid refuses the whole request, before the caller has changed anything.
json named(Call& call) {
  json items = json::array();
  for (const json& guid : call.asked.at("items")) items.push_back(ownBlessing(call, guid));
  return items;
}

// Poor ones are worth their price only, but for sparks: others grow by them.
json onTrayWith(Call& call, bool good) {
  constexpr int spark = 3;
  const json kinds = table(call, "");
  json items = json::array();
  for (const json& item : at(call, onTray)) {
    const bool isSpark = std::ranges::any_of(kinds, [&](const json& kind) {
      return kind["ID"] == item["item_code"] && kind.value("type", 0) == spark;
    });
    // A spark of quality 1 counts as good, any other kind of quality 1 as poor. Each item on the
    // tray thus falls into exactly one of the two groups.
    if ((item["quality"] > 1 || isSpark) == good) items.push_back(item);
  }
  return items;
}

// Items are found by guid wherever they lie, which is why one handler serves both the tray and the
// bag.
json sellNamed(Call& call) { return sellBlessings(call, named(call)); }

json sellPoor(Call& call) { return sellBlessings(call, onTrayWith(call, false)); }

json keep(Call& call, const json& items) {
  json kept = json::array();
  for (const json& item : items) {
    json& record = ownBlessing(call, item["item_guid"]);
    // The position must be found while the item is still on the tray. Once its place says bag, its
    // old tray position would count as taken there.
    record["position"] = freePosition(call, inBag, bagSize);
    record["place"] = inBag;
    kept.push_back(record);
  }
  return {{"items", kept}};
}

json keepNamed(Call& call) { return keep(call, named(call)); }

json keepGood(Call& call) {
  json items = onTrayWith(call, true);
  // With 38 in the bag and 5 good ones on the tray, only the first 2 are kept. Cutting the list
  // beforehand spares keep() from refusing halfway.
  const std::size_t room = bagSize - at(call, inBag).size();
  while (items.size() > room) items.erase(items.size() - 1);
  return keep(call, items);
}

json getWorn(Call& call) { return wornBlessings(call.player()); }

void composeByItself(Call& call);

json getBag(Call& call) {
  // Comes first, so that the reply shows the bag as it is after composing.
  composeByItself(call);
  json reply = getWorn(call);
  reply["player_bag"] = at(call, inBag);
  reply["bag_size"] = bagSize;
  return reply;
}

json move(Call& call) {
  for (const json& item : call.asked.at("items")) {
    putThere(ownBlessing(call, item.at("item_guid")), item, {"position"});
  }
  return json::object();
}

// What was worn there goes into the bag, where the new one has just left room.
json wear(Call& call) {
  // A copy, because the loop below needs the place and position the item had before it was put on.
  const json chosen = ownBlessing(call, call.asked.at("target_item_guid"));
  json taken = json::array();
  for (json& item : all(call)) {
    if (item["place"] != call.number("place") || item["position"] != call.number("position") ||
        item["target_id"] != call.text("target_id")) {
      continue;
    }
    // From the bag, the two simply swap: if the new one lay at 7, the old one goes to 7. From
    // elsewhere no bag position becomes free, so one is searched for, and a full bag refuses
    // before this item is changed.
    item["position"] = chosen["place"] == inBag ? chosen["position"].get<int>()
                                                : freePosition(call, inBag, bagSize);
    item["place"] = inBag;
    item["target_id"] = "";
    taken.push_back(item);
  }
  json& worn = ownBlessing(call, call.asked.at("target_item_guid"));
  for (const char* name : {"place", "position"}) worn[name] = call.number(name);
  worn["target_id"] = call.text("target_id");
  return {{"equip_item", worn}, {"be_unequip_item", taken}};
}

json takeOff(Call& call) {
  json& item = ownBlessing(call, call.asked.at("target_item_guid"));
  item["place"] = inBag;
  item["position"] = call.number("bag_position");
  item["target_id"] = "";
  return {{"be_unequip_item", json::array({item})}};
}

json experienceRow(Call& call, const json& item) {
  for (const json& row : table(call, "_exp")) {
    if (row["quality"] == item["quality"]) return row;
  }
  throw Refusal{-1, "the experience table lacks a quality"};
}

// For a level 3 item, "LV_EAT_" reads the column LV_EAT_3. A missing column counts as 0.
int column(const json& row, const std::string& name, const json& item) {
  return row.value(name + item["level"].dump(), 0);
}

// The better one takes in the other. Gives the one that is left.
json compose(Call& call, const json& used, const json& target) {
  json &first = ownBlessing(call, used), &second = ownBlessing(call, target);
  // On equal quality the target stays; level plays no part in the choice.
  const bool secondStays = second["quality"] >= first["quality"];
  json &stays = secondStays ? second : first, &goes = secondStays ? first : second;
  if (stays["level"] >= highestLevel) throw Refusal{fullyGrown, "the blessing is fully grown"};
  // What is taken in gives its own collected experience plus the table's worth for its quality and
  // level.
  int exp = stays["exp"].get<int>() + goes["exp"].get<int>() +
            column(experienceRow(call, goes), "LV_EAT_", goes);
  const json needed = experienceRow(call, stays);
  // One merge can bring several levels. Say 80 points at level 3, where LV_3 is 60 and LV_4 is
  // 100: level 4 is reached with 20 left over. At the highest level the rest stays in exp.
  while (stays["level"] < highestLevel && exp >= column(needed, "LV_", stays)) {
    exp -= column(needed, "LV_", stays);
    stays["level"] = stays["level"].get<int>() + 1;
  }
  stays["exp"] = exp;
  stays["place"] = first["place"].get<int>();  // there the player put them together
  stays["position"] = first["position"].get<int>();
  // Copied before the drop, since removing an element can shift the others and leave the
  // references pointing at the wrong item.
  const json left = stays;
  drop(all(call), "item_guid", json(goes["item_guid"]));
  return left;
}

json composeNamed(Call& call) {
  return {{"item", compose(call, call.asked.at("item_guid"), call.asked.at("target_item_guid"))}};
}

// Those in the bag up to that quality become part of the best one that can still grow, and once it
// is fully grown, of the next one.
json composeUpTo(Call& call, int quality) {
  std::vector<json> bag = at(call, inBag);
  if (bag.empty()) throw Refusal{-30004, "the bag is empty"};
  std::erase_if(bag, [](const json& item) { return item["level"] >= highestLevel; });
  if (bag.empty()) throw Refusal{fullyGrown, "all blessings are fully grown"};
  // Best quality first, then highest level: (3,5), (3,2), (2,9). The front one is therefore never
  // of lower quality than those it meets later, so it is the one that stays in compose().
  std::ranges::stable_sort(bag, std::greater(), [](const json& item) {
    return std::pair(item["quality"].get<int>(), item["level"].get<int>());
  });
  json best = bag.front();
  for (std::size_t i = 1; i < bag.size(); ++i) {
    if (best["level"] >= highestLevel) {
      // The next in order takes over whatever its quality, and is not used up itself. It can still
      // grow, as fully grown ones were removed above.
      best = bag[i];
    } else if (bag[i]["quality"] <= quality) {
      // The result replaces best, so that the next round sees its new level. One above the limit
      // is passed over and stays in the bag.
      best = compose(call, bag[i]["item_guid"], best["item_guid"]);
    }
  }
  return best;
}

// As the player has set it.
void composeByItself(Call& call) {
  const int quality = state(call).value("max_quality", 1);
  // The default of 1 switches this off. With 2, items of quality 1 and 2 are used up.
  if (quality < 2 || at(call, inBag).empty()) return;
  try {
    composeUpTo(call, quality);
  } catch (const Refusal&) {  // the best one is fully grown
  }
}

json composeAll(Call& call) {
  // The largest int as limit lets every quality be used up, whatever the player has set for
  // composing by itself.
  const json best = composeUpTo(call, std::numeric_limits<int>::max());
  return {{"player_bag", at(call, inBag)}, {"item", best}};
}

json getQuality(Call& call) { return {{"max_quality", state(call).value("max_quality", 1)}}; }

json setQuality(Call& call) {
  state(call)["max_quality"] = call.number("max_quality");
  return json::object();
}

}  // namespace

// Takes a player instead of a call, and stands outside the unnamed namespace, so that code
// elsewhere can ask for any player's worn blessings.
json wornBlessings(const json& player) {
  return {{"equip", at(player, onHero)},
          {"army", at(player, onTroops)},
          {"build", at(player, onBuilding)}};
}

namespace {

const Operations blessings{
    {"Blessing.getEquips", getWorn},
    {"Blessing.getBag", getBag},
    {"Blessing.getBlessingData", getWindow},
    {"Blessing.bless", bless},
    {"Blessing.vipBless", blessOften},
    {"Blessing.buyAdvancedBless", payForGod},
    {"Blessing.sellItems", sellNamed},
    {"Blessing.sellLowItems", sellPoor},
    {"blessing.sellBagItems", sellNamed},
    {"Blessing.saveToBag", keepNamed},
    {"Blessing.saveAllHighToBag", keepGood},
    {"Blessing.moveBagItems", move},
    {"Blessing.equipItem", wear},
    {"Blessing.unequipItem", takeOff},
    {"Blessing.composeItem", composeNamed},
    {"Blessing.vipComposeItem", composeAll},
    {"Blessing.getMaxQuality", getQuality},
    {"Blessing.setMaxQuality", setQuality},
};

}  // namespace
