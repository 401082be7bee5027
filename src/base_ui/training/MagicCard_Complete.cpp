#include "base_ui/training/MagicCard_Complete.h"

DESCRIBE(MagicCard_Complete, Component) { PARTS(m_Count, m_LevelStars, m_Icon, m_Background); }

void MagicCard_Complete::Init(int /*id*/, int /*count*/, int /*level*/,
                              const std::string& /*name*/) {
  NOT_BUILT();
}

void MagicCard_Complete::UpdateData(int /*count*/, int /*level*/, const std::string& /*name*/) {
  NOT_BUILT();
}

void MagicCard_Complete::UpdateCount(int /*count*/) { NOT_BUILT(); }

void MagicCard_Complete::SetLayer(const std::string& /*layerName*/) { NOT_BUILT(); }

void MagicCard_Complete::SetLayer(int /*layer*/) { NOT_BUILT(); }
