/*
 * Declares EWarTeamView as a Component; its members come in through DESCRIBED.
 */
#pragma once

#include "engine/object/Component.h"

namespace EWar {

class EWarTeamView : public Component {
 public:
  DESCRIBED(EWarTeamView)
};

}  // namespace EWar
