#include "social/alliance_social/UIRecruitPreview.h"

namespace QuvUI {

DESCRIBE(UIRecruitPreview, Component) {}

}  // namespace QuvUI
