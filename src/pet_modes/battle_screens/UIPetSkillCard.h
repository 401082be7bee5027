// The skill of a pet in battle: how long until it is ready, and a click that uses it.
#pragma once

#include "pet_modes/cards/UIPetCard.h"
#include "pets/fighting/PetData.h"

class Image;

namespace QelPet {

class UIPetSkillCard : public UIPetCard, public IBloodSacrifice {
 public:
  Ref<Image> mSliderCd;
  Ref<Node> uiPetRoot;
  Vec3 efPosition, efScale = Vec3::one();  // of the glow when it is ready
  Ref<Node> mClipBox;
  Ref<Image> petIconEft, petIcon;

  void SetData(const Value& data) override;
  void onStart() override;
  void OnClick() override;
  void OnBloodSacrificeChanged() override;
  void onFrame() override;

  std::shared_ptr<PetData> CurData() const;
  void SetSkillControlUI();
  void SetPetStandby(bool coloured);

 private:
  bool Fights() const;
  void ShowStatus();
  void ShowGlow();
  void ShowBloodSacrifice();

  PetData_BattleMode btMode{};  // as shown
  std::vector<Ref<Image>> mSprites;
  Ref<Node> mEfInst;
  bool mAbInit = false;
  bool mWasReady = false;                // its skill
  double mFirstBloodSacrificeStart = 0;  // real time
  int mBloodSacrificeTime = 0;
  DESCRIBED(UIPetSkillCard)
};

}  // namespace QelPet
