#include "social/profile/BanString.h"

DESCRIBE(BanString, DataAsset) { FIELDS(banString, banChars); }

Ref<BanString> BanString::Instance() { NOT_BUILT(); }

bool BanString::HasCharacter(const std::string& /*inC*/) const { NOT_BUILT(); }

std::string BanString::removeCharacter(const std::string& /*input*/) const { NOT_BUILT(); }

std::string BanString::getBanString(const std::string& /*input*/) const { NOT_BUILT(); }

DESCRIBE(BanStringOrder, DataAsset) { FIELDS(banString); }

Ref<BanStringOrder> BanStringOrder::Instance() { NOT_BUILT(); }

std::string BanStringOrder::getBanString(const std::string& /*input*/) const { NOT_BUILT(); }
