#include "engine/store/TextAsset.h"

DESCRIBE(TextAsset, Asset) { FIELDS(bytes); }

std::string TextAsset::text() const { NOT_BUILT(); }
