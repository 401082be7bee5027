#pragma once

namespace ZVTest {

struct MapSearchTest {
  DESCRIBED(MapSearchTest)
};

}  // namespace ZVTest
