// Opens screens of pet battles beside the HUD of the battle, in front of it.
#pragma once

#include "battle_session/hud/BattleUI.h"
#include "engine/object/Node.h"
#include "game/scenes/QuvGameManager.h"
#include "ui/windows/OpenScreen.h"

namespace QelPet {

template <class T>
Ref<T> openBesideHud(const std::string& name) {
  const Node& hud = QuvGameManager::instance()->battleUI->node();
  const Ref<T> screen = openScreen<T>("pets/atlasuis", name, hud.parent());
  if (screen) screen->node().localPosition(hud.localPosition() - Vec3{0, 0, 10});
  return screen;
}

}  // namespace QelPet
