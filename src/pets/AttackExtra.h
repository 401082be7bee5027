/*
 * Declares a described subject type that adds no fields to ASubject.
 */
#pragma once

#include "core/ASubject.h"

namespace QuvData {

struct AttackExtra : Gof::ASubject {
  DESCRIBED(AttackExtra)
};

}  // namespace QuvData
