/*
 * Declares the base record for placed objects, meant to be derived from.
 */
#pragma once

struct ObjectData {
  virtual ~ObjectData() = default;
  DESCRIBED(ObjectData)
};
