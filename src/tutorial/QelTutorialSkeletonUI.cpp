#include "tutorial/QelTutorialSkeletonUI.h"

namespace QelTut {

DESCRIBE(QelTutorialSkeletonUI, Component, Gof::IQelObserver, IMissionDataObserver) {}

DESCRIBE_ENUM(QelTutorialSkeletonUI::HandSk) { MEMBERS(); }

DESCRIBE(QelTutorialUI, QelTutorialSkeletonUI) {}

}  // namespace QelTut
