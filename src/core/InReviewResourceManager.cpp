#include "core/InReviewResourceManager.h"

namespace QuvUI {

DESCRIBE(InReviewResourceManager) {}

}  // namespace QuvUI
