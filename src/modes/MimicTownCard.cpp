#include "modes/MimicTownCard.h"

namespace MimicWar {

DESCRIBE(MimicTownCard, Component) { PARTS(avatar, iconBox, iconAvatar, hpBar); }

void MimicTownCard::Init() { NOT_BUILT(); }

void MimicTownCard::SetPathAndHp(Vec3 /*path*/, int /*hp*/, int /*avt*/, float /*uiScale*/) {
  NOT_BUILT();
}

void MimicTownCard::SetCommand(const MimicCmd& /*cmd*/) { NOT_BUILT(); }

}  // namespace MimicWar
