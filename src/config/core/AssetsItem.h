#pragma once

struct AssetsItem {
  DESCRIBED(AssetsItem)
};
