/*
 * Describes EmpireDetailCardUI, the Component on which EmpireJoinCardUI and EmpireMemberCardUI
 * build.
 */
#include "alliance/EmpireDetailCardUI.h"

DESCRIBE(EmpireDetailCardUI, Component) {
  PARTS(m_EmpirePoint, m_LblLevel, m_EmpireIcon, m_MainName, AvatarPanel);
}

// level and point are both ints, and name and banner both strings, so their order matters at each
// call.
void EmpireDetailCardUI::Init(const std::string& /*name*/, const std::string& /*banner*/,
                              int /*level*/, int /*point*/, EmpireAndRankUI* /*hub*/) {
  NOT_BUILT();
}

void EmpireDetailCardUI::SetPlayerAvatar(int /*avatar*/, int /*frame*/) { NOT_BUILT(); }
