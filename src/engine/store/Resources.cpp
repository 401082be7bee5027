#include "engine/store/Resources.h"

void* Resources::load(const std::string& /*path*/, const Type& /*type*/) { NOT_BUILT(); }
