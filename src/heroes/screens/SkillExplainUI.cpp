#include "heroes/screens/SkillExplainUI.h"

DESCRIBE(SkillExplainUI, Component) {
  PARTS(skillName, attackValuePre, attackValuePost, attackRangePre, attackRangePost, skillDesc,
        skillIcon);
  HANDLERS(OnClickClose);
}

void SkillExplainUI::Init(QELSkillID /*skillID*/, int /*level*/, const OnClose& /*onClose*/) {
  NOT_BUILT();
}

void SkillExplainUI::SetHero(const std::shared_ptr<HeroData>& /*hero*/) { NOT_BUILT(); }

void SkillExplainUI::OnClickClose() { NOT_BUILT(); }

SkillExplainUI::Values SkillExplainUI::ValuesOf(QELSkillID /*skillID*/, int /*level*/) {
  NOT_BUILT();
}
