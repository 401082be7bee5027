#include "heroes/screens/UIFollowHeroView.h"

namespace QuvUI {

DESCRIBE(UIFollowHeroView, Component, HeroIcon_IFollowVerify) {}

}  // namespace QuvUI
