/*
 * Builds, reads and changes a player's saved JSON as one tree of values that is addressed by
 * dotted paths. `of` or `read` makes the tree; `text` and `count` go down it through `at`, one
 * name at a time, while `set` and `add` find the owner in the same way and change it in place. A
 * question about a missing place is answered with an empty text or 0, but a change below a missing
 * place throws. Changes stay in memory until `write` puts the tree into a file.
 */
#include "tests/plays/Record.h"

#include <filesystem>

#include "engine/store/Files.h"
#include "game/layouts/BasePlan.h"
#include "game/objects/QELObjectID.h"
#include "tests/random_player/RichPlayer.h"

namespace {

// The map can be changed although the value is const: the value holds it by a pointer, so what is
// written through this reference shows in the tree.
ValueMap& mapOf(const Value& value) {
  const auto* const map = value.get<Value::Map>();
  if (!map) throw std::runtime_error("the player's file has no such place");
  return **map;
}

// Compared as text, so the number 601 in the file fits "601" in a path.
bool isSame(const Value& value, const std::string& text) { return value.text() == text; }

// The one that is named by something in it.
const Value* memberOf(const Value& all, const std::string& name) {
  // "hero_id=601" becomes the key "hero_id" and the wanted "601"; a name without '=' is a plain
  // key, and a list has no such member. Of several members that fit, the first is taken.
  const std::size_t sign = name.find('=');
  if (sign == std::string::npos) return all.map() ? all.map()->find(name) : nullptr;
  const std::string key = name.substr(0, sign), wanted = name.substr(sign + 1);
  const auto fits = [&](const Value& one) {
    return one.map() && isSame(one.map()->get(key), wanted);
  };
  if (all.list()) {
    for (const Value& one : *all.list())
      if (fits(one)) return &one;
  } else if (all.map()) {
    for (const auto& [id, one] : *all.map())
      if (fits(one)) return &one;
  }
  return nullptr;
}

// The pointer leads into the tree itself, not to a copy. Dots separate names, so neither a key nor
// a wanted text may contain one.
const Value* at(const Value& all, const std::string& path) {
  const Value* place = &all;
  for (const std::string& name : text::split(path, '.')) {
    place = memberOf(*place, name);
    if (!place) return nullptr;
  }
  return place;
}

// Seconds since 1970, from the middle of 2017 to the middle of 2036. Numbers outside of that are
// taken for amounts, levels or ids and stay as they are.
bool isDate(double number) { return number > 1.5e9 && number < 2.1e9; }

void moveDates(Value& value, int seconds) {
  if (const auto* const map = value.get<Value::Map>()) {
    for (const auto& [key, part] : **map) moveDates(part, seconds);
    // What is limited is counted by the day.
    Value* const day = (*map)->find("day");
    // Whole days only: 200000 seconds take off 2, and less than 86400 take off none. Without
    // "last" beside it, "day" is left to the general rule.
    if (day && (*map)->contains("last")) *day = day->as<int>() - seconds / 86400;
  } else if (const auto* const list = value.get<Value::List>()) {
    for (Value& part : **list) moveDates(part, seconds);
  } else if (value.get<int>() && isDate(*value.get<int>())) {
    value = *value.get<int>() - seconds;
  } else if (value.get<double>() && isDate(*value.get<double>())) {
    value = *value.get<double>() - seconds;
  }
}

// What a city of that size can pay for.
void fill(ValueMap& role, int town) {
  role["town"] = town;
  role["gem"] = 5000;
  // Doubles with each level: 4000 in a city of level 1, 2048000 in one of level 10.
  role["gold"] = role["oil"] = 2000 << town;
}

}  // namespace

Record Record::of(const std::string& city, const std::string& name) {
  const std::string sample = "backend/data/";
  int town = 0;
  text::parse(city, town);
  const bool isRich = city == "rich";
  if (!isRich && (town < 1 || town > 10))
    throw std::invalid_argument("a city is \"rich\" or has a town center of level 1 to 10");
  Value all = json::read(isRich ? richPlayer() : *Files::read(sample + "new_player.json"));
  ValueMap& role = mapOf(mapOf(all).at("role"));
  if (!isRich) fill(role, town);
  constexpr int answered = -2;  // whether he wants to be taught
  role["tutorial"] = answered;
  role["nickname"] = role["role_name"] = name;
  role["server_id"] = "1";
  const std::string plan =
      *Files::read(fmt::format("{}maps/town{}.txt", sample, isRich ? 10 : town));
  ValueMap buildings;
  // The plan lists its buildings, but the record keeps them by their "build_id", so they are
  // sorted into a map that replaces the buildings of the sample.
  const Value layout = json::read(BasePlan::layout(plan)).map()->get("map");
  for (const Value& one : *layout.list()) {
    ValueMap& building = mapOf(one);
    buildings[building["build_id"].text()] = one;
    const int kind = building["build_type"].as<int>();
    if (kind == BID_GoldMine || kind == BID_Farm)  // else full
      building["last_clear_time"] = static_cast<int>(std::time(nullptr));
  }
  mapOf(all)["buildings"] = std::move(buildings);
  return Record(std::move(all));
}

Record Record::read(const std::string& file) {
  const std::optional<std::string> text = Files::read(file);
  if (!text) throw std::runtime_error("the server does not know this player yet");
  return Record(json::read(*text));
}

std::string Record::text(const std::string& path) const {
  const Value* const value = at(all_, path);
  if (!value) return "";
  return value->map() || value->list() ? json::write(*value) : value->text();
}

int Record::count(const std::string& path) const {
  const Value* const list = at(all_, path);
  // Also 0 when the path leads to a map or a plain value.
  return list && list->list() ? static_cast<int>(list->list()->size()) : 0;
}

void Record::set(const std::string& path, const Value& value) {
  // "role.gem" is split into the owner "role" and the key "gem"; without a dot the owner is the
  // whole record. The last name is taken literally, so '=' can choose a member on the way but not
  // at the end. A key that is not there yet is created.
  const std::size_t last = path.rfind('.');
  const Value* const owner = last == std::string::npos ? &all_ : at(all_, path.substr(0, last));
  if (!owner) throw std::runtime_error("the player's file has no such place");
  mapOf(*owner)[path.substr(last + 1)] = value;
}

void Record::add(const std::string& path, const Value& member) {
  const Value* const place = at(all_, path);
  const auto* const list = place ? place->get<Value::List>() : nullptr;
  if (!list) throw std::runtime_error("the player's file has no such list");
  (*list)->push_back(member);
}

void Record::movedBack(int seconds) { moveDates(all_, seconds); }

void Record::write(const std::string& file) const {
  Files::makeFolder(std::filesystem::path(file).parent_path());
  Files::write(file, json::writeFile(all_));
}
