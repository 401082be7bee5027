/*
 * Holds Conf::TableFile against the general JSON decoder, which must give the same rows, and
 * checks that damaged or wrongly shaped input throws.
 */
#include "config/core/TableFile.h"

#include <gtest/gtest.h>

#include "core/json/RuntimeJSON.h"

namespace table_file_test {

using VqJson::RuntimeJSON;

TEST(TableFile, ReadsRowsAsTheCodecDoes) {
  // The second text lacks some commas and doubles another; both readers have to be equally lenient
  // about that. Rows are turned back into maps so that one encoder writes both sides.
  for (const std::string text :
       {R"([{"a":1,"b":"x"},{"a":2,"b":"y"},{"b":"z","a":-0.5},{"c":null,"a":true},{}])",
        R"([ {"a" : "\u00e9\n\"q\" end" "b":[1,{"a":"]"}],, "c":{}} {"a":"plain","b":1e3} ])",
        R"([{"a\tb":1,"c":"d"},{"a\tb":2,"c":"\\"}])", "[]"}) {
    const Conf::TableFile file(text, "things");
    JsonList rows;
    for (const Conf::TableRow& row : file.tables.front().rows) rows.push_back(row.map());
    EXPECT_EQ(RuntimeJSON::jsonEncode(rows),
              RuntimeJSON::jsonEncode(RuntimeJSON::jsonDecode(text)));
  }
}

TEST(TableFile, RefusesWhatIsBroken) {
  const std::string whole = R"([{"a":"text\n","b":[1,2]},{"a":true,"b":12}])";
  // Tries every proper beginning, from the empty text up to all but the last bracket.
  for (std::size_t length = 0; length < whole.size(); ++length)
    EXPECT_THROW(Conf::TableFile(whole.substr(0, length), "things"), std::runtime_error) << length;
  // An array needs a table name from the caller, and an object must come without one.
  EXPECT_THROW(Conf::TableFile{whole}, std::runtime_error);
  EXPECT_THROW(Conf::TableFile(R"({"a":[]})", "things"), std::runtime_error);
}

}  // namespace table_file_test
