#include "base_ui/training/MagicTrainingUI.h"

DESCRIBE_ENUM(ContinuesTapMode) { MEMBERS(None, AddTrain, CancelTrain); }

DESCRIBE(ContinuesTap) {
  FIELDS(mContinuesTapMode, mTappedId, mTappedTime, mMagicCard, mTraingMagicCard);
}

DESCRIBE(MagicTrainingUI, QuvUIBase) {
  PARTS(m_Background, m_TrainingRoot, m_TrainingAdvRoot, m_TrainingInfoRoot, m_TrainingInfoLeftRoot,
        m_TrainingMagicCardContainers, m_CompleteMagicCardContainers, m_MagicCardsRoot,
        m_TrainingMagicCardPrefab, m_MagicCardPrefab, m_CompleteMagicCardPrefab, m_Title,
        m_TotalTime, m_FinishNowDiamondCount, m_Tip, m_CapacityTip, m_FinishNowButton, m_LeftBtn,
        m_RightBtn, btnTrainingCard);
  PART(txtTrainingCardNum, "btnTrainingCard/txtNum");
  PARTS(m_InfoUI, m_UpdateInterval, m_ContinuesTapInterval, m_ContinuesTapStartInterval);
  FIELDS(m_SoldierTrainUI);
  HANDLERS(OnCompleteTrain, OnTrain, OnCancelTrain, OnCancelConfirm, OnBeginAddTrain, OnEndAddTrain,
           OnBeginCancelTrain, OnEndCancelTrain, OnInfoClick, OnReturnClick, OnCloseClick,
           OnFinishNow, OnTrainingCardClick);
}

void MagicTrainingUI::Init(AlchemyFactory* /*factory*/) { NOT_BUILT(); }

void MagicTrainingUI::Close(bool /*immediately*/) { NOT_BUILT(); }

void MagicTrainingUI::OnCompleteTrain(AlchemyFactory* /*factory*/) { NOT_BUILT(); }

void MagicTrainingUI::OnTrain(int /*id*/) { NOT_BUILT(); }

void MagicTrainingUI::Train(int /*id*/) { NOT_BUILT(); }

void MagicTrainingUI::OnCancelTrain(int /*id*/) { NOT_BUILT(); }

void MagicTrainingUI::OnCancelConfirm(bool /*result*/) { NOT_BUILT(); }

void MagicTrainingUI::OnBeginAddTrain(MagicCard_Train* /*card*/) { NOT_BUILT(); }

void MagicTrainingUI::OnEndAddTrain(int /*id*/) { NOT_BUILT(); }

void MagicTrainingUI::OnBeginCancelTrain(TrainingMagicCard* /*card*/) { NOT_BUILT(); }

void MagicTrainingUI::OnEndCancelTrain(int /*id*/) { NOT_BUILT(); }

void MagicTrainingUI::StopContinuesTap() { NOT_BUILT(); }

void MagicTrainingUI::OnInfoClick(int /*id*/) { NOT_BUILT(); }

void MagicTrainingUI::OnReturnClick() { NOT_BUILT(); }

void MagicTrainingUI::OnCloseClick() { NOT_BUILT(); }

void MagicTrainingUI::OnFinishNow() { NOT_BUILT(); }

void MagicTrainingUI::DoFinishNow_Train() { NOT_BUILT(); }

void MagicTrainingUI::OnTrainingCardClick() { NOT_BUILT(); }

void MagicTrainingUI::CheckTrainingCardState() { NOT_BUILT(); }

void MagicTrainingUI::onLeftBtn(Node* /*sender*/) { NOT_BUILT(); }

void MagicTrainingUI::onRightBtn(Node* /*sender*/) { NOT_BUILT(); }

void MagicTrainingUI::onLateFrame() { NOT_BUILT(); }

void MagicTrainingUI::OnOpenComplete() { NOT_BUILT(); }

void MagicTrainingUI::initMagic(AlchemyFactory* /*factory*/) { NOT_BUILT(); }

void MagicTrainingUI::ClearMagicCards() { NOT_BUILT(); }

void MagicTrainingUI::UpdateTrainingMagicCards() { NOT_BUILT(); }

void MagicTrainingUI::UpdateHousingSpace() { NOT_BUILT(); }

void MagicTrainingUI::updateCompleteList() { NOT_BUILT(); }

void MagicTrainingUI::UpdateTimes() { NOT_BUILT(); }

void MagicTrainingUI::UpdateContinuesTaps() { NOT_BUILT(); }

void MagicTrainingUI::SetStopped(bool /*stopped*/) { NOT_BUILT(); }

void MagicTrainingUI::StepToFactory(int /*step*/) { NOT_BUILT(); }

void MagicTrainingUI::OnTrainingCardReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}
