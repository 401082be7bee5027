/*
 * Describes a component, its one handler and its tab enum by name; each method body is NOT_BUILT()
 * alone.
 */
#include "base_ui/UIIntegratedCreator.h"

namespace QuvUI {

DESCRIBE(UIIntegratedCreator, Component) {
  PARTS(ckGroups, goMagicBg, goPetSkillBg);
  HANDLERS(OnCloseClick);
}

UIIntegratedCreator* UIIntegratedCreator::sInstance() { NOT_BUILT(); }

UIIntegratedCreator* UIIntegratedCreator::Open(IntegratedTab /*tab*/) { NOT_BUILT(); }

void UIIntegratedCreator::Close() { NOT_BUILT(); }

void UIIntegratedCreator::OnCloseClick() { NOT_BUILT(); }

void UIIntegratedCreator::onDestroy() { NOT_BUILT(); }

void UIIntegratedCreator::OnTabChanged(UICheckboxEx* /*box*/) { NOT_BUILT(); }

// Repeats the enum's names in its order, 0 to 3; a new tab has to be added in both places.
DESCRIBE_ENUM(UIIntegratedCreator::IntegratedTab) { MEMBERS(Info, Train, Magic, PetSkill); }

}  // namespace QuvUI
