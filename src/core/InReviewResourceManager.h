/*
 * Declares the InReviewResourceManager singleton in the QuvUI namespace, not in ZVTools.
 */
#pragma once

#include "core/Singleton.h"

namespace QuvUI {

struct InReviewResourceManager : Gof::Singleton<InReviewResourceManager> {
  DESCRIBED(InReviewResourceManager)
};

}  // namespace QuvUI
