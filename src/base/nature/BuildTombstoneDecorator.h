// Puts tombstones on the player's base where attackers died, and collects them all at once: when
// the player selects something, or after a while.
#pragma once

#include "core/patterns/Singleton.h"

class BuildSceneManager;
class Routine;
struct ServerTombstoneData;
namespace QuvUI {
class QelTombstone;
}

namespace QuvData {

class PickTombstoneEvent;

class BuildTombstoneDecorator : public Gof::Singleton<BuildTombstoneDecorator> {
 public:
  void SetScene(BuildSceneManager* scene);
  void CreateTombstones();
  Routine LaterCollectTombstones();
  void CollectTombstones();
  void ClearTombstones();

 private:
  void OnPickTombstoneReceived(const ServerTombstoneData& reply);

  Ref<BuildSceneManager> bldScene;
  std::vector<Ref<QuvUI::QelTombstone>> mUiTombstones;
  std::weak_ptr<PickTombstoneEvent> mPicking;  // the last request
  DESCRIBED(BuildTombstoneDecorator)
};

}  // namespace QuvData
