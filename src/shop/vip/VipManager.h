// Loads the player's VIP data and sweeps stages for VIPs.
#pragma once

#include "engine/object/Component.h"

class ZVSnsEvent;
enum class VipAssets_PrivilegeType : int;

class VipManager : public Component {
 public:
  using Listener = Delegate<void(const std::shared_ptr<ZVSnsEvent>& request)>;

  // May create the manager; use IsCreate where that is unwanted, as during teardown.
  static Ref<VipManager> Instance();
  static bool IsCreate();
  void onDestroy() override;
  void AddListener(const Listener& listener);
  void RemoveListener(const Listener& listener);
  void ReadVipData();
  // The callback gets the answered request, also when the server refused the sweep.
  void UseVipItem(VipAssets_PrivilegeType type, const std::string& id, const Listener& callback);
  void UseVipItemV2(VipAssets_PrivilegeType type, const std::string& challenge_id,
                    const Listener& callback);
  // The request may be null, as it is after ReadVipData, so listeners must check before using it.
  void DispatchEvent(const std::shared_ptr<ZVSnsEvent>& request);

 private:
  template <class Request>
  void Sweep(const std::shared_ptr<Request>& request, const Listener& callback);

  // Called in the order they were added; holds no duplicates and is emptied in onDestroy.
  std::vector<Listener> mListeners;
  DESCRIBED(VipManager)
};
