/*
 * Groups the BuildSceneManager functions for training, research, hero recovery and removing
 * trained units. Most of them take only an objectID, and three lookups return the highest-level
 * barracks, alchemy factory and dark oil factory as a Ref.
 */
#include "base/BuildSceneManager.h"

void BuildSceneManager::Train(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::CancelTrain(int /*objectID*/) { NOT_BUILT(); }

bool BuildSceneManager::CompleteTrain(int /*objectID*/, const MapPos& /*birthPos*/,
                                      TrainingBuilding_TrainState /*state*/) {
  NOT_BUILT();
}

void BuildSceneManager::FinishNow_Train(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildSceneManager::DoFinishNow_Train(QELBuilding* /*building*/) { NOT_BUILT(); }

void BuildSceneManager::SetTrainExchangeResDlg(QuvUI::IntegratedTrainingUI* /*ui*/,
                                               int /*objectID*/) {
  NOT_BUILT();
}

// The two overloads differ only in the UI type, so a bare nullptr as first argument would be
// ambiguous.
void BuildSceneManager::SetTrainExchangeResDlg(MagicTrainingUI* /*ui*/, int /*objectID*/) {
  NOT_BUILT();
}

void BuildSceneManager::Research(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::FinishNow_Research() { NOT_BUILT(); }

void BuildSceneManager::RecoverHeroHP(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::RecoverHeroHPByItem(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::RecoverHeroHPByVipItem(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::DestroyArmy(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::DestoryMagic(int /*objectID*/) { NOT_BUILT(); }

Ref<MilitaryCamp> BuildSceneManager::PredeletedArmy(int /*objectID*/) { NOT_BUILT(); }

void BuildSceneManager::RecvDonatedArmy(const std::shared_ptr<ArmyData>& /*data*/) { NOT_BUILT(); }

void BuildSceneManager::BoardcastMoreSpaceToBarracks() { NOT_BUILT(); }

Ref<Barracks> BuildSceneManager::GetHighestLevelBarrack() { NOT_BUILT(); }

Ref<AlchemyFactory> BuildSceneManager::GetHighestLevelAlchemyFactory() { NOT_BUILT(); }

// The leading :: picks the DarkOilFactory class of the global namespace, whatever a nearer scope
// may call by that name.
Ref<::DarkOilFactory> BuildSceneManager::GetHighestLevelDarkOilFactory() { NOT_BUILT(); }
