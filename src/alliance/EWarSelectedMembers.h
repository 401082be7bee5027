/*
 * Declares the member card and the members list as separate Components.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarMemberCard : public Component {
 public:
  DESCRIBED(EWarMemberCard)
};

class EWarSelectedMembers : public Component {
 public:
  DESCRIBED(EWarSelectedMembers)
};

}  // namespace EWar
