/*
 * Describes the troop info page and a smaller info message to the engine, mostly as pairs of a
 * value with its progress or its prefix.
 */
#include "base_ui/TrainingInfoUI.h"

DESCRIBE(TrainingInfoMessage, Component) { PARTS(m_Icon, m_Text, m_Progress); }

void TrainingInfoMessage::Init(const std::string& /*iconName*/, const std::string& /*info*/,
                               float /*currValue*/, float /*maxValue*/) {
  NOT_BUILT();
}

DESCRIBE(TrainingInfoUI, Component) {
  PARTS(m_Avatar, m_Cost, m_CostProgress, m_CostIcon, m_Damage, m_DamageProgress, m_Hp,
        m_HpProgress, m_Armor, m_ArmorProgress, m_MovementPrefix, m_Movement, m_MovementProgress,
        m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_FavoriteTargetPrefix, m_FavoriteTargetValue, m_HousingSpacePrefix, m_HousingSpaceValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_Intro);
}

// The returned string becomes the title of the training panel in TrainingUI::OnInfoClick.
std::string TrainingInfoUI::Init(int /*id*/) { NOT_BUILT(); }
