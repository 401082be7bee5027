#pragma once

struct LimitedConfig {
  DESCRIBED(LimitedConfig)
};
