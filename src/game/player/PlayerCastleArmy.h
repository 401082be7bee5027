// The troops that other members have sent into a player's alliance castle.
#pragma once

#include "core/json/JsonValue.h"

struct ReinforceArmy;

struct PlayerCastleArmy {
  using MilitaryList = std::vector<std::shared_ptr<ReinforceArmy>>;

  static constexpr const char* CastleKey = "castle_soldiers";

  MilitaryList militaryList;
  bool IsDirty = false;  // changed since the last upload

  bool HasArmy() const { return !militaryList.empty(); }
  void SetMilitaryList(const JsonValue& reply);  // anything but a list changes nothing
  void SetServerMilitaryList(const MilitaryList& rows);
  DESCRIBED(PlayerCastleArmy)
};
