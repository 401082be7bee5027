/*
 * Declares the singleton that handles joining an alliance, along with its configuration type.
 */
#pragma once

#include "core/Singleton.h"

namespace QelTut {

// Declared ahead so that the NewbieConf alias inside the manager can name the type before its
// definition.
struct QelJoinUnionManager_NewbieConf;

struct QelJoinUnionManager : Gof::Singleton<QelJoinUnionManager> {
  using NewbieConf = QelJoinUnionManager_NewbieConf;
  DESCRIBED(QelJoinUnionManager)
};

struct QelJoinUnionManager_NewbieConf {
  DESCRIBED(QelJoinUnionManager_NewbieConf)
};

}  // namespace QelTut
