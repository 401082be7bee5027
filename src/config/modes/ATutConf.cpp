/*
 * Collects a guide's arguments from its own row, by column name.
 */
#include "config/modes/ATutConf.h"

#include "core/json/JsonDataReflector.h"

namespace Conf {

DESCRIBE(ATutConf) { FIELDS(force, factor_1, factor_2, factor_3, factor_4, factor_5); }

const Dictionary<std::string, std::string>& ATutConf::Args() const {
  return mArgs.get([this] {
    Dictionary<std::string, std::string> args;
    const Value::Instance row = VqJson::AnyRecord(*this).instance;
    for (const Field& field : row.type->fields) {
      // The prefix keeps out `force` and whatever other columns a derived row has; values are
      // stored as text.
      if (field.name.starts_with("factor_")) args[field.name] = field.get(row.pointer).text();
    }
    return args;
  });
}

}  // namespace Conf
