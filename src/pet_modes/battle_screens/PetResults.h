// What the screens at the end of pet battles share: their panels, sounds, rewards and the way home.
#pragma once

#include "engine/object/Component.h"

namespace Inv {
struct Item;
}

namespace QelPet {
class UIPetSoulRef;
}

namespace QelPet::PetResults {

// Those below the screen that bear these names.
std::vector<Ref<Node>> panels(const Node& screen, const std::vector<std::string>& names);
void show(const std::vector<Ref<Node>>& panels, int which);
void showResources(bool shown);
void playSound(bool won);
void showItems(std::vector<Ref<UIPetSoulRef>>& icons, const Ref<UIPetSoulRef>& pfb,
               const std::vector<std::shared_ptr<Inv::Item>>& items);
// Behind clouds; the screen goes, and then the next one opens.
void goHome(Component* screen, const std::function<void()>& next);

}  // namespace QelPet::PetResults
