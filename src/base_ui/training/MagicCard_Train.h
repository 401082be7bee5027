// A spell that the alchemy factory can make. A press makes one.
#pragma once

#include "base_ui/training/TrainCard.h"

class MagicTrainingUI;

class MagicCard_Train : public TrainCard {
 public:
  Array<Ref<Node>> m_LevelStars;
  Ref<Node> m_BtnInfo;

  // Available, or not.
  void Init(MagicTrainingUI* root, int id, int count, int cost, Resource resourceType, int level,
            const std::string& name);
  void Init(MagicTrainingUI* root, int id, int count, const std::string& name,
            const std::string& requirementText, UnavailableReason reason);
  void HideCard();  // of a spell that is not released yet: it shows a lock and takes no clicks

  void OnPress(bool isDown);

 private:
  void ShowLevel(int level) override;
  std::string LevelLimit() const override;
  const char* NoSpaceText() const override { return "ITT_MAGIC_NOMORESPACE"; }
  DESCRIBED(MagicCard_Train)
};
