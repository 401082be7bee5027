#pragma once

enum class SendHornManager_HornType : int;

enum class SendHornManager_HornType : int {
  askHorn = 0,
  inviteHorn = 1,
  provokeHorn = 2,
  worldHorn = 3
};

struct SendHornManager {
  using HornType = SendHornManager_HornType;
  enum class RecruitTypeSk : int {};
  DESCRIBED(SendHornManager)
};
