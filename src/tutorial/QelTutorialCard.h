#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"

namespace QelTut {

class QelSkeletonTutorialCard : public Component, public Gof::IQelObserver {
 public:
  DESCRIBED(QelSkeletonTutorialCard)
};

class QelTutorialCard : public QelSkeletonTutorialCard {
 public:
  DESCRIBED(QelTutorialCard)
};

}  // namespace QelTut
