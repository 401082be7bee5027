// What a player owns or has reached besides the base: the bag, blessings, purchases, VIP level,
// stages and ladders.
#include "backend/operations/Uploads.h"

static json getItems(Call& call) { return call.player()["items"]; }

static json& bag(Call& call) { return call.player()["items"]["items"]; }

static void remove(json& items, const json& guid) {
  for (std::size_t i = 0; i < items.size(); ++i) {
    if (items[i]["item_guid"] == guid) items.erase(i--);
  }
}

static json moveItems(Call& call) {
  merge(bag(call), call.asked.at("items"), "item_guid");
  return json::object();
}

// Items say where they are now: at 1 the hero wears them. The bag lists those too.
static json equip(Call& call) {
  json& heroes = call.player()["role"]["hero_list"];
  const auto hero = std::ranges::find_if(
      heroes, [&](const json& one) { return one["hero_id"] == call.number("target_id"); });
  if (hero == heroes.end()) throw Refusal{-1, "the player has no hero " + call.text("target_id")};
  json& worn = (*hero)["equipment_list"];
  for (const json& item : call.asked.at("items")) {
    remove(worn, item.at("item_guid"));
    if (item.at("place") == 1) worn.push_back(item);
  }
  return moveItems(call);
}

static json deleteItem(Call& call) {
  remove(bag(call), call.asked.at("item_guid"));
  return json::object();
}

static json getBlessings(Call& call) { return call.player()["blessings"]; }

static json getBought(Call& call) { return {{"ret", true}, {"items", call.player()["bought"]}}; }

static json getVip(Call& call) { return {{"vip", call.player()["vip"]}}; }

static json getStages(Call& call) { return call.player()["stages"]; }

static json getChallenge(Call& call) { return call.player()["challenge"]; }

static json getLadders(Call& call) {
  const json ladders = call.server.sample("ladders.json");
  return {{"upward_configs", ladders.is_array() ? ladders : json::array()}};
}

static const Operations belongings{
    {"item.getItems", getItems},
    {"item.moveItems", moveItems},
    {"item.moveEquipItem", equip},
    {"item.deleteItem", deleteItem},
    {"Blessing.getEquips", getBlessings},
    {"shop.getItems", getBought},
    {"vip.getVip", getVip},
    {"api.getSinglePlayData", getStages},
    {"union.getUserChallenge", getChallenge},
    {"Upward.getUpwardConfig", getLadders},
};
