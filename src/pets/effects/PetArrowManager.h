// Moves the arrows of pets, step by step.
#pragma once

#include "engine/object/Component.h"

namespace QuvData {
struct QelPetArrow;
}  // namespace QuvData

namespace QelPet {

class PetArrowManager : public Component {
 public:
  static Ref<PetArrowManager> Instance();
  static void Close();
  void AddArrow(const std::shared_ptr<QuvData::QelPetArrow>& arrow);
  void onStep() override;
  void onDestroy() override;

 private:
  std::vector<std::shared_ptr<QuvData::QelPetArrow>> mArrows;
  DESCRIBED(PetArrowManager)
};

}  // namespace QelPet
