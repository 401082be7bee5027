/*
 * Declares ZVSnsEvent with the nested JsonErr and DelegateTargetCheck.
 */
#pragma once

struct ZVSnsEvent {
  enum class JsonErr : int {};
  struct DelegateTargetCheck {
    DESCRIBED(DelegateTargetCheck)
  };
  virtual ~ZVSnsEvent() = default;
  DESCRIBED(ZVSnsEvent)
};
