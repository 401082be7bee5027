#include "base_ui/TrainingSoldierCard.h"

DESCRIBE(TrainingSoldierCard, Component) {
  PARTS(m_Count, m_RemainTime, m_Icon, m_Progress, m_RemainTimeRoot);
  HANDLERS(OnPress, OnClick);
}

void TrainingSoldierCard::Init(QuvUIBase* /*root*/, int /*id*/, const std::string& /*name*/,
                               float /*progress*/, const std::string& /*remainTime*/,
                               int /*count*/) {
  NOT_BUILT();
}

void TrainingSoldierCard::UpdateData(const std::string& /*name*/, float /*progress*/,
                                     const std::string& /*remainTime*/, int /*count*/) {
  NOT_BUILT();
}

void TrainingSoldierCard::UpdateRemainTime(float /*progress*/, const std::string& /*remainTime*/) {
  NOT_BUILT();
}

void TrainingSoldierCard::SetArmyData(QuvUI::ITouchListener* /*listener*/,
                                      const std::shared_ptr<ArmyData>& /*data*/) {
  NOT_BUILT();
}

void TrainingSoldierCard::RefreshUI() { NOT_BUILT(); }

void TrainingSoldierCard::OnPress(bool /*isDown*/) { NOT_BUILT(); }

void TrainingSoldierCard::OnClick() { NOT_BUILT(); }

void TrainingSoldierCard::onDestroy() { NOT_BUILT(); }

DESCRIBE(TrainingMagicCard, Component) {
  PARTS(m_Count, m_RemainTime, m_Icon, m_Progress, m_RemainTimeRoot);
  HANDLERS(OnPress, OnClick);
}

void TrainingMagicCard::Init(MagicTrainingUI* /*root*/, int /*id*/, const std::string& /*name*/,
                             float /*progress*/, const std::string& /*remainTime*/, int /*count*/) {
  NOT_BUILT();
}

void TrainingMagicCard::UpdateData(const std::string& /*name*/, float /*progress*/,
                                   const std::string& /*remainTime*/, int /*count*/) {
  NOT_BUILT();
}

void TrainingMagicCard::UpdateRemainTime(float /*progress*/, const std::string& /*remainTime*/) {
  NOT_BUILT();
}

void TrainingMagicCard::OnPress(bool /*isDown*/) { NOT_BUILT(); }

void TrainingMagicCard::OnClick() { NOT_BUILT(); }

void TrainingMagicCard::onDestroy() { NOT_BUILT(); }
