#include "base_ui/SoldierCard_Train.h"

DESCRIBE(SoldierCard_Train, Component) {
  PARTS(m_Count, m_Cost, m_Icon, m_ResourceIcon, m_RequirementText, m_Background, m_EnabledUIRoot,
        m_DisabledUIRoot, pfbStar, continueTime);
  HANDLERS(OnInfoClick, OnPress, OnClick, OnDrag);
}

void SoldierCard_Train::Init(QuvUIBase* /*root*/, int /*id*/, int /*count*/, int /*cost*/,
                             Resource /*resourceType*/, int /*level*/,
                             const std::string& /*name*/) {
  NOT_BUILT();
}

void SoldierCard_Train::Init(QuvUIBase* /*root*/, int /*id*/, const std::string& /*name*/,
                             const std::string& /*requirementText*/, UnavailableReason /*reason*/) {
  NOT_BUILT();
}

void SoldierCard_Train::Init(QuvUI::ITouchListener* /*listener*/, int /*id*/, int /*count*/,
                             int /*cost*/, Resource /*resourceType*/, int /*level*/,
                             const std::string& /*name*/) {
  NOT_BUILT();
}

void SoldierCard_Train::Init(QuvUI::ITouchListener* /*listener*/, int /*id*/,
                             const std::string& /*name*/, const std::string& /*requirementText*/,
                             UnavailableReason /*reason*/) {
  NOT_BUILT();
}

void SoldierCard_Train::UpdateData(int /*count*/, int /*cost*/, Resource /*resourceType*/,
                                   int /*level*/) {
  NOT_BUILT();
}

void SoldierCard_Train::UpdateData(const std::string& /*requirementText*/,
                                   UnavailableReason /*reason*/) {
  NOT_BUILT();
}

void SoldierCard_Train::UpdateCount(int /*count*/) { NOT_BUILT(); }

void SoldierCard_Train::OnInfoClick() { NOT_BUILT(); }

void SoldierCard_Train::OnPress(bool /*isDown*/) { NOT_BUILT(); }

void SoldierCard_Train::OnClick() { NOT_BUILT(); }

void SoldierCard_Train::OnDrag(Vec2 /*pixels*/) { NOT_BUILT(); }

void SoldierCard_Train::onFrame() { NOT_BUILT(); }

void SoldierCard_Train::SetSoldierStars(Node* /*star*/, std::vector<Ref<Node>>& /*stars*/,
                                        int /*level*/) {
  NOT_BUILT();
}

void SoldierCard_Train::SetStarsGrayScale(const std::vector<Ref<Node>>& /*stars*/, float /*grey*/) {
  NOT_BUILT();
}

void SoldierCard_Train::StartTrain() { NOT_BUILT(); }

DESCRIBE_ENUM(SoldierCard_Train::UnavailableReason) { MEMBERS(None, NoSpace, LevelLimited); }
