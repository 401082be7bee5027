#include "base_ui/UIIntegratedCreator.h"

namespace QuvUI {

DESCRIBE(UIIntegratedCreator, Component) {}

DESCRIBE_ENUM(UIIntegratedCreator::IntegratedTab) { MEMBERS(Info, Train, Magic, PetSkill); }

}  // namespace QuvUI
