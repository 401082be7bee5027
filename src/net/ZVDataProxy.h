/*
 * Declares ZVDataProxy and, nested in it, the enum NetSK.
 */
#pragma once

struct ZVDataProxy {
  enum class NetSK : int {};
  DESCRIBED(ZVDataProxy)
};
