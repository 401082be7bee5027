/*
 * Shows or hides the hint on a node, depending on a progress value that PetManager keeps for
 * tutMode. A value below 1 lets ShowTut show it, and CompleteTut writes 1, after which ShowTut
 * keeps it hidden. The static methods take a node and do nothing if it carries no hint, so callers
 * needn't check.
 */
#include "pet_modes/battle_screens/UIPetTutControl.h"

#include "engine/object/Node.h"
#include "engine/time/Routine.h"
#include "engine/widgets/Label.h"

namespace QelPet {

DESCRIBE(UIPetTutControl, Component) {
  PARTS(tutMode, autoCheck, shwoUis, message, txtMsg, autoDisappear, duration);
}

void UIPetTutControl::onStart() {
  // Hidden first, so without autoCheck the hint waits until someone calls ShowTut.
  Show(false);
  if (autoCheck) ShowTut();
}

void UIPetTutControl::ShowTut() {
  Show(PetManager::Instance()->GetTutVal(tutMode) < 1);
  if (autoDisappear) run(HideLater());
}

void UIPetTutControl::CompleteTut() {
  PetManager::Instance()->SetTutVal(tutMode, 1);
  Show(false);
}

Routine UIPetTutControl::HideLater() {
  co_await seconds(duration);
  Show(false);
}

void UIPetTutControl::Show(bool shown) {
  for (const auto& hint : shwoUis) hint->active(shown);
  if (!txtMsg) return;
  txtMsg->node().active(shown);
  if (shown) txtMsg->key(message);
}

void UIPetTutControl::ShowTut(Node* object) {
  if (auto* const hint = object->get<UIPetTutControl>()) hint->ShowTut();
}

void UIPetTutControl::Hide(Node* object) {
  if (auto* const hint = object->get<UIPetTutControl>()) hint->Show(false);
}

void UIPetTutControl::SetComplete(Node* object) {
  if (auto* const hint = object->get<UIPetTutControl>()) hint->CompleteTut();
}

}  // namespace QelPet
