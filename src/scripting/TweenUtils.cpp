#include "scripting/TweenUtils.h"

DESCRIBE(TweenUtils) {}
