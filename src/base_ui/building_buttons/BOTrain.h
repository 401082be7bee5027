// Buttons that open the screens of barracks, spell factory and laboratory.
#pragma once

#include "base_ui/building_buttons/BuildingOperate.h"

class MagicTrainingUI;
class ResearchUI;
class TrainingUI;

class BOTrain : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_Train"; }

 private:
  // Empty until the first click that needs the separate screen; it stays empty while integrated
  // training is on.
  Ref<TrainingUI> trainingUI;
  DESCRIBED(BOTrain)
};

class BOMagicTrain : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_MagicTrain"; }

 private:
  // Taken from the game manager's magicTrainUI on first use, and left alone while integrated
  // training is on.
  Ref<MagicTrainingUI> trainingUI;
  DESCRIBED(BOMagicTrain)
};

class BOResearch : public BuildingOperate {
 public:
  void OnClick() override;
  std::string type() const override { return "OPERATE_Research"; }

 private:
  // Filled by the first click on a laboratory, then used again.
  Ref<ResearchUI> researchUI;
  DESCRIBED(BOResearch)
};
