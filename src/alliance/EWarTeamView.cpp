#include "alliance/EWarTeamView.h"

namespace EWar {

DESCRIBE(EWarTeamView, Component) {}

}  // namespace EWar
