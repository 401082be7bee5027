#include "engine/web/Browser.h"

bool Browser::open(const std::string&) { NOT_BUILT(); }
