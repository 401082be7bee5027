#pragma once

struct BenefitConfig {
  DESCRIBED(BenefitConfig)
};

struct ResConfig {
  DESCRIBED(ResConfig)
};
