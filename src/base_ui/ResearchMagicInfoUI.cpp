/*
 * Describes two components to the engine by listing their parts by name: an info message with an
 * icon, a text and two progress parts, and the panel that holds a prefab and a root for such
 * messages. AddRow takes the same five values as the message's Init.
 */
#include "base_ui/ResearchMagicInfoUI.h"

DESCRIBE(ResearchInfoMessage, Component) { PARTS(m_Icon, m_Text, m_Progress, m_ImproveProgress); }

void ResearchInfoMessage::Init(const std::string& /*iconName*/, const std::string& /*info*/,
                               float /*currValue*/, float /*nextValue*/, float /*maxValue*/) {
  NOT_BUILT();
}

DESCRIBE(ResearchMagicInfoUI, Component) {
  PARTS(m_Avatar, m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_ResearchIcon, m_ResearchCost,
        m_UpgradeTimeValue, m_InfoMessagePrefab, m_InfoMessageRoot);
}

void ResearchMagicInfoUI::Init(int /*id*/, int /*upgradeCost*/) { NOT_BUILT(); }

void ResearchMagicInfoUI::destroy() { NOT_BUILT(); }

void ResearchMagicInfoUI::AddRow(const std::string& /*iconName*/, const std::string& /*info*/,
                                 float /*currValue*/, float /*nextValue*/, float /*maxValue*/) {
  NOT_BUILT();
}
