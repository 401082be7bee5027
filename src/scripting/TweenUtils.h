#pragma once

struct TweenUtils {
  DESCRIBED(TweenUtils)
};
