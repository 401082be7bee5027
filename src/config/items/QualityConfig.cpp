/*
 * Describes the small records of the bag's settings, so each field listed must be a member of its
 * struct.
 */
#include "config/items/QualityConfig.h"

DESCRIBE(QualityConfig) {
  FIELDS(name, quality, base_rate, min_rate, max_level, fail_rate, enhance_cfg, enhance_res_cfg,
         decompose_base, decompose_cfg, decompose_res_cfg);
}

DESCRIBE(ColorConfig) { FIELDS(name, quality, color); }

DESCRIBE(BuffConfig) { FIELDS(name, type, val); }

DESCRIBE(RateConfig) { FIELDS(name, rate, number); }
