// The precompiled header: the standard library and the small value types that every file uses.
#pragma once

#include <fmt/format.h>

#include <algorithm>
#include <any>
#include <array>
#include <cmath>
#include <cstddef>
#include <cstdint>
#include <cstring>
#include <functional>
#include <map>
#include <memory>
#include <mutex>
#include <optional>
#include <set>
#include <stdexcept>
#include <string>
#include <string_view>
#include <typeindex>
#include <typeinfo>
#include <unordered_map>
#include <unordered_set>
#include <utility>
#include <variant>
#include <vector>

#include "engine/lang/Array.h"
#include "engine/lang/Color.h"
#include "engine/lang/Delegate.h"
#include "engine/lang/Dictionary.h"
#include "engine/lang/Log.h"
#include "engine/lang/Number.h"
#include "engine/lang/Object.h"
#include "engine/lang/Random.h"
#include "engine/lang/Sort.h"
#include "engine/lang/Static.h"
#include "engine/lang/Text.h"
#include "engine/lang/Vector.h"
#include "engine/reflect/Type.h"
