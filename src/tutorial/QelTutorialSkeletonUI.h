#pragma once

#include "core/QelObserverProxy.h"
#include "engine/object/Component.h"
#include "tutorial/QelTutorialData.h"

namespace QelTut {

class QelTutorialSkeletonUI : public Component,
                              public Gof::IQelObserver,
                              public IMissionDataObserver {
 public:
  enum class HandSk : int {};
  DESCRIBED(QelTutorialSkeletonUI)
};

class QelTutorialUI : public QelTutorialSkeletonUI {
 public:
  DESCRIBED(QelTutorialUI)
};

}  // namespace QelTut
