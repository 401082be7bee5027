/*
 * Declares two war reward types; FlagRewards is also a Gof::ASubject.
 */
#pragma once

#include "core/ASubject.h"

namespace EWarData {

struct BadgeData {
  DESCRIBED(BadgeData)
};

struct FlagRewards : Gof::ASubject {
  DESCRIBED(FlagRewards)
};

}  // namespace EWarData
