/*
 * Declares AssetsHelper, a plain struct without a base or virtual methods.
 */
#pragma once

struct AssetsHelper {
  DESCRIBED(AssetsHelper)
};
