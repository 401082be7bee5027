#pragma once

namespace QuvData {

struct RuntimeBenefitData {
  DESCRIBED(RuntimeBenefitData)
};

}  // namespace QuvData
