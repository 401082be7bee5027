#pragma once

namespace SkrelFramework {

struct NetworkTest {
  DESCRIBED(NetworkTest)
};

}  // namespace SkrelFramework
