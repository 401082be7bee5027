/*
 * Takes requests for ways and passes them to the coarse path finder, at once or by way of a queue
 * that the steps empty from the front. Questions about cells go through the same finder to the
 * finer grid it holds, so onWake must have fetched it before any other call. Results are not kept
 * here: GetPath reads them from the coarse finder.
 */
#include "game/map/AStarPath.h"

#include "battle/units/NPC.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "game/map/AStarPathMacro.h"
#include "game/map/AStarPathMicro.h"
#include "net/session/QELFileLog.h"

DESCRIBE(AStarPath, Component) {}

Ref<AStarPath> AStarPath::instance() {
  if (!*live<AStarPath>) ZVTools::ZVGdb::E("No Active AstarPath in the scene!!!");
  return *live<AStarPath>;
}

void AStarPath::onWake() {
  *live<AStarPath> = this;
  mMacroPathFinder = get<AStarPathMacro>();
}

// Searches are spread over the steps, so that a wave of new units stops no frame.
void AStarPath::onStep() {
  const std::size_t count = std::min<std::size_t>(mRequestList.size(), PROCESS_REQUEST_PER_FRAME);
  if (count == 0) return;
  // The batch leaves the queue before it is served, so a request made meanwhile joins the queue
  // and cannot disturb this loop. With 45 waiting, three steps serve 20, 20 and 5.
  const std::vector<FindPathRequest> due(mRequestList.begin(), mRequestList.begin() + count);
  mRequestList.erase(mRequestList.begin(), mRequestList.begin() + count);
  for (const FindPathRequest& request : due) {
    if (!request.avatar) continue;  // gone since it asked
    if (QELFileLog* log = QELFileLog::instance()) {
      log->Log(fmt::format("{} FindPathHelper", request.avatar->uID));
    }
    if (request.targetList) {
      mMacroPathFinder->FindPath(request.avatar, *request.targetList);
    } else {
      mMacroPathFinder->FindPath(request.avatar, request.tgtPos);
    }
  }
}

void AStarPath::Clear() {
  // Without this, requests from before the clearing would still be served after it. The second
  // call also empties the finer grid, where buildings must then be entered again.
  mRequestList.clear();
  mMacroPathFinder->Clear();
}

void AStarPath::FindPath(QELAvatar* avatar, const std::vector<Ref<QELObject>>& targets,
                         bool immediately) {
  // Here the search is over when the call returns. A request of the same unit that already waits
  // stays in the queue.
  if (immediately || dynamic_cast<NPC*>(avatar)) {
    mMacroPathFinder->FindPath(avatar, targets);
  } else {
    Wait({avatar, targets});
  }
}

void AStarPath::FindPath(QELAvatar* avatar, Vec3 position, bool immediately) {
  if (immediately || dynamic_cast<NPC*>(avatar)) {
    mMacroPathFinder->FindPath(avatar, position);
  } else {
    Wait({avatar, position});
  }
}

// Who asks again keeps his place. Priests ask whenever somebody is hit; if each time counted, a
// whole army would stand still for many seconds.
void AStarPath::Wait(FindPathRequest request) {
  // Keeps at most one request for a unit. If A, B and C wait and B asks for another target, B
  // stays second and only the new target is searched.
  const auto earlier = std::ranges::find(mRequestList, request.avatar, &FindPathRequest::avatar);
  if (earlier == mRequestList.end()) {
    mRequestList.push_back(std::move(request));
  } else {
    *earlier = std::move(request);
  }
}

AStarPath::Path AStarPath::GetPath(int uid) const { return mMacroPathFinder->GetPath(uid); }

AStarPathMicro& AStarPath::Walking() const { return *mMacroPathFinder->microPathFinder(); }

void AStarPath::UpdateGraph(const MapRect& rect, int objectID, bool newOperate) {
  Walking().UpdateGraph(rect, objectID, newOperate);
}

bool AStarPath::IsWalkable(const MapPos& pos) const { return Walking().IsWalkable(pos); }

bool AStarPath::CanBeArrive(const MapPos& pos) const { return Walking().CanBeArrive(pos); }

MapPos AStarPath::GetWalkableSurround(const MapPos& pos) const {
  return Walking().GetWalkableSurround(pos);
}

MapPos AStarPath::GetWalkableSurroundRight(const MapPos& pos) const {
  return Walking().GetWalkableSurroundRight(pos);
}

bool AStarPath::CheckBorder(const MapRect& rect) const { return AStarPathMicro::CheckBorder(rect); }

bool AStarPath::CheckBorder(const MapPos& pos) const { return AStarPathMicro::CheckBorder(pos); }
