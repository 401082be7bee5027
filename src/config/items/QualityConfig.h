#pragma once

struct BuffConfig {
  DESCRIBED(BuffConfig)
};

struct ColorConfig {
  DESCRIBED(ColorConfig)
};

struct QualityConfig {
  DESCRIBED(QualityConfig)
};

struct RateConfig {
  DESCRIBED(RateConfig)
};
