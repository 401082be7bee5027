#pragma once

namespace CSV {

struct CrucialAttribute {
  DESCRIBED(CrucialAttribute)
};

struct JointArrayAttribute {
  DESCRIBED(JointArrayAttribute)
};

}  // namespace CSV
