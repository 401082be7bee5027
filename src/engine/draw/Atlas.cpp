#include "engine/draw/Atlas.h"

DESCRIBE(Atlas, Asset) { FIELDS(replacement); }

Ref<Atlas> Atlas::named(const std::string&) { NOT_BUILT(); }
std::vector<Ref<Atlas>> Atlas::all() { NOT_BUILT(); }
Ref<Atlas> Atlas::holding(const std::string&) { NOT_BUILT(); }
bool Atlas::has(const std::string&) const { NOT_BUILT(); }
const Atlas::Frame* Atlas::frame(const std::string&) const { NOT_BUILT(); }
const Atlas::Frame* Atlas::standIn(const std::string&) { NOT_BUILT(); }
