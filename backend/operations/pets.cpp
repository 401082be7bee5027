// Pets: how they are summoned and grow, whom they serve, and the lucky draw. The tables
// say what each step takes. A pet is called by its pet_id, a soul by its item_code.
#include "backend/TableRows.h"
#include "backend/operations/Counts.h"
#include "backend/operations/Goods.h"
#include "backend/operations/Items.h"
#include "backend/operations/Resources.h"
#include "backend/operations/Uploads.h"

namespace {

// Each growth step follows one path: find the pet, read the table row for its present level, check
// the limits, take souls or resources, then raise a number and answer through grown. Draws take a
// free turn, keys or another price first and then put souls into the player's list. The list
// helpers return references into the player's record, so a change made through them changes the
// player. Nearly all costs in souls pass through takePetSoul, which refuses when too few are
// there.
constexpr const char* keyCode = "2040004";    // opens the box of the lucky draw
constexpr const char* mannaCode = "7014012";  // taken from higher levels on

// A missing or malformed list becomes an empty one inside the record itself, so callers can loop
// over it and push to it without checks.
json& listOf(Call& call, const char* name) {
  json& list = call.player()["role"]["pet"][name];
  if (!list.is_array()) list = json::array();
  return list;
}
json& pets(Call& call) { return listOf(call, "pet_list"); }
json& souls(Call& call) { return listOf(call, "pet_soul_list"); }
json& equipped(Call& call) { return listOf(call, "pet_equip_list"); }

}  // namespace

// Returns the record with its new total, not the number added: 10 owned and 5 added give a stack
// of 15. There is one record per code, so the code serves as its guid too.
json addPetSoul(Call& call, const std::string& code, int number) {
  for (json& soul : souls(call)) {
    if (soul["item_code"] != code) continue;
    soul["stack"] = soul["stack"].get<int>() + number;
    return soul;
  }
  souls(call).push_back({{"item_guid", code}, {"item_code", code}, {"stack", number}});
  return souls(call).back();
}

// Returns the record as it is after the payment, so a soul that is used up is told with stack 0. A
// negative number matches no record and ends in the refusal; otherwise it would add souls.
json takePetSoul(Call& call, const std::string& code, int number) {
  for (json& soul : souls(call)) {
    if (number < 0 || soul["item_code"] != code || soul["stack"] < number) continue;
    soul["stack"] = soul["stack"].get<int>() - number;
    // The copy must come before drop, which erases records from the list that soul refers into.
    const json told = soul;
    drop(souls(call), "stack", 0);
    return told;
  }
  throw Refusal{notEnough, fmt::format("there are no {} souls {}", number, code)};
}

namespace {

// The id doubles as guid, so a player can have each pet once. Its magics are those that the table
// lists for this pet at level 1. Evolution 1 with moshen_level 0 is the state before evolve.
json newPet(Call& call, const std::string& id) {
  json magics = json::array();
  for (const json& magic : tableRows(call.server.sample("tables/cnf_client_pet_magrepress.json"))) {
    if (magic["pet_id"] != id || magic["level"] != 1) continue;
    magics.push_back({{"magic_id", magic["magic_id"]}, {"level", 1}});
  }
  return {{"item_guid", id},   {"item_code", id},     {"pet_id", id},    {"stack", 1},
          {"star", 0},         {"evolution", 1},      {"pet_level", 1},  {"pet_exp", 0},
          {"moshen_level", 0}, {"magicList", magics}, {"moshen_star", 0}};
}

// The pets of new players are written in short.
json& petOf(Call& call) {
  for (json& pet : pets(call)) {
    if (pet["pet_id"] != call.text("pet_id")) continue;
    // The defaults come first and the stored fields go over them, so only what is missing gets
    // filled in. The whole record is written back, and the returned reference lets callers change
    // the player's pet directly. Later steps read star, pet_exp and the like without checking that
    // they exist.
    json whole = newPet(call, pet["pet_id"]);
    whole.update(pet);
    return pet = whole;
  }
  throw Refusal{-1, "the player has no pet " + call.text("pet_id")};
}

// Of a level that the table lacks, the first one.
json rowOf(Call& call, const std::string& table, const std::string& pet, int level = -1) {
  // Without a level the search is for -1, which a row without a level matches; failing that, the
  // pet's first row is taken. Only a pet with no row at all is refused.
  json first;
  for (const json& row : tableRows(call.server.sample("tables/" + table + ".json"))) {
    if (row.value("pet_id", "") != pet) continue;
    if (row.value("level", -1) == level) return row;
    if (first.is_null()) first = row;
  }
  if (first.is_null()) throw Refusal{-1, table + " has no pet " + pet};
  return first;
}

// A row names up to six costs in numbered columns. Empty codes and numbers below 1 are unused
// places. The costs come out of the pet souls, not the bag.
json takeItems(Call& call, const json& row) {
  json taken = json::array();
  for (int i = 1; i <= 6; ++i) {
    const std::string code = row.value(fmt::format("item_code_{}", i), "");
    const int number = row.value(fmt::format("item_stack_{}", i), 0);
    if (!code.empty() && number > 0) taken.push_back(takePetSoul(call, code, number));
  }
  return taken;
}

void payResources(Call& call, const json& row) {
  for (int i = 1; i <= 3; ++i) {
    const int price = row.value(fmt::format("res_num_{}", i), 0);
    // The type is read only when there is a price, because a row may lack the column and a const
    // json must not be indexed by a missing key.
    if (price > 0) pay(call.player(), resourceNamed(row[fmt::format("res_type_{}", i)]), price);
  }
}

// To be called after all payments, since it reads the resources that are left at that moment.
json grown(Call& call, const json& pet, const json& taken) {
  return {{"pet", pet}, {"items", taken}, {"is_success", 1}, {"res", resources(call.player())}};
}

void raise(json& pet, const char* what) { pet[what] = pet[what].get<int>() + 1; }

json summon(Call& call) {
  const std::string id = call.text("pet_id");
  // Checked before any souls are taken, and it keeps pet_id unique, on which petOf relies by
  // stopping at the first match.
  for (const json& pet : pets(call)) {
    if (pet["pet_id"] == id) throw Refusal{-1, "the player has this pet"};
  }
  const json row = rowOf(call, "cnf_pet_compounds", id);
  const json taken = json::array({takePetSoul(call, row["pet_soul_id"], row["pet_soul_stack"])});
  pets(call).push_back(newPet(call, id));
  return grown(call, pets(call).back(), taken);
}

json raiseStar(Call& call) {
  json& pet = petOf(call);
  // The row of the present star holds the price of the next: a pet with star 0 pays by row 0 and
  // comes to star 1.
  const json row = rowOf(call, "cnf_item_pet_enhance_star", pet["pet_id"], pet["star"]);
  if (pet["star"] >= row["max_level"]) throw Refusal{-1, "the pet has all its stars"};
  const json taken = takeItems(call, row);
  raise(pet, "star");
  return grown(call, pet, taken);
}

// Turns souls into experience and spends it level by level. With 20 experience and 4 souls worth
// 50 each it has 220; if this level needs 100 and the next 150, the pet rises once and keeps 120.
json feed(Call& call) {
  constexpr int firstLevelWithManna = 21;
  json& pet = petOf(call);
  const json own = rowOf(call, "cnf_item_pet_enhance_level", pet["pet_id"], pet["pet_level"]);
  if (pet["pet_level"] >= own["max_level"])
    throw Refusal{fullyGrown, "the pet has its highest level"};
  json taken = json::array();
  int experience = pet["pet_exp"];
  const json kinds = tableRows(call.server.sample("tables/cnf_item_pet_soul.json"));
  for (const json& food : call.asked.at("used_items")) {
    const int number = food.at("stack");
    taken.push_back(takePetSoul(call, food.at("item_code"), number));
    for (const json& kind : kinds) {
      // Food that the table does not list is taken all the same but brings no experience.
      if (kind["item_code"] == food["item_code"]) experience += kind.value("exp", 0) * number;
    }
  }
  int manna = 0;
  const int before = pet["pet_level"];
  for (;;) {
    // Read anew in each round, because the need, the manna and the required star belong to the
    // level just reached.
    const json row = rowOf(call, "cnf_item_pet_enhance_level", pet["pet_id"], pet["pet_level"]);
    const int needed = row["upgrade_exp"];
    if (needed < 1 || experience < needed) break;
    // Reached only when the experience would suffice for one more level. So food that would carry
    // the pet past its highest level or its star refuses the whole feeding, instead of being kept
    // as a surplus.
    if (pet["pet_level"] >= row["max_level"] || pet["star"] < row["required_star"]) {
      throw Refusal{-1, "the pet cannot rise so far"};
    }
    experience -= needed;
    manna += row.value("required_manna_num", 0);
    raise(pet, "pet_level");
  }
  // The level reached decides, but the manna of all levels passed is due. From 19 to 21 the rows
  // 19 and 20 are both paid; from 18 to 20 nothing is.
  const bool rises = pet["pet_level"] > before && pet["pet_level"] >= firstLevelWithManna;
  if (rises && manna > 0)
    merge(taken, json::array({takePetSoul(call, mannaCode, manna)}), "item_code");
  pet["pet_exp"] = experience;
  return grown(call, pet, taken);
}

// The row must match pet, magic and present level, and its max_level must lie above that level. An
// unknown magic, a missing row and a magic at its highest level all end in the same refusal.
json raiseMagic(Call& call) {
  json& pet = petOf(call);
  for (json& magic : pet["magicList"]) {
    if (magic["magic_id"] != call.text("magic_id")) continue;
    for (const json& row :
         tableRows(call.server.sample("tables/cnf_item_pet_enhance_magic.json"))) {
      if (row["pet_id"] != pet["pet_id"] || row["magic_id"] != magic["magic_id"]) continue;
      if (row["level"] != magic["level"] || magic["level"] >= row["max_level"]) continue;
      const json taken = takeItems(call, row);
      raise(magic, "level");
      return grown(call, pet, taken);
    }
  }
  throw Refusal{-1, "this magic cannot rise"};
}

json evolve(Call& call) {
  json& pet = petOf(call);
  const json row = rowOf(call, "cnf_pet_moshen_compounds", pet["pet_id"]);
  // Evolution happens once: it sets 2 below, and raiseMoshen demands at least that.
  if (pet["evolution"] > 1 || pet["pet_level"] < row["required_item_level"]) {
    throw Refusal{-1, "the pet cannot evolve now"};
  }
  const json taken = json::array({takePetSoul(call, row["pet_soul_id"], row["pet_soul_stack"])});
  payResources(call, row);
  pet["evolution"] = 2;
  pet["moshen_level"] = 1;
  return grown(call, pet, taken);
}

json raiseMoshen(Call& call) {
  json& pet = petOf(call);
  const json row =
      rowOf(call, "cnf_item_pet_enhance_moshen_level", pet["pet_id"], pet["moshen_level"]);
  if (pet["evolution"] < 2 || pet["moshen_level"] >= row["max_level"]) {
    throw Refusal{-1, "the pet cannot rise further"};
  }
  // Paid before the dice are thrown, so a failed attempt costs as much as a good one.
  const json taken = takeItems(call, row);
  // The rate counts in ten-thousandths: 2500 means about one attempt in four.
  const bool works = dice(10000) < row["enhance_rate"];
  if (works) raise(pet, "moshen_level");
  json reply = grown(call, pet, taken);
  reply["is_success"] = int(works);
  if (!works) reply["message"] = "Pet_Rise_Failed";
  return reply;
}

json awaken(Call& call) {
  json& pet = petOf(call);
  const json row = rowOf(call, "cnf_item_moshen_enhance_star", pet["pet_id"], pet["moshen_star"]);
  // The moshen level must lie above the required one, not just reach it: where 10 is required, 11
  // is needed.
  if (pet["moshen_star"] >= row["max_level"] ||
      pet["moshen_level"] <= row["upgrade_required_moshen_level"]) {
    throw Refusal{-1, "the pet cannot awaken further now"};
  }
  const json taken = takeItems(call, row);
  payResources(call, row);
  raise(pet, "moshen_star");
  return grown(call, pet, taken);
}

json getPets(Call& call) { return {{"pet_list", pets(call)}}; }
json getPetsOf(Call& call) {
  // Reads copies with defaults, so a visit to a player without pets answers an empty list and adds
  // nothing to his record.
  const json pet = call.named()["role"].value("pet", json::object());
  return {{"uid", call.text("uid")}, {"pets", pet.value("pet_list", json::array())}};
}
json getSouls(Call& call) { return {{"item_list", souls(call)}}; }
json getEquipped(Call& call) { return {{"pet_equip_list", equipped(call)}}; }

// A pet serves one hero, and a hero has one pet. Without a hero it serves nobody, and the pet "-1"
// leaves the hero alone.
json equip(Call& call) {
  const int hero = call.number("hero_id");
  const std::string pet = call.text("pet_id");
  json left = json::array();
  for (const json& pair : equipped(call)) {
    // A pair stays only if it shares neither hero nor pet. With pairs 1-A and 2-B, giving B to
    // hero 1 removes both and leaves 1-B, so hero 2 is without a pet.
    if (pair["hero_id"] != hero && pair["pet_id"] != pet) left.push_back(pair);
  }
  if (hero > 0 && !pet.empty() && pet != "-1") {
    for (const json& guard : listOf(call, "pet_defense_list")) {
      if (guard["pet_id"] == pet) throw Refusal{-1, "the pet stands guard"};
    }
    // petOf refuses a pet that the player does not own. A new pair starts without a main place,
    // even if the pet had one with its former hero.
    left.push_back({{"hero_id", hero},
                    {"pet_id", petOf(call)["pet_id"]},
                    {"is_master", 0},
                    {"master_position", 0}});
  }
  equipped(call) = left;
  return getEquipped(call);
}

json setMainSkills(Call& call) {
  for (json& pair : equipped(call)) {
    // Clearing comes first, so pets that are not chosen lose their place and an empty choice
    // clears all. The 0 also makes putThere accept nothing but a number as the position.
    pair["is_master"] = pair["master_position"] = 0;
    for (const json& chosen : call.asked.at("pet_id_list")) {
      if (chosen.at("pet_id") != pair["pet_id"]) continue;
      pair["is_master"] = 1;
      putThere(pair, chosen, {"master_position"});
    }
  }
  return getEquipped(call);
}

json rules(Call& call) { return call.server.sample("pet_draws.json"); }

// Some draws of each day are free, with a pause between them.
json freeDraws(Call& call) {
  return {{"remain_times", left(call, call.player(), Count::FreePetDraws)},
          {"next_free_time", nextTime(call, call.player(), Count::FreePetDraws)},
          {"update_ts", std::int64_t(now())}};
}

json getStatus(Call& call) { return {{"status", freeDraws(call)}}; }

// Two draws of 5 of the same soul, with 10 owned before, show two records of 5 but give one owned
// record of 20.
json drawSouls(Call& call, int times) {
  const json box = rules(call)["box"];
  std::vector<int> weights;
  for (const json& soul : box) weights.push_back(soul["weight"]);
  json shown = json::array(), owned = json::array();
  for (int i = 0; i < times; ++i) {
    // The weights were gathered in the order of the box, so the drawn index fits both.
    const json& soul = box[draw(weights)];
    const std::string code = soul["item_code"];
    shown.push_back({{"item_guid", code}, {"item_code", code}, {"stack", soul["stack"]}});
    // Each later total replaces the earlier one of the same code, so the game gets the final
    // stack.
    merge(owned, json::array({addPetSoul(call, code, soul["stack"])}), "item_code");
  }
  return {{"drop_soul_list", owned},
          {"ui_items", shown},
          {"status", freeDraws(call)},
          {"res", resources(call.player())}};
}

// What is left of the keys.
json useKeys(Call& call, int number) {
  for (const json& item : bag(call)) {
    if (item["item_code"] != keyCode || item["stack"] < number) continue;
    return take(call, json(item["item_guid"]), number);
  }
  throw Refusal{notEnough, "there are too few keys"};
}

json drawFree(Call& call) {
  // Counted before the draw, so that the status in the reply is read after this turn was used.
  countOne(call, call.player(), Count::FreePetDraws);
  return drawSouls(call, 1);
}

json drawWithKeys(Call& call, int times) {
  // Keys go first: with too few of them the refusal comes before any soul is added.
  const json keys = useKeys(call, times);
  json reply = drawSouls(call, times);
  reply["use_item"] = keys;
  return reply;
}

json drawOne(Call& call) {
  const json free = freeDraws(call);
  // Both must hold: a free draw is left today and the pause is over. Otherwise the draw costs one
  // key.
  const bool isFree = free["remain_times"] > 0 && free["next_free_time"] <= std::int64_t(now());
  return isFree ? drawFree(call) : drawWithKeys(call, 1);
}

json drawTen(Call& call) {
  json reply = drawWithKeys(call, 10);
  json gift = rules(call)["gift_of_ten"];
  const std::string code = gift["item_code"];
  gift["item_guid"] = code;
  // The gift comes after the ten draws, so its total replaces theirs: 20 after the draws and a
  // gift of 5 tell 25, while extra shows the 5 alone.
  merge(reply["drop_soul_list"], json::array({addPetSoul(call, code, gift["stack"])}), "item_code");
  reply["extra"] = {{"ui_items", json::array({gift})}};
  return reply;
}

json drawFor(Call& call, const json& offer) {
  // Price and number of draws come from the rules; the request only picks the offer.
  pay(call.player(), offer["price_type"], offer["price"]);
  return drawSouls(call, offer["times"]);
}

json drawForResource(Call& call) {
  // Counts from 0, and an index beyond the list throws. The offer refers into a temporary that
  // lives until drawFor has returned.
  return drawFor(call, rules(call)["for_resources"].at(call.number("index")));
}
json drawNew(Call& call) {
  // Here the index counts from 1, so 1 is the first offer.
  return drawFor(call, rules(call)["for_gems"].at(call.number("index") - 1));
}

// As many as are missing for ten draws.
json buyMissingKeys(Call& call) {
  // Keys of all records in the bag count: with 7 there, 3 are bought at three times the key price.
  // With 10 or more the purchase is refused.
  int missing = 10;
  for (const json& item : bag(call)) {
    if (item["item_code"] == keyCode) missing -= item["stack"].get<int>();
  }
  if (missing < 1) throw Refusal{-1, "no key is missing"};
  pay(call.player(), "gem", missing * rules(call)["key_price"].get<int>());
  json reply = resources(call.player());
  reply["items"] = json::array({add(call, keyCode, missing)});
  return reply;
}

// pet.freeLottery insists on a free turn, while pet.singleLottery falls back on a key.
const Operations growth{
    {"pet.getPets", getPets},          {"api.getuserpets", getPetsOf},
    {"pet.getSouls", getSouls},        {"pet.getPetEquipList", getEquipped},
    {"pet.equipPet", equip},           {"pet.setPetMasterList", setMainSkills},
    {"pet.compound", summon},          {"pet.upgradePetStar", raiseStar},
    {"pet.upgradePetLevel", feed},     {"pet.upgradePetMagic", raiseMagic},
    {"pet.evolution", evolve},         {"pet.upgradeMoshenLevel", raiseMoshen},
    {"pet.upgradeMoshenStar", awaken}, {"pet.getLotteryStatus", getStatus},
    {"pet.freeLottery", drawFree},     {"pet.singleLottery", drawOne},
    {"pet.tenLottery", drawTen},       {"pet.resLottery", drawForResource},
    {"pet.petLottery202221", drawNew}, {"pet.buyExtraKey", buyMissingKeys},
};

}  // namespace
