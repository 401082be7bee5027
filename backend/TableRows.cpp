/*
 * Expands the short, hand-written tables into flat rows, one for each level. tableRows drives it:
 * rowOf lays out one level, with grown for numbers that have a factor, and then defaults, zeros,
 * texts, copies and times follow in an order that matters. constantOf and troopRow expand their
 * whole table at each call and take the first row that fits.
 */
#include "backend/TableRows.h"

#include "game/objects/QELObjectID.h"

namespace {

// Rounded to steps of at most 5 percent, so that players read 105, 110, 115 and 1050, 1100.
long long grown(double start, double factor, int level) {
  // Level 1 gives the start itself, and level 0 divides by the factor.
  const double number = start * std::pow(factor, level - 1);
  const double digits = std::floor(std::log10(std::abs(number)));
  // Half of the second digit's place: 1234 has steps of 50 and becomes 1250. Below 100 the step is
  // 1, so small numbers stay whole.
  const double step = std::max(1.0, std::pow(10, digits - 1) / 2);
  return std::llround(std::round(number / step) * step);
}

json rowOf(const json& levels, const json& growth, int level) {
  const int first = levels["levels"].at(0);
  json row = {{"level", level}};
  for (const auto& [column, value] : levels.items()) {
    if (column == "levels") continue;
    // With levels from 0 to 3 and two values, level 3 takes the second one. An empty list throws.
    if (value.is_array())
      row[column] = value.at(std::min<size_t>(level - first, value.size() - 1));
    else if (growth.contains(column) && value != 0)
      row[column] = grown(value, growth[column], level);
    else
      row[column] = value;
  }
  return row;
}

void carry(json& row, const std::string& unit, const std::string& next, long long size) {
  const long long number = row.value(unit, 0LL);
  if (number < size) return;
  row[unit] = number % size;
  row[next] = row.value(next, 0LL) + number / size;
}

// Players read 2h13m, not 8000s.
void carryTimes(json& row) {
  // Small units go first, since each carry may fill the next: 8000 seconds become 133 minutes and
  // 20 seconds, then 2 hours and 13 minutes.
  for (const std::string time : {"buildTime", "upgradeTime"}) {
    carry(row, time + "Second", time + "Minute", 60);
    carry(row, time + "Minute", time + "Hour", 60);
    carry(row, time + "Hour", time + "Day", 24);
  }
}

}  // namespace

json tableRows(const json& table) {
  if (!table.is_object()) return table.is_null() ? json::array() : table;
  const json growth = table.value("growth", json::object());
  const json same = table.value("same", json::object());
  const json all = table.value("all", json::object());
  const json texts = table.value("texts", json::array());
  const json built = table.value("built", json::array());
  json rows = json::array();
  for (const json& written : table.at("rows")) try {
    const json levels = written.value("levels", json());
    // Without "levels" the loop below runs once, at level 0, and copies the row as written.
    const int first = levels.is_null() ? 0 : int(levels.at(0));
    const int last = levels.is_null() ? 0 : int(levels.at(1));
    for (int level = first; level <= last; ++level) {
      json row = levels.is_null() ? written : rowOf(written, growth, level);
      for (const auto& [column, value] : all.items())
        if (!row.contains(column)) row[column] = value;
      // After the defaults, so that those become 0 too.
      for (const std::string column : built)
        if (!levels.is_null() && level == 0 && row.contains(column)) row[column] = 0;
      for (const std::string column : texts)
        if (row.contains(column)) row[column] = row[column].dump();
      // After the texts, so that a copy repeats the finished text.
      for (const auto& [column, other] : same.items())
        if (!row.contains(column) && row.contains(other)) row[column] = row[other];
      carryTimes(row);
      rows.push_back(std::move(row));
    }
  } catch (const json::exception&) {
    Log::error("a row cannot be read: {}", written.dump());
    throw;
  }
  return rows;
}

void tellWhatIsLeftOut(const std::string& file, const json& content) {
  if (!content.is_structured()) return;
  const json levels = content.is_object() ? content.value("levels", json()) : json();
  const bool counts = levels.is_array() && levels.size() == 2;
  for (const auto& [name, value] : content.items()) {
    tellWhatIsLeftOut(file, value);
    if (!counts || !value.is_array() || name == "levels") continue;
    // Both ends count: levels 1 to 3 have 3 places, so value[3] is the first one left out.
    const std::size_t places = levels.at(1).get<int>() - levels.at(0).get<int>() + 1;
    if (value.size() > places)
      Log::error("{}: {} and whatever follows it in \"{}\" is left out: \"levels\" has {} places",
                 file, value[places].dump(), name, places);
  }
}

std::string constantOf(const Server& server, std::string_view key) {
  for (const json& row : tableRows(server.sample("tables/cnf_gameplay.json"))) {
    if (row["key"] == key) return row["data"];
  }
  return "";
}

json troopRow(const Server& server, int kind, int level) {
  const std::string id = enumText(QELObjectID(kind));
  for (const json& row : tableRows(server.sample("tables/cnf_client_avatars.json"))) {
    if (row["id"] == id && row["level"] == level) return row;
  }
  throw std::out_of_range(fmt::format("there are no troops {} of level {}", kind, level));
}
