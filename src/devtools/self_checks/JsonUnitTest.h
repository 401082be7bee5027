#pragma once

#include "core/Singleton.h"

namespace ZVTest {

struct JsonUnitTest : Gof::Singleton<JsonUnitTest> {
  DESCRIBED(JsonUnitTest)
};

}  // namespace ZVTest
