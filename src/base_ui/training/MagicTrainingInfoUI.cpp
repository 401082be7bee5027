#include "base_ui/training/MagicTrainingInfoUI.h"

DESCRIBE(MagicTrainingInfoUI, Component) {
  PARTS(m_Avatar, m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_Intro, m_InfoMessage, m_InfoMessageRoot);
}

std::string MagicTrainingInfoUI::Init(int /*id*/) { NOT_BUILT(); }

void MagicTrainingInfoUI::destroy() { NOT_BUILT(); }

void MagicTrainingInfoUI::AddRow(const std::string& /*icon*/, const std::string& /*text*/,
                                 float /*current*/, float /*max*/) {
  NOT_BUILT();
}

void MagicTrainingInfoUI::AddEffectRows(int /*id*/, int /*level*/, int /*maxLevel*/) {
  NOT_BUILT();
}
