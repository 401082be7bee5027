// Skins: a bag of their own, what heroes wear of it, and what becomes of skins, souls and books.
// The game moves them by itself and reports where they are then.
#include "backend/TableRows.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

namespace {

// Makes the array on first use, so that callers can loop and push without asking. The reference
// leads into the player's own data, so what is changed through it stays. Adding or dropping a skin
// can move the others, so a reference taken before that must be fetched again.
json& skins(Call& call) {
  json& list = call.player()["skins"];
  if (!list.is_array()) list = json::array();
  return list;
}

json& skinOf(Call& call, const json& guid) {
  for (json& skin : skins(call)) {
    if (skin["item_guid"] == guid) return skin;
  }
  throw Refusal{-1, "the player has no skin " + guid.dump()};
}

// The row of a skin's level, or else its last one.
json rowOf(Call& call, const std::string& code, int level) {
  // An exact level, once found, is kept; until then each later row of the code replaces the one
  // before. With rows for levels 1, 2 and 3, level 2 gives the second row and level 9 ends with
  // the third.
  json found;
  for (const json& row : tableRows(call.server.sample("tables/cnf_item_skins.json"))) {
    if (row["item_code"] != code || (!found.is_null() && found["level"] == level)) continue;
    found = row;
  }
  if (found.is_null()) throw Refusal{-1, "there is no skin " + code};
  return found;
}
json rowOf(Call& call, const json& skin) { return rowOf(call, skin["item_code"], skin["level"]); }

// The resources are read at this moment, so whatever is paid or earned has to come before this
// call.
json changed(Call& call, const json& list) {
  return {{"skin_list", list}, {"res", resources(call.player())}};
}

// Gives it as it is now; with none left it is gone.
json takeSkin(Call& call, const json& guid, int number) {
  json& skin = skinOf(call, guid);
  // A stack of 3 asked for 5 would leave -2 and is refused before anything has changed.
  const int left = skin["stack"].get<int>() - number;
  if (left < 0) throw Refusal{notEnough, "there are not so many"};
  skin["stack"] = left;
  // A copy, because drop may remove the entry that skin refers to. The reply still carries the
  // skin then, with a stack of 0.
  const json told = skin;
  if (left == 0) drop(skins(call), "item_guid", guid);
  return told;
}

}  // namespace

// Souls and gifts lie together, as many as the table allows.
json addSkin(Call& call, const std::string& code, int number) {
  // A row without max_stack means that each skin lies alone.
  const int mostTogether = rowOf(call, code, 1).value("max_stack", 1);
  std::set<int> taken;
  for (json& skin : skins(call)) {
    if (skin["place"] == 0) taken.insert(skin["position"].get<int>());
    // A number is never split over two stacks: with at most 10 together, 3 more do not join a
    // stack of 8 but open a new cell.
    if (skin["item_code"] != code || skin["stack"].get<int>() + number > mostTogether) continue;
    skin["stack"] = skin["stack"].get<int>() + number;
    return skin;
  }
  constexpr int cells = 200;
  // The lowest free cell of the bag: with 0, 1 and 3 taken it is 2. Only skins with place 0 take
  // up cells, so worn ones do not count towards the 200.
  int place = 0;
  while (taken.contains(place)) ++place;
  if (place >= cells) throw Refusal{bagIsFull, "the bag of skins is full"};
  skins(call).push_back({{"item_guid", newItemGuid(call)},
                         {"item_code", code},
                         {"level", 1},
                         {"place", 0},
                         {"position", place},
                         {"stack", number},
                         {"hero_id", -1}});
  return skins(call).back();
}

namespace {

// A row has up to two prices, whose columns are put together from kind: "up_res" reads
// up_res_num_1 with up_res_type_1, then the same with _2. A number that is missing or 0 costs
// nothing, and its type is not looked at.
void payLevel(Call& call, const json& row, const char* kind) {
  for (const char* const place : {"1", "2"}) {
    const std::string end = std::string("_") + place;
    const int number = row.value(std::string(kind) + "_num" + end, 0);
    if (number > 0) {
      pay(call.player(), resourceNamed(row[std::string(kind) + "_type" + end]), number);
    }
  }
}

// Every entry must name a skin that the player has, as skinOf refuses an unknown one.
json moveSkins(Call& call) {
  for (const json& skin : call.asked.at("items")) {
    json& kept = skinOf(call, skin.at("item_guid"));
    putThere(kept, skin, {"place", "position", "hero_id"});
    if (kept["place"] == 0) kept["hero_id"] = -1;  // the game still names who wore it
  }
  return json::object();
}

// Takes the whole stack, so takeSkin comes to 0 and drops the entry.
json discard(Call& call) {
  const json guid = call.asked.at("item_guid");
  return changed(call, json::array({takeSkin(call, guid, skinOf(call, guid)["stack"])}));
}

json compoundSkin(Call& call) {
  const std::string code = call.text("skin_id");
  for (const json& soul : skins(call)) {
    const json row = rowOf(call, soul);
    // The row of the soul says which skin it turns into; rows without a target give an empty text.
    if (row.value("tgt_skin_id", "") != code) continue;
    // The guid is handed over as a copy, since soul lies in the very list from which takeSkin may
    // drop it. The loop must end here for the same reason: its place in the list may no longer
    // hold.
    const json left = takeSkin(call, json(soul["item_guid"]), row["required_skin_stack"]);
    json reply = changed(call, json::array({left}));
    reply["new_skin_list"] = json::array({addSkin(call, code, 1)});
    reply["gain_items"] = reply["new_skin_list"];
    return reply;
  }
  throw Refusal{notEnough, "there are no souls for " + code};
}

json enhanceSkin(Call& call) {
  const json guid = call.asked.at("item_guid"), food = call.asked.at("used_item_guids").at(0);
  const json row = rowOf(call, skinOf(call, guid));
  if (row["level"] >= row["max_level"]) throw Refusal{fullyGrown, "it has its highest level"};
  // A row with upgrade_exp belongs to feedSkin, which raises skins by experience instead of by
  // chance.
  if (food == guid || row.value("upgrade_exp", 0) > 0) throw Refusal{-1, "it cannot rise so"};
  if (skinOf(call, food)["item_code"] != row["up_item_code_1"]) {
    throw Refusal{-1, "it asks for another skin"};
  }
  payLevel(call, row, "up_res");
  // At least one is used up, even if the row says 0.
  const json left = takeSkin(call, food, std::max(1, row.value("up_item_stack_1", 1)));
  // Fetched only now, as dropping the food may have moved the skins.
  json& skin = skinOf(call, guid);
  // The rate counts in parts of 10000, so 2500 is about one chance in four. Price and food are
  // gone either way.
  if (dice(10000) < row["enhance_rate"]) skin["level"] = skin["level"].get<int>() + 1;
  return changed(call, json::array({skin, left}));
}

json feedSkin(Call& call) {
  const json guid = call.asked.at("item_guid"), own = rowOf(call, skinOf(call, guid));
  if (own.value("upgrade_exp", 0) < 1) throw Refusal{-1, "it gains no experience"};
  if (skinOf(call, guid)["level"] >= own["max_level"]) {
    throw Refusal{fullyGrown, "it has its highest level"};
  }
  // Starts from what was left over last time; the rest is stored again below.
  int experience = skinOf(call, guid).value("exp", 0);
  json told = json::array();
  // Each mention takes one from the stack, so a guid may come as often as its stack is high.
  for (const json& food : call.asked.at("used_item_guids")) {
    if (food == guid) throw Refusal{-1, "a skin cannot feed itself"};
    experience += rowOf(call, skinOf(call, food)).value("add_exp", 0);
    told.push_back(takeSkin(call, food, 1));
  }
  json& skin = skinOf(call, guid);
  // The row is read anew after each step, as each level has its own price. If level 1 asks for 100
  // and level 2 for 200, 350 experience lead to level 3 with 50 left. At the highest level the
  // loop ends and the rest stays in exp.
  for (json row = rowOf(call, skin);
       skin["level"] < row["max_level"] && experience >= row["upgrade_exp"];
       row = rowOf(call, skin)) {
    experience -= row["upgrade_exp"].get<int>();
    skin["level"] = skin["level"].get<int>() + 1;
  }
  skin["exp"] = experience;
  told.push_back(skin);
  return changed(call, told);
}

json compose(Call& call) {
  const json book = call.asked.at("book_item_guid"), used = call.asked.at("used_item_guid");
  // A copy of the row, so it can still be read after the book is used up.
  const json row = rowOf(call, skinOf(call, book));
  const json& skin = skinOf(call, used);
  if (skin["item_code"] != row["req_item_code"] || skin["level"] < row["req_item_level"]) {
    throw Refusal{-1, "the book asks for another skin"};
  }
  payLevel(call, row, "req_res");
  // Both are taken before the new skin is added, so a cell that becomes free here can hold it even
  // if the bag was full.
  json reply = changed(call, json::array({takeSkin(call, book, 1), takeSkin(call, used, 1)}));
  reply["gain_items"] = json::array({addSkin(call, row["tgt_item_code"], 1)});
  return reply;
}

// The target is rolled anew; the other one is used up.
json refine(Call& call) {
  const json guid = call.asked.at("refine_item_guid"), used = call.asked.at("used_item_guid");
  if (guid == used) throw Refusal{-1, "a skin cannot refine itself"};
  const json left = takeSkin(call, used, 1);
  json& skin = skinOf(call, guid);
  // Both values replace those of the last time and do not add to them.
  skin["extra_atk"] = dice(20);
  skin["extra_hp"] = dice(200);
  return changed(call, json::array({skin, left}));
}

json breakDown(Call& call) {
  json told = json::array();
  for (const json& guid : call.asked.at("item_guids")) {
    // Has to be read before takeSkin, after which the skin may be gone.
    const json row = rowOf(call, skinOf(call, guid));
    for (const char* const place : {"_1", "_2"}) {
      const int number = row.value(std::string("broken_res_num") + place, 0);
      if (number < 1) continue;
      earn(call.player(), resourceNamed(row[std::string("broken_res_type") + place]), number);
    }
    told.push_back(takeSkin(call, guid, 1));
  }
  return changed(call, told);
}

json getOwnSkins(Call& call) { return changed(call, skins(call)); }

// Outfits of heroes. Every player owns all of them.
json getFashions(Call& call) {
  json owned = json::array();
  for (const json& row : tableRows(call.server.sample("tables/cnf_hero_fashions.json"))) {
    owned.push_back({{"hero_id", row["hero_id"]}, {"fashion_index", row["fashion_index"]}});
  }
  return {{"hero_fashion_list", owned}};
}

// Moving in the bag and putting on are one operation here, since both only change place, position
// and hero_id.
const Operations operations{
    {"skin.getSkinList", getOwnSkins},  {"Fashion.getHeroFashionList", getFashions},
    {"skin.moveItems", moveSkins},      {"skin.moveEquipItem", moveSkins},
    {"skin.deleteItem", discard},       {"skin.exchangeSkin", compoundSkin},
    {"skin.enhanceLevel", enhanceSkin}, {"skin.enhanceExp", feedSkin},
    {"skin.composeSkin", compose},      {"skin.refineSkin", refine},
    {"skin.decomposeSkin", breakDown},
};

}  // namespace
