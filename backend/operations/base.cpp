// The home base: its buildings and the shared training queue.
#include "backend/Accepted.h"
#include "backend/operations/Battles.h"
#include "backend/operations/Uploads.h"

static json getAllBuildings(Call& call) {
  if (!isComputer(call.text("uid"))) return call.named()["buildings"];
  call.playerId();
  return opponentOf(call, call.text("uid"))["map"];
}

// Also those of another player after a fight: it has used up some of them.
static json setBuildings(Call& call) {
  const std::string owner = call.text("uid");
  if (isComputer(owner))
    return call.server.developers ? changeComputer(call, true) : json::object();
  if (!owner.empty() && owner != call.playerId()) return saveDamage(call);
  keepOwnBuildings(call);
  return json::object();
}

static json getTraining(Call& call) { return call.player()["training"]; }

static json setTraining(Call& call) {
  call.player()["training"].update(accept(accepted::training, call.asked));
  return json::object();
}

static const Operations base{
    {"api.getAllBuildData", getAllBuildings}, {"api.setAndDeleteBuildDatas", setBuildings},
    {"api.setBuildDatas", setBuildings},      {"api.deleteBuilds", setBuildings},
    {"train.getTrainingQueue", getTraining},  {"train.updateTrainingQueue", setTraining},
};
