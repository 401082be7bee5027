#include "base_ui/TrainingUI.h"

#include "base_ui/training/MagicTrainingUI.h"

DESCRIBE(TrainingUI::TrainingCardConf) { FIELDS(training_card_code); }

DESCRIBE(TrainingUI::UseAccTrainingEvent::ServerData) { FIELDS(code, item); }

DESCRIBE(TrainingUI::UseAccTrainingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void TrainingUI_UseAccTrainingEvent::SetData(const std::string& /*item_guid*/, int /*tgt*/) {
  NOT_BUILT();
}

std::shared_ptr<TrainingUI_UseAccTrainingEvent::ServerData> TrainingUI_UseAccTrainingEvent::Data() {
  NOT_BUILT();
}

DESCRIBE(TrainingUI, QuvUIBase) {
  PARTS(m_MagicTrainUI, m_Background, m_TrainingInfoRoot, m_TrainingInfoLeftRoot,
        m_TrainingSoldierCardContainers, m_Title, m_TotalTime, m_FinishNowDiamondCount, m_Tip,
        m_CapacityTip, m_SoldierCardsRoot, m_TrainingSoldierCardPrefab, m_SoldierCardPrefab,
        m_UpdateInterval, m_ContinuesTapInterval, m_ContinuesTapStartInterval, m_TrainingRoot,
        m_TrainingAdvRoot, m_InfoUI, m_FinishNowButton, m_LeftBtn, m_RightBtn, btnTrainingCard);
  PART(txtTrainingCardNum, "btnTrainingCard/txtNum");
  PARTS(mNeedUpdate);
  HANDLERS(OnCompleteTrain, OnTrain, OnCancelTrain, OnBeginAddTrain, OnEndAddTrain,
           OnBeginCancelTrain, OnEndCancelTrain, OnInfoClick, OnReturnClick, OnCloseClick,
           OnFinishNow, OnTrainingCardClick);
}

void TrainingUI::Init(TrainingBuilding* /*building*/) { NOT_BUILT(); }

void TrainingUI::initBuilding(TrainingBuilding* /*building*/) { NOT_BUILT(); }

void TrainingUI::OnCompleteTrain(QELBuilding* /*building*/) { NOT_BUILT(); }

void TrainingUI::OnTrain(int /*id*/) { NOT_BUILT(); }

void TrainingUI::OnCancelTrain(int /*id*/) { NOT_BUILT(); }

void TrainingUI::OnBeginAddTrain(SoldierCard_Train* /*card*/) { NOT_BUILT(); }

void TrainingUI::OnEndAddTrain(int /*id*/) { NOT_BUILT(); }

void TrainingUI::OnBeginCancelTrain(TrainingSoldierCard* /*card*/) { NOT_BUILT(); }

void TrainingUI::OnEndCancelTrain(int /*id*/) { NOT_BUILT(); }

void TrainingUI::StopContinuesTap() { NOT_BUILT(); }

void TrainingUI::OnInfoClick(int /*id*/) { NOT_BUILT(); }

void TrainingUI::OnReturnClick() { NOT_BUILT(); }

void TrainingUI::OnCloseClick() { NOT_BUILT(); }

void TrainingUI::OnFinishNow() { NOT_BUILT(); }

void TrainingUI::OnTrainingCardClick() { NOT_BUILT(); }

void TrainingUI::CheckTrainingCardState() { NOT_BUILT(); }

void TrainingUI::onLeftBtn(Node* /*sender*/) { NOT_BUILT(); }

void TrainingUI::onRightBtn(Node* /*sender*/) { NOT_BUILT(); }

void TrainingUI::onLateFrame() { NOT_BUILT(); }

void TrainingUI::OnOpenComplete() { NOT_BUILT(); }

void TrainingUI::UpdateTrainingSoldierCards() { NOT_BUILT(); }

void TrainingUI::UpdateHousingSpace() { NOT_BUILT(); }

void TrainingUI::UpdateTimes() { NOT_BUILT(); }

void TrainingUI::UpdateContinuesTaps() { NOT_BUILT(); }

void TrainingUI::SetStopped(bool /*stopped*/) { NOT_BUILT(); }

void TrainingUI::StepToBuilding(int /*step*/) { NOT_BUILT(); }

void TrainingUI::OnAccTrainingReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE_ENUM(TrainingUI::ContinuesTapMode) { MEMBERS(None, AddTrain, CancelTrain); }

DESCRIBE(TrainingUI::ContinuesTap) {
  FIELDS(mContinuesTapMode, mTappedId, mTappedTime, mTrainCard, mTrainingCard);
}

TrainingUI::ContinuesTap::ContinuesTap(ContinuesTapMode /*mode*/, SoldierCard_Train* /*card*/) {
  NOT_BUILT();
}

TrainingUI::ContinuesTap::ContinuesTap(ContinuesTapMode /*mode*/, TrainingSoldierCard* /*card*/) {
  NOT_BUILT();
}
