// The requests of the pet championship, and their twins for the one between servers.
#pragma once

#include "core/json/JsonValue.h"
#include "net/requests/ZVSnsEvent.h"

namespace Championship {
struct PetChampionResultData;
struct PetQualifierOppoData;
}  // namespace Championship

namespace QuvData {
// Only declared, since Data returns it through shared_ptr; a caller that reads the reply includes
// the full header.
struct BaseServerData;
}  // namespace QuvData

namespace QelPet {

struct BattlePet;

// Needs no setter; its reply brings the opponent's data.
class SendQualifierPrepareEvent : public ZVSnsEvent {
 public:
  std::shared_ptr<Championship::PetQualifierOppoData> Data();

 private:
  static constexpr const char* api_name = "petchampion.prepare";
  DESCRIBED(SendQualifierPrepareEvent)
};

class SendPetChampionEnterEvent : public ZVSnsEvent {
 public:
  // Takes no argument because start_time comes from serverNow().
  void SetData();
  std::shared_ptr<QuvData::BaseServerData> Data();

 private:
  static constexpr const char* api_name = "petchampion.enter";
  DESCRIBED(SendPetChampionEnterEvent)
};

class SendPetChampionStartEvent : public ZVSnsEvent {
 public:
  // Only the line-up is passed in; defence_uid and battle_id come from PetManager and the current
  // championship.
  void SetData(const std::vector<std::shared_ptr<BattlePet>>& lineup);
  std::shared_ptr<QuvData::BaseServerData> Data();

 private:
  static constexpr const char* api_name = "petchampion.start";
  DESCRIBED(SendPetChampionStartEvent)
};

class SendPetChampionCmdcallsEvent : public ZVSnsEvent {
 public:
  // The four values go in together or, if log is null, not at all.
  void SetLog(int star, int attackPetDead, int defencePetDead, const std::shared_ptr<JsonMap>& log);
  std::shared_ptr<QuvData::BaseServerData> Data();

 private:
  static constexpr const char* api_name = "petchampion.cmdscall";
  DESCRIBED(SendPetChampionCmdcallsEvent)
};

class SendPetChampionResultEvent : public ZVSnsEvent {
 public:
  // The caller gives the star and the counts, but the time left and the giving up are read from
  // the current championship, so call this while it still exists.
  void SetData(int star, int attackPetDead, int defencePetDead);
  std::shared_ptr<Championship::PetChampionResultData> Data();

 private:
  static constexpr const char* api_name = "petchampion.end";
  DESCRIBED(SendPetChampionResultEvent)
};

// A class has no constants of the class that it derives from: these put the name in themselves.
class SendPetCrossChampionCmdcallsEvent : public SendPetChampionCmdcallsEvent {
 public:
  // Set in the constructor, the name is there whichever setters the caller uses.
  SendPetCrossChampionCmdcallsEvent();
  DESCRIBED(SendPetCrossChampionCmdcallsEvent)
};

class SendPetCrossChampionEnterEvent : public SendPetChampionEnterEvent {
 public:
  SendPetCrossChampionEnterEvent();
  DESCRIBED(SendPetCrossChampionEnterEvent)
};

// Adds no setter and no reply type: SetData and Data are those of the base class, which gives a
// PetChampionResultData.
class SendPetCrossChampionResultEvent : public SendPetChampionResultEvent {
 public:
  SendPetCrossChampionResultEvent();
  DESCRIBED(SendPetCrossChampionResultEvent)
};

// The inherited SetData reads the same shared state as for the ordinary championship, so the same
// order of calls holds.
class SendPetCrossChampionStartEvent : public SendPetChampionStartEvent {
 public:
  SendPetCrossChampionStartEvent();
  DESCRIBED(SendPetCrossChampionStartEvent)
};

}  // namespace QelPet
