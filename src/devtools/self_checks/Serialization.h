#pragma once

namespace ZVTest {

struct BindData {
  DESCRIBED(BindData)
};

}  // namespace ZVTest
