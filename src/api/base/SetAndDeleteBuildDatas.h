// Reads and uploads the buildings of the player's or the opponent's base. Only buildings that have
// changed are uploaded; those that were written count as unchanged from then on.
#pragma once

#include "net/requests/ZVSnsEvent.h"

enum QELObjectID : int;

// From the gameplay table: buildings that a battle never changes.
struct SetAndDeleteBuildDatas_StableBuildsConf {
  std::string stableDefenseBuilds;  // "BID_Wall|20"

  const std::vector<QELObjectID>& StableIds();
  bool IsStable(QELObjectID id);

 private:
  std::optional<std::vector<QELObjectID>> mStableIds;
  DESCRIBED(SetAndDeleteBuildDatas_StableBuildsConf)
};

class GetAllBuildDataEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<JsonMap> build_data;  // the reply, after getData

  void setData(bool isPlayer);
  void getData();
  // The player's own base, at the login. False when it cannot be read or lacks its town centre.
  bool TakeOwnBase();

 private:
  static constexpr const char* api_name = "api.getAllBuildData";
  DESCRIBED(GetAllBuildDataEvent)
};

// The functions that fill a request give false when there is nothing to send. The upload is the
// request with which the map travels: if it is refused, the changes count as not uploaded.
class SetAndDeleteBuildDatas : public ZVSnsEvent {
 public:
  using StableBuildsConf = SetAndDeleteBuildDatas_StableBuildsConf;

  bool setData(bool isPlayer);
  static bool SetSetAndDeleteBuildData(ZVSnsEvent& upload, JsonMap& map, bool isPlayer);
  static std::shared_ptr<JsonMap> NewSetAndDeleteBuildData(ZVSnsEvent& upload, bool isPlayer);

 private:
  static constexpr const char* api_name = "api.setAndDeleteBuildDatas";
  DESCRIBED(SetAndDeleteBuildDatas)
};

class SetBuildDataEvent : public ZVSnsEvent {
 public:
  bool setData(bool isPlayer);

 private:
  static constexpr const char* api_name = "api.setBuildDatas";
  DESCRIBED(SetBuildDataEvent)
};

class DeleteBuildingEvent : public ZVSnsEvent {
 public:
  bool setData(bool isPlayer);

 private:
  static constexpr const char* api_name = "api.deleteBuilds";
  DESCRIBED(DeleteBuildingEvent)
};
