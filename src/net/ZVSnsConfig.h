/*
 * Declares ZVSnsConfig, with nothing but the DESCRIBED macro in it.
 */
#pragma once

struct ZVSnsConfig {
  DESCRIBED(ZVSnsConfig)
};
