#include "heroes/crafting/UIIntegrate.h"

DESCRIBE(UIIntegrate, Component) {
  PARTS(ckIntegrate, rootCells, rootPlans, rootBags, rootDrag, rootIntegrageUI, goHint,
        propetiesGrid, plansTabs, btnIntegrage, integrateUICell, integrateUICf, txtIntegrateName,
        uiRequirements);
}

UIIntegrate* UIIntegrate::sInstance() { NOT_BUILT(); }

bool UIIntegrate::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UIIntegrate::onWake() { NOT_BUILT(); }

void UIIntegrate::onStart() { NOT_BUILT(); }

void UIIntegrate::onFrame() { NOT_BUILT(); }

void UIIntegrate::onDestroy() { NOT_BUILT(); }

void UIIntegrate::OnPanelTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UIIntegrate::OnPlansTabChanged(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UIIntegrate::OnPageChanged(int /*page*/) { NOT_BUILT(); }

void UIIntegrate::GoTab(TabSk /*tab*/) { NOT_BUILT(); }

void UIIntegrate::Rearrange() { NOT_BUILT(); }

void UIIntegrate::LoadItem() { NOT_BUILT(); }

void UIIntegrate::ClearIcons() { NOT_BUILT(); }

void UIIntegrate::onPlansClick(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIIntegrate::confirmPlan(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIIntegrate::OnPlanDrop(UICell* /*cell*/, UIItemRef* /*dragged*/) { NOT_BUILT(); }

UIIntegrate::IT_Result UIIntegrate::doIntegrateUI(UIItemRef* /*icon*/) { NOT_BUILT(); }

void UIIntegrate::initRequiredList() { NOT_BUILT(); }

void UIIntegrate::ClearRequirements() { NOT_BUILT(); }

void UIIntegrate::refreshUI() { NOT_BUILT(); }

void UIIntegrate::initUpgrateProperties() { NOT_BUILT(); }

void UIIntegrate::onIntegrateClick(Node* /*button*/) { NOT_BUILT(); }

DESCRIBE_ENUM(UIIntegrate::TabSk) { MEMBERS(Plans, Bags); }

DESCRIBE_ENUM(UIIntegrate::IT_Result) { MEMBERS(None, Exist, Integrate, Unavailable); }
