// Texts that a template sets by key; others come from the text tables.
#pragma once

namespace QuvUI {

struct ZVKeyVal {
  std::string key, val;
  DESCRIBED(ZVKeyVal)
};

struct ZVSerializableHint {
  std::vector<ZVKeyVal> hints;

  std::string GetHint(const std::string& key) const;
  DESCRIBED(ZVSerializableHint)
};

}  // namespace QuvUI
