// The home base: its buildings, what speeds them up, and the shared training queue.
#include "backend/operations/Uploads.h"

static json getAllBuildings(Call& call) { return call.named()["buildings"]; }

static json setBuildings(Call& call) {
  keepBuildings(call.player(), call.asked);
  return json::object();
}

static json getAccelerated(Call& call) { return {{"items", call.player()["accelerated"]}}; }

static json getTraining(Call& call) { return call.player()["training"]; }

static json setTraining(Call& call) {
  json& training = call.player()["training"];
  for (const char* name : {"train_start_time", "train_list", "train_complete_list"}) {
    if (call.asked.contains(name)) training[name] = call.asked[name];
  }
  return json::object();
}

static const Operations base{
    {"api.getAllBuildData", getAllBuildings},   {"api.setAndDeleteBuildDatas", setBuildings},
    {"api.getAccBuildings", getAccelerated},    {"train.getTrainingQueue", getTraining},
    {"train.updateTrainingQueue", setTraining},
};
