/*
 * Shows a troop's portrait, named after its configuration with an F added; the picture is set
 * first because the natural size depends on it.
 */
#include "battle/units/ArmyViewPrefab.h"

#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/widgets/Image.h"

DESCRIBE(ArmyViewPrefab, Component) { PARTS(ArmyAvatar); }

void ArmyViewPrefab::init(int id) {
  const auto conf = Conf::AvatarConfManager::Instance()->GetConf(QELObjectID(id));
  ArmyAvatar->picture(conf->name + "F");
  ArmyAvatar->naturalSize();
}

void ArmyViewPrefab::Clear() { ArmyAvatar = nullptr; }
