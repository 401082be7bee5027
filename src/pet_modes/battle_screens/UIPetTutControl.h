// A hint of the pet tutorial, shown until the player has done what it says.
#pragma once

#include "engine/object/Component.h"
#include "pets/collection/PetManager.h"

class Label;
class Routine;

namespace QelPet {

class UIPetTutControl : public Component {
 public:
  PetManager_TutSk tutMode = PetManager_TutSk::None;
  bool autoCheck = false;
  std::vector<Ref<Node>> shwoUis;
  std::string message;
  Ref<Label> txtMsg;
  bool autoDisappear = false;
  float duration = 1;

  void onStart() override;
  void ShowTut();
  void CompleteTut();
  static void ShowTut(Node* object);
  static void Hide(Node* object);  // it may come again
  static void SetComplete(Node* object);

 private:
  void Show(bool shown);
  Routine HideLater();
  DESCRIBED(UIPetTutControl)
};

}  // namespace QelPet
