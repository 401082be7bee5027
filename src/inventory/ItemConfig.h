/*
 * Declares the polymorphic base of item configs, and Item_BreakdownConfig, which is separate and
 * does not derive from it.
 */
#pragma once

struct ItemConfig {
  virtual ~ItemConfig() = default;
  DESCRIBED(ItemConfig)
};

struct Item_BreakdownConfig {
  DESCRIBED(Item_BreakdownConfig)
};
