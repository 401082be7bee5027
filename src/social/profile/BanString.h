// Words and characters that names and messages must not contain.
#pragma once

#include "engine/store/DataAsset.h"

struct BanString : DataAsset {
  std::vector<std::string> banString;
  std::vector<std::string> banChars;

  static Ref<BanString> Instance();
  bool HasCharacter(const std::string& inC) const;
  std::string removeCharacter(const std::string& input) const;
  std::string getBanString(const std::string& input) const;  // with stars in their place
  void Save() {}
  DESCRIBED(BanString)
};

struct BanStringOrder : DataAsset {
  std::vector<std::string> banString;

  static Ref<BanStringOrder> Instance();
  std::string getBanString(const std::string& input) const;
  void Save() {}
  DESCRIBED(BanStringOrder)
};
