/*
 * Declares the single-play record, built on BaseServerData, and its challenge entry.
 */
#pragma once

#include "net/BaseServerData.h"

struct SingleChallengeData {
  DESCRIBED(SingleChallengeData)
};

struct SinglePlayData : QuvData::BaseServerData {
  DESCRIBED(SinglePlayData)
};
