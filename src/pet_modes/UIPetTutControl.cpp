/*
 * Describes a tutorial control by its mode, message and duration. ShowTut has two overloads, one
 * without arguments and one taking a node.
 */
#include "pet_modes/UIPetTutControl.h"

namespace QelPet {

DESCRIBE(UIPetTutControl, Component) {
  PARTS(tutMode, autoCheck, shwoUis, message, txtMsg, autoDisappear, duration);
}

void UIPetTutControl::onStart() { NOT_BUILT(); }

void UIPetTutControl::ShowTut() { NOT_BUILT(); }

void UIPetTutControl::CompleteTut() { NOT_BUILT(); }

void UIPetTutControl::ShowTut(Node* /*object*/) { NOT_BUILT(); }

void UIPetTutControl::SetComplete(Node* /*object*/) { NOT_BUILT(); }

}  // namespace QelPet
