#pragma once

namespace ZVTools {

struct CsClassTest {
  DESCRIBED(CsClassTest)
};

}  // namespace ZVTools
