/*
 * Defines the card that stands for one avatar in a mimic war. Side, position and hit points come
 * in through separate setters, and SetCommand takes a single MimicCmd. The hint and attack effects
 * have a start method each, next to a common InitEffects.
 */
#include "modes/MimicAvatarCard.h"

namespace MimicWar {

DESCRIBE(MimicAvatarCard, Component) {
  PARTS(avatar, iconBox, iconAvatar, hpBar, hintTween, atkCfx);
}

void MimicAvatarCard::SetSide(bool /*isLeft*/, int /*cnt*/) { NOT_BUILT(); }

// MimicTownCard has a method with the same name and parameters, but the two cards share only
// Component as a base, so changing this signature does not change that one.
void MimicAvatarCard::SetPathAndHp(Vec3 /*path*/, int /*hp*/, int /*avt*/, float /*uiScale*/) {
  NOT_BUILT();
}

void MimicAvatarCard::SetCommand(const MimicCmd& /*cmd*/) { NOT_BUILT(); }

void MimicAvatarCard::InitEffects() { NOT_BUILT(); }

void MimicAvatarCard::StartHintEffect(const std::string& /*hint*/, Color /*clr*/) { NOT_BUILT(); }

void MimicAvatarCard::StartAtkEffect() { NOT_BUILT(); }

DESCRIBE_ENUM(MimicAvatarCard::ActionSk) {
  MEMBERS(move, attack, skill, damage, critical, dodge, dead, result);
}

}  // namespace MimicWar
