/*
 * Opens the training, spell or research screen for the selected building. Each click casts
 * mBuilding to the class its screen needs and logs an error if it is another. When integrated
 * training is on, one shared screen replaces the separate ones for troops and spells, opened at
 * the fitting tab; research does not ask for that switch.
 */
#include "base_ui/building_buttons/BOTrain.h"

#include "base/training/AlchemyFactory.h"
#include "base/training/Laboratory.h"
#include "base/training/TrainingBuilding.h"
#include "base_ui/research/ResearchUI.h"
#include "base_ui/shared_training/IntegratedTrainingManager.h"
#include "base_ui/shared_training/UIIntegratedCreator.h"
#include "base_ui/training/MagicTrainingUI.h"
#include "base_ui/training/TrainingUI.h"
#include "engine/object/Node.h"
#include "game/scenes/QuvGameManager.h"

using QuvUI::UIIntegratedCreator;
using Tab = UIIntegratedCreator::IntegratedTab;

DESCRIBE(BOTrain, BuildingOperate) { HANDLERS(OnClick); }

void BOTrain::OnClick() {
  // The cast comes before the switch, so even the shared screen opens only from a
  // TrainingBuilding.
  auto* school = dynamic_cast<TrainingBuilding*>(mBuilding.get());
  if (!school) return Log::error("Err: Selected one is not a barrack or DarkOil");
  if (IntegratedTrainingManager::IsOn()) {
    UIIntegratedCreator::Open(Tab::Train);
    return;
  }
  // Fetched on the first click that needs it and kept in the button for later ones.
  if (!trainingUI) trainingUI = QuvGameManager::instance()->GetCustomUI<TrainingUI>();
  trainingUI->node().active(true);
  trainingUI->Init(school);
}

DESCRIBE(BOMagicTrain, BuildingOperate) { HANDLERS(OnClick); }

void BOMagicTrain::OnClick() {
  // Asked before the cast, unlike in BOTrain: the shared screen opens whatever mBuilding is, and
  // only the separate screen needs an AlchemyFactory.
  if (IntegratedTrainingManager::IsOn()) {
    UIIntegratedCreator::Open(Tab::Magic);
    return;
  }
  auto* factory = dynamic_cast<AlchemyFactory*>(mBuilding.get());
  if (!factory) return Log::error("Err: Selected one is not a AlchemyFactory");
  if (!trainingUI) trainingUI = QuvGameManager::instance()->magicTrainUI;
  trainingUI->node().active(true);
  trainingUI->Init(factory);
}

DESCRIBE(BOResearch, BuildingOperate) { HANDLERS(OnClick); }

void BOResearch::OnClick() {
  auto* lab = dynamic_cast<Laboratory*>(mBuilding.get());
  if (!lab) return Log::error("Err: Selected one is not a laboratory");
  if (!researchUI) researchUI = QuvGameManager::instance()->GetCustomUI<ResearchUI>();
  researchUI->node().active(true);
  researchUI->Init(lab);
}
