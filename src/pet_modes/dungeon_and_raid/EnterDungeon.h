// Into a stage of the pet dungeon: its base is asked for, clouds close, and the battle begins with
// the pets that the battle data hold.
#pragma once

#include "engine/lang/Delegate.h"

class Component;

namespace Conf {
struct PetDungeonConf;
}  // namespace Conf

namespace QelPet {

// The asker hears when the base is there, and when the clouds hide it.
void enterDungeon(Component* asker, const std::shared_ptr<Conf::PetDungeonConf>& stage,
                  const Action& loaded, const Action& covered);

}  // namespace QelPet
