#include "tutorial/QelTutorialCard.h"

namespace QelTut {

DESCRIBE(QelSkeletonTutorialCard, Component, Gof::IQelObserver) {}

DESCRIBE(QelTutorialCard, QelSkeletonTutorialCard) {}

}  // namespace QelTut
