/*
 * Sorts the rows into prefixes and names and puts random names together from them. Rows of another
 * category are dropped.
 */
#include "config/shop/RndNameConfManager.h"

#include "engine/lang/Random.h"

namespace Conf {

DESCRIBE_ENUM(RndSk) { MEMBERS(Prefix, Name); }

DESCRIBE(RndNameConf) { FIELDS(category, val); }

DESCRIBE(RndNameConfManager, Conf::AConf) {}

void RndNameConfManager::ParseServerConf(const std::string& bts) {
  // The rows are appended below, so a second parse would double the lists without this.
  cnf_cached_prefixs.clear();
  cnf_cached_names.clear();
  for (const RndNameConf& row : ReadList<std::vector<RndNameConf>>(DecodeRows(bts))) {
    if (row.category == "Prefix") cnf_cached_prefixs.push_back(row);
    if (row.category == "Name") cnf_cached_names.push_back(row);
  }
}

std::string RndNameConfManager::GetRndName() {
  // Both lists must have a row, even though a name may come out without a prefix: draw picks an
  // index and needs something to pick from.
  if (cnf_cached_names.empty() || cnf_cached_prefixs.empty()) return "";
  const auto draw = [](const std::vector<RndNameConf>& rows) {
    return rows[Random::below(0, static_cast<int>(rows.size()))].val;
  };
  const std::string name = draw(cnf_cached_names);
  return Random::below(0, 100) < 50 ? name : draw(cnf_cached_prefixs) + "的" + name;
}

}  // namespace Conf
