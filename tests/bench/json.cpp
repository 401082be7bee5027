// What the game's JSON costs beside a well-known fast reader: a table reply of 10 MB decoded and
// written, and 100,000 rows of it turned into records.
#include <rapidjson/document.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>

#include "compare.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"

using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;

// Builds a JSON array of building rows and times three jobs on it with bench::compare. Decoding
// and encoding run beside rapidjson on the same 10 MB of text, while filling records is set beside
// decoding the text of the same rows. The names in FIELDS are the keys that row() writes, so a
// change to one list belongs in the other too.
struct BuildingRow {
  int id = 0, object_id = 0, level = 0, gold_cost = 0, food_cost = 0, time = 0, attack_range = 0;
  float hp = 0, speed = 0;
  std::string name, desc, icon;
  bool is_open = false;
  std::vector<int> pre_ids;
  DESCRIBED(BuildingRow)
};

DESCRIBE(BuildingRow) {
  FIELDS(id, object_id, level, gold_cost, food_cost, time, attack_range, hp, speed, name, desc,
         icon, is_open, pre_ids);
}

namespace {

// Doubled braces are fmt's escape for single ones. The values follow from i alone, so each run
// times the same text: i = 5 gives gold_cost 4885, hp 0.5, speed 0.25 and is_open false. The
// product i * 977 fits an int up to about 2.1 million rows.
std::string row(int i) {
  return fmt::format(
      R"({{"id":{}, "object_id":{}, "level":{}, "name":"Building_{}", "gold_cost":{}, )"
      R"("food_cost":{}, "time":{}, "hp":{}, "speed":{}, "attack_range":{}, )"
      R"("desc":"Raises the defence of all walls by {} percent", "is_open":{}, )"
      R"("pre_ids":[{}, {}, {}], "icon":"icon_{}"}})",
      i, i % 800, i % 40, i, i * 977 % 5000000, i * 571 % 5000000, i * 31 % 900000, i % 5000 / 10.0,
      i % 4 * 0.25, i % 12, i, i % 2 == 0, i % 99, i % 50, i % 7, i % 99);
}

// Ends at whichever limit comes first. The size is checked before a row is added, so the text can
// pass it by one row and the bracket.
std::string table(std::size_t size, int rows) {
  std::string text = "[";
  for (int i = 0; i < rows && text.size() < size; ++i) text += (i > 0 ? ", " : "") + row(i);
  return text + "]";
}

}  // namespace

int main() {
  const std::string text = table(10'000'000, 1'000'000);
  bench::compare(
      "decode 10 MB", [&] { RuntimeJSON::jsonDecode(text); },
      [&] { rapidjson::Document().Parse(text.data(), text.size()); });

  const Value decoded = RuntimeJSON::jsonDecode(text);
  rapidjson::Document document;
  document.Parse(text.data(), text.size());
  bench::compare(
      "encode 10 MB", [&] { RuntimeJSON::jsonEncode(decoded); },
      [&] {
        rapidjson::StringBuffer buffer;
        rapidjson::Writer<rapidjson::StringBuffer> writer(buffer);
        document.Accept(writer);
      });

  // The size npos is never reached, so the number of rows alone ends this table.
  const std::string rows = table(std::string::npos, 100'000);
  const Value list = RuntimeJSON::jsonDecode(rows);
  bench::compare(
      "fill 100,000 records, beside decoding their text",
      [&] {
        JsonDataReflector::Instance()->getCustomGenericObjectFromArray<std::vector<BuildingRow>>(
            list);
      },
      [&] { RuntimeJSON::jsonDecode(rows); });
}
