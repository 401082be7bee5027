#include "base_ui/training/MagicCard_Train.h"

DESCRIBE_ENUM(UnavailableReason) { MEMBERS(None, NoSpace, LevelLimited); }

DESCRIBE(MagicCard_Train, Component) {
  PARTS(m_Count, m_Cost, m_RequirementText, m_LevelStars, m_Icon, m_ResourceIcon, m_Background,
        m_EnabledUIRoot, m_DisabledUIRoot, m_BtnInfo);
  HANDLERS(OnPress, OnInfoClick);
}

void MagicCard_Train::Init(MagicTrainingUI* /*root*/, int /*id*/, int /*count*/, int /*cost*/,
                           Resource /*resourceType*/, int /*level*/, const std::string& /*name*/) {
  NOT_BUILT();
}

void MagicCard_Train::Init(MagicTrainingUI* /*root*/, int /*id*/, int /*count*/,
                           const std::string& /*name*/, const std::string& /*requirementText*/,
                           UnavailableReason /*reason*/) {
  NOT_BUILT();
}

void MagicCard_Train::UpdateData(int /*count*/, int /*cost*/, Resource /*resourceType*/,
                                 int /*level*/) {
  NOT_BUILT();
}

void MagicCard_Train::UpdateData(const std::string& /*requirementText*/,
                                 UnavailableReason /*reason*/) {
  NOT_BUILT();
}

void MagicCard_Train::UpdateCount(int /*count*/) { NOT_BUILT(); }

void MagicCard_Train::HideCard() { NOT_BUILT(); }

void MagicCard_Train::OnPress(bool /*isDown*/) { NOT_BUILT(); }

void MagicCard_Train::OnInfoClick() { NOT_BUILT(); }
