/*
 * Cuts what a game tells down to the fields that a table lists. Each table is a vector of fields
 * whose readers turn one told value into the form to be kept, or into null when it does not fit.
 * accept walks a table and builds a fresh object from what the readers give, so a key without a
 * line never gets through. Lists go round again: their reader calls acceptAll, which calls accept
 * for each entry with that entry's own table. A misfit at any depth throws Refusal, and the caller
 * gets no partial result.
 */
#include "backend/Accepted.h"

#include "backend/Operations.h"

namespace accepted {

namespace {

using Read = std::function<json(const json& told)>;

constexpr bool needed = true;

// Some numbers come as texts.
Read number(int least = INT_MIN, int most = INT_MAX) {
  // Numbers and numeric texts both become a double and are then clamped, so a value out of range
  // is bent to the nearer bound, not refused: with the bounds 0 and 100, 250 is kept as 100. Null
  // comes back for a text that does not parse and for other kinds.
  return [=](const json& told) -> json {
    double value = 0;
    if (told.is_number()) value = told.get<double>();
    if (told.is_string() && !text::parse(told.get<std::string>(), value)) return {};
    if (!told.is_number() && !told.is_string()) return {};
    return std::clamp(num::toInt(value), least, most);
  };
}

Read truth() {
  // Takes JSON booleans alone: a 0 or 1 gives null, which accept refuses.
  return [](const json& told) { return told.is_boolean() ? told : json(); };
}

Read letters(std::size_t most) {
  return [=](const json& told) {
    // The size counts bytes, not characters: 70 characters of three bytes each exceed a limit of
    // 200. Longer texts are refused, not shortened.
    return told.is_string() && told.get_ref<const std::string&>().size() <= most ? told : json();
  };
}

Read list(const Thing& each, std::size_t most) {
  // Holds a reference to the table, not a copy, so pass only tables that last as long as the
  // reader. A value that is no list throws inside acceptAll instead of giving null.
  return [=, &each](const json& told) { return acceptAll(each, told, most); };
}

constexpr int mostTroops = 10000;           // of one kind, in one place
constexpr std::size_t longestQueue = 5000;  // troops of any kinds, one after the other

}  // namespace

// No field is needed here, so a game may tell just some of them; the result then lacks the others.
const Thing role = {
    {"achieve_point", number()},
    {"arena_coin", number()},
    {"castle", number()},
    {"exp", number()},
    {"gold", number()},
    {"hero_extra_hp", number()},
    {"honor_town", number()},
    {"iron", number()},
    {"nickname", letters(200)},
    {"obstacle_update_ts", number()},
    {"oil", number()},
    {"role_name", letters(200)},
    {"solider_levels", letters(200)},
    {"town", number()},
    {"tutorial", number()},
    {"vault_capacity", number()},
};

const Thing hero = {
    {"hero_id", number(), needed},
    {"level", number(), needed},
    {"slot_index", number()},
    {"hp", number()},
    {"exp", number()},
    {"recover_start_time", number()},
    {"position", number()},
    {"star", number()},
};

const Thing spell = {
    {"avatar_id", number(), needed},
    {"level", number(), needed},
};

// The entry of every troop list below. A count of 12000 is kept as 10000.
const Thing troops = {
    {"avatar_id", number(), needed},
    {"level", number(0, 100), needed},
    {"num", number(0, mostTroops), needed},
};

const Thing training = {
    {"train_start_time", number()},
    {"train_list", list(troops, longestQueue)},
    {"train_complete_list", list(troops, longestQueue)},
    {"camp_military_list", list(troops, kindsOfTroops)},
};

// Each kind has some of them.
const Thing building = {
    {"build_id", number(), needed},
    {"build_type", number(), needed},
    {"position", number(), needed},
    {"level", number(0, 1000), needed},
    {"status", number()},
    {"update_end_time", number()},
    {"upgrade_building_id", number()},
    {"last_clear_time", number()},
    {"plundered_num", number()},
    {"train_list", list(troops, longestQueue)},
    {"is_buffered", truth()},
    {"train_start_time", number()},
    {"alchemy_list", list(troops, kindsOfTroops)},
    {"military_list", list(troops, kindsOfTroops)},
    {"is_research", truth()},
    {"research_id", number()},
    {"research_end_time", number()},
    {"solider_list", list(troops, kindsOfTroops)},
    {"total_vol", number()},
    {"last_request_time", number()},
    {"is_complete", number()},
    {"effect_end_time", number()},
    {"hero_id", number()},
    {"attack_mode", number()},
    {"active_times_left", number()},
    {"order", number()},
    {"boss", number()},
};

const Thing achievement = {
    {"id", number(), needed},
    {"value", number()},
    {"compelete_lv", number(), needed},
};

// Who was paid for one is known here alone.
const Thing mission = {
    {"id", letters(40), needed},
    {"progress", number(), needed},
};

const Thing purchase = {
    {"id", number(), needed},
    {"last_buy_time", number(), needed},
};

const Thing place = {
    {"uniqueID", number(), needed},
    {"leftTopPos", number(), needed},
    {"objectID", number()},
    {"heroId", number()},
};

// The mode is bent into its range: 0 is kept as 1, and 9 as 5.
const Thing pet = {
    {"pet_id", letters(40), needed},
    {"mode", number(1, 5), needed},
};

const Thing loot = {
    {"gold", number()},
    {"food", number()},
    {"banner_id", number()},
};

const Thing result = {
    {"src_loot_gold", number()},   {"return_gold", number()},
    {"protected_gold", number()},  {"loot_gold", number()},
    {"loot_oil", number()},        {"achieve_point", number()},
    {"is_world_battle", number()}, {"own_server_id", number()},
    {"opp_server_Id", number()},   {"attack_spend", list(troops, kindsOfTroops)},
};

const Thing outcome = {
    {"star", number(0, 3)},
    {"damageRatio", number(0, 100)},
};

// Stands before tombstone, whose list reader binds a reference to it.
static const Thing fallen = {
    {"releaseTime", number()},
    {"armyUid", number(), needed},
    {"position", number(), needed},
    {"tsType", number()},
};

const Thing tombstone = {
    {"tsType", number()},
    {"dead_army", list(fallen, 1000), needed},
};

}  // namespace accepted

json accept(const accepted::Thing& thing, const json& told) {
  json kept = json::object();
  for (const accepted::Field& field : thing) {
    // What is no object counts as one without fields: it is refused if the table needs a field,
    // and gives an empty object otherwise.
    const json value = told.is_object() ? told.value(field.name, json()) : json();
    // An explicit null counts as a missing field. A needed one goes on to its reader, so that it
    // is refused below.
    if (value.is_null() && !field.isNeeded) continue;
    json read = field.read(value);
    if (read.is_null())
      throw Refusal{-1, fmt::format("\"{}\" cannot be {}", field.name, value.dump())};
    kept[field.name] = std::move(read);
  }
  return kept;
}

json acceptAll(const accepted::Thing& thing, const json& list, std::size_t most) {
  // Checked before any entry is read, so an overlong list costs no more than its size. Exactly as
  // many entries as the limit still pass.
  if (!list.is_array() || list.size() > most)
    throw Refusal{-1, fmt::format("this is no list of {} at the most", most)};
  json kept = json::array();
  // One bad entry throws and so refuses the whole list.
  for (const json& one : list) kept.push_back(accept(thing, one));
  return kept;
}

json acceptReplay(json log) {
  constexpr std::size_t longest = 1 << 20;
  // Measured as compact JSON text, of which 1048576 bytes are still kept.
  return log.dump().size() <= longest ? log : json();
}
