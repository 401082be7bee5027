#pragma once

struct UpdateCompatUtility {
  DESCRIBED(UpdateCompatUtility)
};
